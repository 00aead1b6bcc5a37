using Velmora.Art;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>Whole places.</summary>
internal static class Places
{
    [Entry("hud")]
    private static void ShowHud(Stage stage)
    {
        stage.Area.Gain("currency/soft", "+1.2K").At(360, 642);
        stage.Area.Gain("currency/soft", "+860").At(640, 700);
        stage.Area.Bubble("sign/build").At(196, 1128).Badge("1").At(-12, -10, from: Corner.TopRight);
        stage.ShowHud();
    }

    [Entry("factory")]
    public static void AddFactory(Stage stage)
    {
        var town = new SceneObject("town", stage.Root);
        town.Add(new Surroundings { Light = stage.View.Theme });
        foreach (var thing in TableScene.Placements)
        {
            var standing = new SceneObject(thing.Model, town);
            standing.Pose.LocalPosition = thing.Position;
            standing.Pose.LocalAngles = new(0, thing.Yaw, 0);
            standing.Pose.LocalScale = new(thing.Scale);
            standing.Add(new ModelView { Model = $"{thing.Model}@{stage.View.Theme}", Use = thing.Use });
        }
        stage.Look(default, 90);
    }
}
