/*
 * Builds a two-line sign above the building site and fills it from the construction status. The
 * upper line names the requirement, the task or the building, and the lower one shows an icon, the
 * amounts or the time left.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Tells over the building site what it waits for; it is green when the player can act.</summary>
public sealed class WorkshopIcon : Component
{
    private const float Width = 380, WidthWhileLocked = 620;

    [SceneData] private Button _plate = null!;

    /// <summary>Its upper edge, in the world.</summary>
    public Vector3 Top => _plate.Pose.ToWorld(Vector3.UnitY * _plate.Rect.High.Y);

    public static WorkshopIcon Build(SceneObject place) => TownSign.Build(place, height: 26, new(Width, 148), static area =>
        new WorkshopIcon { _plate = area.TwoLineButton(default, width: Width).At(0, 0, from: Corner.Middle) });

    public void Show(ConstructionStatus status)
    {
        // The first match wins, so a locked site shows its requirement whatever else holds. The
        // last case is the countdown: 125 seconds read 2:05.
        var (above, below) = status switch
        {
            { IsLocked: true } => (status.Requirement, Phrase.Plain(Money.Icon("sign/lock"))),
            { IsCollecting: true } => ("createbuild.UI", Phrase.Plain(status.Amounts)),
            { CanFinish: true } => (Phrase.Of("end.button.workshop"), Phrase.Plain(Money.Icon("sign/build"))),
            _ => ("building.workshop", Phrase.Plain($"{status.SecondsLeft / 60}:{status.SecondsLeft % 60:00}")),
        };
        _plate.Sized(status.IsLocked ? WidthWhileLocked : Width);
        _plate.Verb.Say(above);
        _plate.Say(below);
        // Stays off while the site is locked, collecting or counting down, unless it can be
        // started or finished.
        _plate.Look.IsOff = !status.CanStart && !status.CanFinish;
    }
}
