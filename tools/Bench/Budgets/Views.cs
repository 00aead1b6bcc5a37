/*
 * Pairs the name of each view with an action that brings a running game there. Callers run the
 * actions in order on one game, or take the first entry alone as the view to play in, so moving an
 * entry changes what they measure.
 */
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
        ("Office", static game => Use<ActivatePlayerOfficeInventory, PlayerOfficeInventoryWindow>()),
        ("Park", static game =>
        {
            game.Get<IParkCityState>().GoToPark();
            // Await tests before its first frame, when IsWhole may still hold for the scene being
            // left; IsParkActive keeps it waiting.
            game.Await(() => game.Get<IParkCityState>().IsParkActive && game.IsWhole);
            ZoomOut(game);
        }),
    ];

    /// <summary>What a new player sees first.</summary>
    public static readonly (string Name, Action<ShownGame> Enter)[] OfNewGame = [("New game", static _ => { })];

    /// <summary>
    /// Allows the window first, since CloseWindows has forbidden it, then raises the click of the
    /// first button below the view, even an inactive one. Throws if the window is not activated at
    /// once, so that no other view is measured under its name.
    /// </summary>
    private static void Use<TButton, TWindow>() where TButton : Component where TWindow : PanelBase
    {
        var window = ViewHolder.GetView<TWindow>()!;
        window.ForbidOpen(false);
        ViewHolder.GetView<TButton>()!.Object.GetAllBelow<Button>(inactiveToo: true)[0].Clicked.Raise();
        if (!window.Activated) throw new InvalidOperationException($"{typeof(TWindow).Name} does not open.");
    }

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
