using System.Numerics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The roads of all fleets over the town, as a map shows them: dots where they bend, and the numbers of their places.</summary>
internal static class Roads
{
    private static readonly Sprite Dot = new("dot", new(8), new Plate(new PlateLayer("FFFFFF", "FFFFFF")));

    [Entry("roads", "bare")]
    private static void Show(Stage stage)
    {
        SceneObject.Copy(FactoryTown.Build(), stage.Root);
        var camera = stage.Look(FactoryTown.ToWorld(-110, 45), 270, 90);
        camera.Pose.LocalRotation = Turn.FromAngles(90, FactoryTown.StreetYaw, 0);
    }
}
