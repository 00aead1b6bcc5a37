namespace Velmora.Game;

/// <summary>Where a way begins and ends.</summary>
public readonly record struct PathPoints(int Start, int End)
{
    public override string ToString() => $"({Start};{End})";
}
