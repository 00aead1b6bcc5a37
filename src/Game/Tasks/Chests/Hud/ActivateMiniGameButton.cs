namespace Velmora.Game;

/// <summary>Leads to the game of chests.</summary>
public sealed class ActivateMiniGameButton : ButtonWithAttentionSticker
{
    private const int MostShown = 99;

    /// <param name="isGameWaiting">One was interrupted.</param>
    public void ShowTickets(int count, bool isGameWaiting) =>
        AttentionSticker.Text = count > 0 ? $"{Math.Min(count, MostShown)}" : isGameWaiting ? "!" : "";
}
