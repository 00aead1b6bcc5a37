namespace Velmora.Engine;

/// <summary>What a group leaves free at its edges.</summary>
public readonly record struct Padding(int Left, int Right, int Top, int Bottom)
{
    public Padding(int all) : this(all, all, all, all) { }

    /// <summary>At the left (axis 0) or at the top (axis 1), where layouts begin.</summary>
    internal int First(int axis) => axis == 0 ? Left : Top;

    internal int Both(int axis) => axis == 0 ? Left + Right : Top + Bottom;
}
