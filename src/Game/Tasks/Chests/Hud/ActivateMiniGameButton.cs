namespace Velmora.Game;

/// <summary>Leads to the game of chests.</summary>
public sealed class ActivateMiniGameButton : ButtonWithAttentionSticker
{
    private const int MostShown = 99;

    public void ShowTickets(int count) => AttentionSticker.Text = count > 0 ? $"{Math.Min(count, MostShown)}" : "";
}
