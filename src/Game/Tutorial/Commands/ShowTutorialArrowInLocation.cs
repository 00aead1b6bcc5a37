using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Lets the arrow hop over a thing in the town, which alone takes taps meanwhile. Its feature says when it has been tapped.</summary>
/// <param name="thing">Without one there is nothing to wait for.</param>
/// <param name="isNeedless">What the tap would do has happened otherwise.</param>
public class ShowTutorialArrowInLocation(Action executeCallback, ITutorialController tutorial, Func<SceneObject?> thing, Func<bool> isNeedless)
    : CommandBase(executeCallback)
{
    private BoxCollider? _shape;

    /// <summary>The middle of the thing's roof, or of the bubble over a sleeping vehicle, which would hide the arrow.</summary>
    protected virtual Vector3 Top =>
        _shape!.Pose.ToWorld(_shape.Get<SphereCollider>()?.Centre ?? _shape.Centre + Vector3.UnitY * (_shape.Size.Y / 2));

    public override void Execute()
    {
        _shape = thing() is { } found ? found.Get<BoxCollider>() ?? found.GetAbove<BoxCollider>() ?? found.GetBelow<BoxCollider>() : null;
        if (_shape is null) return;
        tutorial.Location.EnableTutorialArrow(tutorial.Location.Pose.ToLocal(Top));
        tutorial.TapCanvas.Offer(_shape.Object, Top);
    }

    public override void Proceed()
    {
        Release();
        Complete();
    }

    public override void Tick()
    {
        if (_shape is null || isNeedless()) Proceed();
    }

    public override void Release()
    {
        tutorial.Location.DisableTutorialArrow();
        tutorial.TapCanvas.Withdraw();
    }
}

/// <summary>The arrow over a thing whose tap opens a window: it is done when the window is open.</summary>
public sealed class ShowTutorialArrowInLocationBeforePanel(
    Action executeCallback, ITutorialController tutorial, Func<SceneObject?> thing, PanelBase panel)
    : ShowTutorialArrowInLocation(executeCallback, tutorial, thing, () => panel.Activated);

/// <summary>The arrow over a building with a sign, which would hide it on the roof.</summary>
/// <param name="top">The upper edge of the sign, in the world.</param>
public sealed class ShowTutorialArrowOverSign(
    Action executeCallback, ITutorialController tutorial, Func<SceneObject?> thing, Func<Vector3> top, Func<bool> until)
    : ShowTutorialArrowInLocation(executeCallback, tutorial, thing, until)
{
    protected override Vector3 Top => top();
}
