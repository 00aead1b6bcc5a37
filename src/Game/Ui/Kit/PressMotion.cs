using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Lets the face of a button sink under the finger and spring back. A grey one shakes its head, whether or not it can tell why.</summary>
internal sealed class PressMotion : Component, IPressHandler, IClickHandler
{
    private const double PressTime = .06, ReleaseTime = .14, ShakeTime = .05;
    private const float ShakeWidth = 9;

    private Tween? _motion;
    private bool _isDown, _wasGrey;

    /// <summary>A part as large as the button, so that what the finger lies on stays where it is.</summary>
    [field: SceneData] public UiRect Face { get; init; } = null!;

    [field: SceneData] public float Depth { get; init; } = 7;

    protected override void OnCreate()
    {
        var button = Get<Widget>()!;
        button.LookChanged.Add(() => Follow(button.State == WidgetState.Pressed));
    }

    public void OnPress(Touch touch) => _wasGrey = GreyAnswer.IsPressedGrey(this, touch);

    public void OnClick(Touch touch)
    {
        if (_wasGrey && GreyAnswer.IsGreyNow(this)) Shake(ShakeWidth, times: 3);
    }

    private void Shake(float aside, int times)
    {
        _motion?.Kill();
        _motion = Face.SlideTo(new Vector2(times > 0 ? aside : 0, 0), ShakeTime);
        if (times > 0) _motion.OnEnd(() => Shake(-aside, times - 1));
    }

    private void Follow(bool down)
    {
        if (_isDown == down) return;
        _isDown = down;
        _motion?.Kill();
        _motion = down ? Face.SlideTo(new Vector2(0, -Depth), PressTime) : Face.SlideTo(Vector2.Zero, ReleaseTime).With(Ease.OutBack);
    }
}
