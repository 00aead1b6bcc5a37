namespace Velmora.Game;

/// <summary>Leads to the dice game, and tells how many moves wait there.</summary>
public sealed class ActivateDiceGameButton : ButtonWithAttentionSticker
{
    private const int MostShown = 99;

    public void ShowMoves(int moves, bool hasFreeRoll) =>
        AttentionSticker.Text = moves > 0 ? $"{Math.Min(moves, MostShown)}" : hasFreeRoll ? "!" : "";
}
