namespace Velmora.Game;

/// <summary>Leads to the dice game, and tells how many moves wait there.</summary>
public sealed class ActivateDiceGameButton : ButtonWithAttentionSticker
{
    private const int MostShown = 99;

    /// <summary>Dice fly here rather than to their number in the closed menu of the money.</summary>
    public void Receive(FlyingMoneyEffectHolder rewards) => rewards.AddInFront("dicegamemove", Get<HudTile>()!.Face.Rect);

    public void ShowMoves(int moves, bool hasFreeRoll) =>
        AttentionSticker.Text = moves > 0 ? $"{Math.Min(moves, MostShown)}" : hasFreeRoll ? "!" : "";
}
