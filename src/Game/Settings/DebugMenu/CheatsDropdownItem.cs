using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A row of a selector's list. A text that is too long for it slides until its end shows, slides back, rests, and begins again.</summary>
internal sealed class CheatsDropdownItem : Component
{
    /// <summary>Units a second, and seconds.</summary>
    private const double ShowSpeed = 120, HideSpeed = 480, TimeOut = 1;

    private float _textBaseX;
    private double _time;

    [field: SceneData] public TextLabel Text { get; init; } = null!;

    protected override void OnCreate() => _textBaseX = Text.Rect.AnchoredPosition.X;

    protected override void OnFrame()
    {
        double way = Text.Rect.Size.X + 2 * _textBaseX - Rect.Size.X;
        if (way <= 0) return;
        double turn = TimeOut + way / ShowSpeed;
        _time = (_time + Clock.RealDelta) % (turn + way / HideSpeed);
        double shift = _time < turn ? Math.Max(0, _time - TimeOut) * ShowSpeed : way - (_time - turn) * HideSpeed;
        Text.Rect.AnchoredPosition = Text.Rect.AnchoredPosition with { X = _textBaseX - (float)shift };
    }
}
