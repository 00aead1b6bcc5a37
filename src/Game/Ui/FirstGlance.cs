using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The first moment of something that has come by itself. Whoever clicks within it means what was there before.</summary>
public struct FirstGlance
{
    /// <summary>In seconds.</summary>
    private const double Length = 1.2;

    private double? _cameAt;

    public readonly bool IsOver => _cameAt is not { } came || Clock.RealTime - came >= Length;

    public void Begin() => _cameAt = Clock.RealTime;
}
