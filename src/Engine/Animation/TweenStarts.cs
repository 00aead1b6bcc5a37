/*
 * Builds tweens that change one property of a pose, rectangle or canvas group, or that call back
 * with a share. Each property is described once, as a shared `Kind` holding how to read, write and
 * blend it; a start method joins that to a target, a goal and a duration. The `Tween` constructor
 * already enters the new tween in `Tweens`, so it runs without being kept or started. The chained
 * methods at the end adjust that same tween and hand it back.
 */
using System.Numerics;

namespace Velmora.Engine;

/// <summary>Starts tweens: what changes, to what, in how many seconds.</summary>
public static class TweenStarts
{
    /// <summary>
    /// `Vector3.Lerp` does not clamp, so an ease that overshoots can pass the goal: from 0 to 10, a
    /// share of 1.1 gives 11.
    /// </summary>
    private static readonly Change<Pose, Vector3>.Kind
        Place = new(pose => pose.Position, (pose, value) => pose.Position = value, Vector3.Lerp),
        LocalPlace = new(pose => pose.LocalPosition, (pose, value) => pose.LocalPosition = value, Vector3.Lerp),
        Scale = new(pose => pose.LocalScale, (pose, value) => pose.LocalScale = value, Vector3.Lerp);

    /// <summary>
    /// Each write reads the position afresh and replaces one coordinate, so tweens on different
    /// axes of a pose can run together. `Place` and `LocalPlace` write all three.
    /// </summary>
    private static readonly Change<Pose, float>.Kind
        Y = new(pose => pose.Position.Y, (pose, value) => pose.Position = pose.Position with { Y = value }, float.Lerp),
        LocalX = new(pose => pose.LocalPosition.X, (pose, value) => pose.LocalPosition = pose.LocalPosition with { X = value }, float.Lerp),
        LocalY = new(pose => pose.LocalPosition.Y, (pose, value) => pose.LocalPosition = pose.LocalPosition with { Y = value }, float.Lerp),
        LocalZ = new(pose => pose.LocalPosition.Z, (pose, value) => pose.LocalPosition = pose.LocalPosition with { Z = value }, float.Lerp);

    /// <summary>
    /// From 0 to 270 degrees this turns 90 degrees backwards, and a goal of 360 shows no turn at
    /// all.
    /// </summary>
    private static readonly Change<Pose, Quaternion>.Kind
        Rotation = new(pose => pose.LocalRotation, (pose, value) => pose.LocalRotation = value, Quaternion.Slerp);

    private static readonly Change<UiRect, Vector2>.Kind
        Anchored = new(rect => rect.AnchoredPosition, (rect, value) => rect.AnchoredPosition = value, Vector2.Lerp);

    private static readonly Change<CanvasGroup, float>.Kind
        GroupOpacity = new(group => group.Alpha, (group, value) => group.Alpha = value, float.Lerp);

    /// <summary>
    /// An earlier tween of the same pose is not stopped; both run on, and the one added later is
    /// advanced last in each pass.
    /// </summary>
    public static Tween MoveTo(this Pose pose, Vector3 place, double seconds) => new Change<Pose, Vector3>(pose, Place, place, seconds);

    public static Tween MoveYTo(this Pose pose, float y, double seconds) => new Change<Pose, float>(pose, Y, y, seconds);

    public static Tween MoveLocalTo(this Pose pose, Vector3 place, double seconds) => new Change<Pose, Vector3>(pose, LocalPlace, place, seconds);

    public static Tween MoveLocalXTo(this Pose pose, float x, double seconds) => new Change<Pose, float>(pose, LocalX, x, seconds);

    public static Tween MoveLocalYTo(this Pose pose, float y, double seconds) => new Change<Pose, float>(pose, LocalY, y, seconds);

    public static Tween MoveLocalZTo(this Pose pose, float z, double seconds) => new Change<Pose, float>(pose, LocalZ, z, seconds);

    /// <summary>Turns the short way round to angles seen from the parent, in degrees.</summary>
    public static Tween TurnTo(this Pose pose, Vector3 angles, double seconds) =>
        new Change<Pose, Quaternion>(pose, Rotation, Turn.FromAngles(angles), seconds);

    public static Tween ScaleTo(this Pose pose, Vector3 scale, double seconds) => new Change<Pose, Vector3>(pose, Scale, scale, seconds);

    public static Tween ScaleTo(this Pose pose, float scale, double seconds) => pose.ScaleTo(new Vector3(scale), seconds);

    /// <summary>Brings the pivot to a distance from the anchors.</summary>
    public static Tween SlideTo(this UiRect rect, Vector2 anchored, double seconds) => new Change<UiRect, Vector2>(rect, Anchored, anchored, seconds);

    public static Tween FadeTo(this CanvasGroup group, float alpha, double seconds) =>
        new Change<CanvasGroup, float>(group, GroupOpacity, alpha, seconds);

    /// <summary>Calls with a share that runs from 0 to 1; ends with the component.</summary>
    public static Tween Over(this Component owner, double seconds, Action<float> show) =>
        new Change<Component, float>(owner, new(_ => 0, (_, share) => show(share), float.Lerp), 1, seconds);

    /// <summary>
    /// Returning `T` rather than `Tween` lets a `Sequence` still be appended to afterwards.
    /// </summary>
    public static T With<T>(this T tween, Ease ease) where T : Tween
    {
        // Read anew at every advance, so a change midway makes the value jump. A `Sequence`
        // ignores its own share; ease its parts instead.
        tween.Ease = ease;
        return tween;
    }

    /// <summary>Keeps it from starting by itself.</summary>
    public static T Paused<T>(this T tween) where T : Tween
    {
        // Already playing since its constructor; pausing at that same moment stores zero passed
        // time, so a later `Play` starts from the beginning.
        tween.Pause();
        return tween;
    }

    /// <summary>Tells once that it came to its end.</summary>
    public static T OnEnd<T>(this T tween, Action action) where T : Tween
    {
        // Actions add up and run in the order given. One added after the end is never called, nor
        // is any after `Kill`.
        tween.AddEnd(action);
        return tween;
    }
}
