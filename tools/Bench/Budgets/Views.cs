using Velmora.Driver;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>The busiest views of the game's places. A new place adds a line: how to get there from the view before it.</summary>
internal static class Views
{
    public static readonly (string Name, Action<ShownGame> Enter)[] All =
    [
        ("Fields", static game => LookFromAfar(game, Scenes.Active.All<BushView>().First().Object)),
        ("Machines", static game =>
        {
            ZoomOut(game);
            game.Get<IGetManufacturer>().GetManufactureController(ManufacturingType.Slicing).CenterCameraOnManufacturer(1);
        }),
    ];

    private static void LookFromAfar(ShownGame game, SceneObject thing)
    {
        ZoomOut(game);
        Aim.LookAt(thing);
    }

    private static void ZoomOut(ShownGame game)
    {
        game.Get<ICamera>().SetZoom(game.Get<IGetCameraZoomInterval>().GetZoomInterval().Farthest);
        game.Frame();
    }
}
