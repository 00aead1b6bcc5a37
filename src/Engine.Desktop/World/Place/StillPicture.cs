using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>
/// What one camera shows of all that stands still. While the camera zooms its last picture is stretched; when it rests, a new one is
/// drawn piece by piece. Where nothing was drawn yet, a small overview stands in.
/// </summary>
internal sealed class StillPicture : IDisposable
{
    /// <summary>The overview is this many times smaller than the first picture, and reaches this many times as far.</summary>
    private const int OverviewShrink = 4, OverviewReach = 2;

    /// <summary>
    /// Pixels along the side of its squares. Each shows many things, and a view that moves into the unknown waits for those that it meets.
    /// </summary>
    private const int OverviewSquare = 64;

    /// <summary>World units around the view in which what comes near gets its light and its picture.</summary>
    private const float Approach = 5;

    private readonly Gpu _gpu;
    private readonly FineBrush _pieceBrush;
    private readonly PictureBrush _brush;
    private readonly TileSet _overview;
    private TileSet _tiles;
    private TileSet? _next;
    private readonly ViewPlan _plan;
    private bool _wasWhole, _isAsleep;

    /// <summary>What the picture consists of: squares at its own scale in this edition of them, and coarse ones below.</summary>
    private (float Scale, PixelBox View, Light? Light, TileSet? Sharp) _composed;
    private int _sharpEdition;
    private (TileSet? Tiles, int Edition, int Overview) _below;

    public StillPicture(Gpu gpu, FineBrush pieceBrush, PictureBrush brush, Scenery scenery, Newcomers newcomers, float scale, bool over)
    {
        _gpu = gpu;
        _pieceBrush = pieceBrush;
        _brush = brush;
        Scenery = scenery;
        Newcomers = newcomers;
        IsOver = over;
        _plan = new ViewPlan(scale);
        _tiles = NewTiles(scale);
        // It reaches far beyond the view as it is.
        _overview = NewTiles(scale / OverviewShrink, margin: 0, OverviewSquare);
        Picture = new DrawTarget(gpu, 1, 1);
    }

    public Scenery Scenery { get; }

    /// <summary>What stands but is missing here.</summary>
    public Newcomers Newcomers { get; }

    /// <summary>Other pictures lie below: where nothing stands this one stays clear.</summary>
    public bool IsOver { get; }

    /// <summary>Colour and depth, as large as the window.</summary>
    public DrawTarget Picture { get; private set; }

    /// <summary>Rises whenever the picture changes.</summary>
    public int Edition { get; private set; }

    /// <summary>Pixels for one world unit.</summary>
    public float Scale => _plan.Now.Scale;

    /// <summary>What is shown of the picture plane, in its pixels.</summary>
    public PixelBox View => _plan.Now.Box;

    /// <summary>There was something to see in all of the window, sharp or not.</summary>
    public bool IsSeen { get; private set; }

    /// <summary>So was what moves there, once. A place that is drawn in full waits no longer for that.</summary>
    public bool IsInhabited { get => field || _wasWhole; set; }

    /// <summary>When it was shown last, by the clock of <see cref="Places"/>.</summary>
    public double LastLook { get; set; }

    public bool IsZooming => _plan.IsZooming;

    /// <summary>What is in view is drawn as the scenery has planned it.</summary>
    public bool IsSettled { get; private set; }

    /// <summary>Nothing is missing in view, though its light may still be rough.</summary>
    public bool IsPresentable { get; private set; }

    /// <summary>How much of what is in view was lit and drawn, below 1: what moves there counts as one piece more.</summary>
    public float Progress
    {
        get
        {
            var (lit, blocks) = Scenery.CountPresentable(View.Low / Scale, View.High / Scale);
            var (drawn, squares) = (_next ?? _tiles).CountDrawn(View);
            return (lit + drawn) / (blocks + squares + 1f);
        }
    }

    /// <summary>Brings the picture up to date. The eye is the point of the picture plane in the middle of the window.</summary>
    /// <param name="goal">Where the camera is being led: that view is drawn first.</param>
    public void Show(Vector2 eye, float scale, int width, int height, FrameTime time, ViewGoal? goal = null)
    {
        _isAsleep = false;
        _plan.Look(eye, scale, width, height, goal);
        bool isDrawn = Sharp?.Covers(View) == true;
        time.IsGenerous = !_wasWhole || _plan.IsHoldingUp(hasGap: !isDrawn && Gap is not null) || (Host.IsWorldCovered && !IsPresentable);
        Scenery.Advance(_plan.Wanted.Low, _plan.Wanted.High, time, isDrawn);
        Draw(time);
        Judge();
        Compose(width, height);
    }

    /// <summary>Out of sight for now: only the overview is kept, so that there is something to see at once when the player comes back.</summary>
    public void Sleep()
    {
        if (_isAsleep) return;
        _isAsleep = true;
        Picture.Dispose();
        Picture = new DrawTarget(_gpu, 1, 1);
        _next?.Dispose();
        _next = null;
        _tiles.Dispose();
        _tiles = NewTiles(Scale);
        IsSeen = _wasWhole = false;
    }

    /// <summary>Fills a target with the picture, or lays it over what is there.</summary>
    public void ShowOn(DrawTarget target)
    {
        if (IsOver) _brush.Lay(Picture, target, Vector2.Zero, target.Whole.High);
        else Picture.CopyTo(target, target.Whole, target.Whole);
    }

    /// <summary>Whether any of what lies in a box, or of its shadow, may be in view.</summary>
    public bool Meets(in Box box)
    {
        var (toSun, ground) = (Scenery.Lighting.ToSun, MathF.Min(box.Low.Y, Standing.HeightOf(Scenery.Key.Level)));
        var shadow = new Box(box.Low with { Y = box.High.Y }, box.High).Moved(toSun * ((ground - box.High.Y) / toSun.Y));
        var (low, high) = Scenery.Key.Look.Around(box.With(shadow));
        return Meets(low - new Vector2(Approach), high + new Vector2(Approach));
    }

    /// <summary>Whether any of a rectangle of the picture plane is in view.</summary>
    public bool Meets(Vector2 low, Vector2 high) =>
        high.X * Scale > View.X && low.X * Scale < View.X + View.Width && high.Y * Scale > View.Y && low.Y * Scale < View.Y + View.Height;

    /// <summary>Whether a moving model has to wait, because the picture still shows what stood there before it came.</summary>
    public bool IsOlderThan(ModelView view, Shape shape, in Matrix4x4 place)
    {
        if (!Newcomers.IsSuccessor(view, place.Translation)) return false;
        if (!Newcomers.AreKnownTo(Scenery) || !IsRenewed(shape.Box.Placed(place))) return true;
        Newcomers.Admit(view);
        return false;
    }

    public void Dispose()
    {
        Picture.Dispose();
        _tiles.Dispose();
        _next?.Dispose();
        _overview.Dispose();
    }

    /// <summary>
    /// Where there is no picture yet, a coarse one comes at once, however long that takes: its squares are few, and bare ground is worse.
    /// </summary>
    private void Outline()
    {
        if (Gap is not { } gap || _overview.Covers(gap)) return;
        Scenery.LightPlainly(gap.Low / _overview.Scale, gap.High / _overview.Scale);
        while (!_overview.Covers(gap) && _overview.Improve(gap, around: false)) { }
    }

    private void Draw(FrameTime time)
    {
        if (!Host.IsWorldCovered && !time.IsSpare) Outline();
        bool isFirst = true;
        foreach (var view in _plan.Sharpened(_tiles.Scale))
        {
            if (isFirst || time.IsLeft) Sharpen(view, time);
            isFirst = false;
        }
        var around = TilePlacing.Rescale(_plan.Widened(), Scale, _overview.Scale, OverviewReach);
        if (time.IsLeft && !time.IsGenerous && !IsZooming && (Scenery.IsSettled || !_overview.Covers(around))) _overview.Improve(around);
    }

    /// <summary>How much of what is in view is there.</summary>
    private void Judge()
    {
        var (low, high) = (_plan.Now.Low, _plan.Now.High);
        IsSettled = _tiles.Scale == Scale && _tiles.IsFinal(View) && Scenery.IsReady(low, high);
        IsPresentable = _tiles.Scale == Scale && _tiles.Covers(View) && Scenery.IsPresentable(low, high);
        if (IsPresentable) _plan.NoteWhole();
        Newcomers.Update(IsSettled && Scenery.IsSettled ? Scenery.Edition : null);
    }

    /// <summary>Draws pieces of a view, which may be that to which the camera is on its way.</summary>
    private void Sharpen(PlaneView view, FrameTime time)
    {
        float scale = view.Scale;
        if (_next is not null && _next.Scale != scale)
        {
            _next.Dispose();
            _next = null;
        }
        if (_tiles.Scale != scale) _next ??= NewTiles(scale);
        var wanted = _next ?? _tiles;
        var (drawn, all) = wanted.CountDrawn(view.Box);
        int share = _plan.ShareOf(view, all - drawn, Clock.RealDelta);
        while (wanted.Improve(view.Box, around: !time.IsGenerous && !_plan.IsLed) && --share > 0 && time.IsLeft) { }
        if (_next is null || scale != Scale || !_next.Covers(View)) return;
        _tiles.Dispose();
        _tiles = _next;
        _next = null;
    }

    /// <summary>Puts the picture together, or only adds the squares that have come since.</summary>
    private void Compose(int width, int height)
    {
        if ((Picture.Width, Picture.Height) != (width, height))
        {
            Picture.Dispose();
            Picture = new DrawTarget(_gpu, width, height);
            _composed = default;
        }
        var sharp = Sharp;
        bool isWhole = sharp?.Covers(View) == true;
        var (composed, since, below) = (_composed, _sharpEdition, _below);
        _composed = (Scale, View, Scenery.Lighting.Light, sharp);
        _sharpEdition = sharp?.Edition ?? 0;
        _below = isWhole ? default : (_tiles, sharp == _tiles ? 0 : _tiles.Edition, _overview.Edition);
        bool isSame = _composed == composed && (isWhole || _below == below);
        if (isSame && _sharpEdition == since) return;

        Edition++;
        _wasWhole |= isWhole && !Scenery.IsEmpty;
        IsSeen = IsSeen || (!Scenery.IsEmpty && (Gap is not { } gap || _overview.Covers(gap)));
        if (isSame && IsOpaque && sharp!.Lost <= since)
        {
            sharp.CopyTo(Picture, View, since);
            return;
        }
        if (isWhole) sharp!.CopyTo(Picture, View);
        else ComposeFromParts(sharp);
        var light = Scenery.Lighting.Light;
        if (!IsOver && !(isWhole && IsOpaque)) _brush.FillBehind(Picture, light.BehindFoot, light.BehindMiddle, light.BehindTop);
    }

    private void ComposeFromParts(TileSet? sharp)
    {
        Picture.Clear();
        var above = IsOpaque ? sharp : null;
        if (Gap is not null)
        {
            _tiles.LayOver(Picture, View, Scale, _brush, partial: true, above);
            _overview.LayOver(Picture, View, Scale, _brush, partial: true, above);
        }
        if (sharp != _tiles) _tiles.LayOver(Picture, View, Scale, _brush, above: above);
        if (IsOpaque) sharp?.CopyTo(Picture, View);
        else sharp?.LayOver(Picture, View, Scale, _brush);
    }

    /// <summary>
    /// The squares at the present scale, if there are some that can be seen: one that is clear in places would show the coarse one below it.
    /// </summary>
    private TileSet? Sharp => _tiles.Scale == Scale ? _tiles : _next?.Scale == Scale && IsOpaque ? _next : null;

    /// <summary>What the squares leave open of the view, in pixels of the overview.</summary>
    private PixelBox? Gap =>
        _tiles.GapIn(TilePlacing.Rescale(View, Scale, _tiles.Scale)) is { } gap ? TilePlacing.Rescale(gap, _tiles.Scale, _overview.Scale) : null;

    /// <summary>One colour lies behind everything, so that the pieces can hold it themselves.</summary>
    private bool IsOpaque =>
        !IsOver && Scenery.Lighting.Light is var light && light.BehindTop == light.BehindMiddle && light.BehindMiddle == light.BehindFoot;

    /// <summary>Whether the picture of a box shows what the scenery has planned there.</summary>
    private bool IsRenewed(in Box box)
    {
        var (low, high) = Scenery.Key.Look.Around(box);
        var (from, size, view) = (low * _tiles.Scale, (high - low) * _tiles.Scale, TilePlacing.Rescale(View, Scale, _tiles.Scale));
        var part = new PixelBox((int)from.X, (int)from.Y, (int)size.X + 1, (int)size.Y + 1);
        return !part.Meets(view) || Scenery.IsPresentable(low, high) && _tiles.IsFinal(part.Cut(view));
    }

    private TileSet NewTiles(float scale, int margin = TileSet.Size, int square = TileSet.Size) =>
        new(_gpu, _pieceBrush, Scenery, scale, () => IsOpaque ? Scenery.Lighting.Light.BehindFoot.ToVector() : default, margin, square);
}
