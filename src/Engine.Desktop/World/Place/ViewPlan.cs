using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>A part of the picture plane, in pixels of its scale.</summary>
internal readonly record struct PlaneView(PixelBox Box, float Scale)
{
    /// <summary>In world units.</summary>
    public Vector2 Low => Box.Low / Scale;

    /// <inheritdoc cref="Low"/>
    public Vector2 High => Box.High / Scale;
}

/// <summary>Where a camera is being led: the eye and the scale that it will have, and the seconds until then.</summary>
internal readonly record struct ViewGoal(Vector2 Eye, float Scale, double Seconds);

/// <summary>Follows what a camera shows from frame to frame, and tells what of its picture is drawn next, and how much of that at once.</summary>
internal sealed class ViewPlan(float scale)
{
    /// <summary>Frames without zooming after which a new picture is begun.</summary>
    private const int Rest = 3;

    private int _resting;
    private bool _hasMoved;
    private ViewGoal? _goal;

    /// <summary>The window has got another size, and there are gaps in it.</summary>
    private bool _isFilling;

    public PlaneView Now { get; private set; } = new(default, scale);

    /// <summary>What is drawn first: the view to which the camera is led, if there is one.</summary>
    public PlaneView Wanted { get; private set; } = new(default, scale);

    public bool IsZooming => _resting < Rest;

    public bool IsLed => _goal is not null;

    public void Look(Vector2 eye, float scale, int width, int height, ViewGoal? goal)
    {
        _resting = scale == Now.Scale ? _resting + 1 : 0;
        var before = Now;
        Now = ViewFrom(eye, scale);
        _goal = goal;
        Wanted = goal is { } end ? ViewFrom(end.Eye, end.Scale) : Now;
        _hasMoved = Now != before;
        _isFilling |= (before.Box.Width, before.Box.Height) != (width, height);

        PlaneView ViewFrom(Vector2 from, float at) =>
            new(new((int)MathF.Round(from.X * at - width / 2f), (int)MathF.Round(from.Y * at - height / 2f), width, height), at);
    }

    /// <summary>Whether a frame may take long, since there is a gap to be seen that stands still. A blur can wait.</summary>
    public bool IsHoldingUp(bool hasGap) => _isFilling || (!_hasMoved && !IsZooming && hasGap);

    /// <summary>Nothing is missing in the view any more.</summary>
    public void NoteWhole() => _isFilling = false;

    /// <summary>The views to draw sharply, the most urgent first. While the camera zooms freely, none at a new scale.</summary>
    /// <param name="drawn">The scale at which squares are there already.</param>
    public IEnumerable<PlaneView> Sharpened(float drawn)
    {
        if (IsLed || drawn == Now.Scale || !IsZooming) yield return Wanted;
        if (IsLed && Wanted.Scale == Now.Scale) yield return Now; // what lies on the way
    }

    /// <summary>How many squares a frame draws of a view that is seen only later: its share of those that are missing.</summary>
    public int ShareOf(PlaneView view, int missing, double frame) =>
        view == Wanted && _goal is { Seconds: > 0 and var seconds } ? (int)Math.Ceiling(missing / Math.Ceiling(seconds / frame)) : int.MaxValue;

    /// <summary>The view in a window that is at least as wide as high, since a tall one may be widened next.</summary>
    public PixelBox Widened()
    {
        var (x, y, width, height) = Now.Box;
        return width >= height ? Now.Box : new PixelBox(x - (height - width) / 2, y, height, height);
    }
}
