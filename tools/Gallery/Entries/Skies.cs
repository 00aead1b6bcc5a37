/*
 * Flies the game's camera rig in a loop over three islands, each with a sight on top, above the
 * background that EventSkyBackground builds. The state chooses between the city in the sky and the
 * one in space, and with it the theme, islands and sights.
 */
using System.Numerics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>What lies below the cities that float, while the camera goes over them.</summary>
internal static class Skies
{
    private const float Top = 11.5f;

    private static readonly Vector3[] Islands = [new(35, 0, 30), new(95, 0, 65), new(30, 0, 95)];

    [Entry("sky background", "Sky", "Space")]
    private static void Show(Stage stage)
    {
        // An empty state means "Sky"; a name that the enum lacks makes Parse throw.
        var city = Enum.Parse<CityEventType>(stage.View.State.Length > 0 ? stage.View.State : "Sky");
        string theme = city.ToString().ToLowerInvariant();
        var rig = MainCameraView.Build();
        rig.SetParent(stage.Root);
        var view = rig.Get<MainCameraView>()!;
        view.Camera.Size = 70;
        rig.Add(new Animator { Plan = new AnimatorPlan().State("tour", new Clip("tour", 16).On("moving object").X(0, 60, 0).Z(0, 50, 100, 50, 0), loops: true) });

        var place = new SceneObject("city", stage.Root);
        place.Add(new Surroundings { Light = theme });
        // Sights are matched to Islands by index, so neither list may have more sights than there
        // are islands.
        string[] sights = city == CityEventType.Sky ? ["sky/castle", "sky/mill", "sky/balloon"] : ["space/rocket", "space/station", "space/dish"];
        foreach (var (number, sight) in sights.Index())
        {
            // Islands are placed relative to where the camera stands now: the first ends up 29
            // less in x and 67.5 less in z.
            var at = Islands[number] + view.CurrentPosition - new Vector3(64, 0, 97.5f);
            Add(city == CityEventType.Sky ? "sky/terrace" : "space/island", at);
            Add(sight, at + new Vector3(0, Top, 0));
        }
        EventSkyBackground.Build(place, city);

        void Add(string model, Vector3 at)
        {
            var thing = new SceneObject(model, place);
            thing.Pose.LocalPosition = at;
            thing.Add(new ModelView { Model = model });
        }
    }
}
