/*
 * Shows the helicopter on its pad, a blueprint in its stages and the workshop at work or idle.
 * Each entry method calls Ground for camera, light, floor and an empty place, lets the animation
 * class build itself onto that place, and then fetches the component to bring it into the wanted
 * state. The component exists only after its Build call, so that order must stay.
 */
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>What flies in and out of the factory, and the workshop that builds for it.</summary>
internal static class Helicopters
{
    [Entry("helicopter", "arriving", "loaded", "departing")]
    private static void ShowHelicopter(Stage stage)
    {
        var place = Ground(stage, 50);
        place.Add(new ModelView { Model = "place/helipad" });
        HelicopterAnimations.Build(place);
        // This component sits on an object below the place, while the blueprint and the workshop
        // have theirs on the place itself.
        var helicopter = place.GetBelow<HelicopterAnimations>()!;
        helicopter.SetBoxCount(4);
        // "loaded" and "departing" jump straight to the pose on the pad instead of waiting for an
        // arrival; the departure then starts from there.
        if (stage.View.State is "loaded" or "departing") helicopter.Get<Animator>()!.Play("there");
        else helicopter.Arrive(null);
        if (stage.View.State is "departing") helicopter.Depart(null);
    }

    /// <summary>What the workshop builds, stage by stage, or how it is fetched.</summary>
    [Entry("blueprint", "0", "1", "2", "3", "fetched")]
    private static void ShowBlueprint(Stage stage)
    {
        var place = Ground(stage, 32);
        WorkshopBlueprintAnimation.Build(place);
        var workshop = place.Get<WorkshopBlueprintAnimation>()!;
        workshop.SetActiveManager(1);
        // A number is the stage: "2" gives level 2. A word such as "fetched" fails to parse and
        // means the finished stage 3, followed by removal. An empty state fails as well, but its
        // length of 0 keeps it at stage 0.
        bool fetched = !int.TryParse(stage.View.State, out int level) && stage.View.State.Length > 0;
        workshop.SetBluprint(
            new WorkshopBlueprintOrderSnapshot { BlueprintID = "Print2", Stage = fetched ? 3 : level, EndTimestamp = new GameTimestamp() });
        // Comes after the blueprint is set, as there must be something to fetch.
        if (fetched) workshop.RemoveBlueprint(null);
    }

    [Entry("workshop", "work", "idle")]
    private static void ShowWorkshop(Stage stage)
    {
        var place = Ground(stage, 45);
        WorkshopAnimations.Build(place);
        // Idle is how the workshop stands after Build, so it needs no call.
        if (stage.View.State != "idle") place.Get<WorkshopAnimations>()!.SetWork();
    }

    internal static SceneObject Ground(Stage stage, float width)
    {
        stage.Look(default, width);
        stage.Root.Add(new Surroundings { Light = stage.View.Theme });
        stage.Root.Add(new ModelView { Model = "ground/floor" });
        return new SceneObject("place", stage.Root);
    }
}
