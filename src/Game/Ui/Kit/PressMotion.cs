using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Lets the face of a button sink under the finger and spring back.</summary>
internal sealed class PressMotion : Component
{
    private const double PressTime = .06, ReleaseTime = .14;

    private Tween? _sinking;
    private bool _isDown;

    /// <summary>A part as large as the button, so that what the finger lies on stays where it is.</summary>
    [field: SceneData] public UiRect Face { get; init; } = null!;

    [field: SceneData] public float Depth { get; init; } = 7;

    protected override void OnCreate()
    {
        var button = Get<Widget>()!;
        button.LookChanged.Add(() => Follow(button.State == WidgetState.Pressed));
    }

    private void Follow(bool down)
    {
        if (_isDown == down) return;
        _isDown = down;
        _sinking?.Kill();
        _sinking = down ? Face.SlideTo(new Vector2(0, -Depth), PressTime) : Face.SlideTo(Vector2.Zero, ReleaseTime).With(Ease.OutBack);
    }
}
