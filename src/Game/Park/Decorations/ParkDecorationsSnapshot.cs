namespace Velmora.Game;

/// <summary>What is saved of the park's decorations.</summary>
public sealed class ParkDecorationsSnapshot : BaseSnapshot<int>
{
    public bool IsUnlocked;
    public int ActiveDecoration;
    public List<int>? UnlockedDecorations = [];
}
