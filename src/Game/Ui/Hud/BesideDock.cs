using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Something that stands over the dock, so that a tall window holds it. Where there is room beside the dock it stands there instead, at the
/// side of the window, and leaves the view of the town free.
/// </summary>
public sealed class BesideDock : Component
{
    /// <summary>The width of the dock with its edges, and what the tasks need, and so all that moves with them.</summary>
    public const float Frame = 1080, Usual = 600;

    /// <summary>How far it keeps from the dock.</summary>
    private const float Distance = 26;

    private float _fitted;

    /// <summary>The tasks stand beside the dock.</summary>
    public static bool HasRoom => Room >= Usual;

    /// <summary>Its lower left corner in the dock's frame.</summary>
    public required Vector2 OverDock { get; init; }

    /// <summary>How high it stands beside the dock.</summary>
    public required float Foot { get; init; }

    /// <summary>Its width, where there is that much room.</summary>
    public required float Width { get; init; }

    /// <summary>The room without which it stays over the dock.</summary>
    public required float Needed { get; init; }

    private static float Room => (Screen.Width - Frame) / 2 - Distance;

    protected override void OnEnable() => Fit();

    protected override void OnFrame()
    {
        if (_fitted != Screen.Width) Fit();
    }

    private void Fit()
    {
        _fitted = Screen.Width;
        bool isBeside = Room >= Needed;
        float edge = !isBeside ? .5f : OverDock.X < Frame / 2 ? 0 : 1;
        Rect.AnchorMin = Rect.AnchorMax = new Vector2(edge, 0);
        Rect.AnchoredPosition = new Vector2(OverDock.X - Frame * edge, isBeside ? Foot : OverDock.Y);
        Rect.SizeDelta = Rect.SizeDelta with { X = isBeside ? Math.Min(Width, Room) : Width };
    }
}
