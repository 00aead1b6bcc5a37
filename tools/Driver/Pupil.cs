using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Follows the lessons as a new player does: clicks only on the tutor, and where hand and arrow point.</summary>
public static class Pupil
{
    public const string Tutor = $"{nameof(TutorialCharacterView)}/{nameof(TutorialTapPanel)}", Hand = "hand area", Arrow = "arrow area";

    /// <summary>A box that a lesson has opened waits to be closed.</summary>
    public const string Box = $"{nameof(LootboxOpenAnimationView)}/close";

    /// <summary>The lesson about tiers ends in a new one, whose gift waits.</summary>
    public const string Gift = $"{nameof(NewTierWindow)}/gift";

    /// <summary>A lesson leaves the choice of a sale to the player.</summary>
    public const string Sale = $"{nameof(WarehouseUiView)}/accept";

    private static readonly (string Path, Func<SceneObject?> Find)[] Places =
    [
        (Tutor, static () => ViewHolder.GetView<TutorialCharacterView>() is { TakesTaps: true } tutor
            ? tutor.Object.GetBelow<TutorialTapPanel>()?.Object : null),
        (Hand, static () => ViewHolder.GetView<TutorialIndicatorsView>()?.Object.GetBelow<Button>()?.Object),
        (Arrow, static () => ViewHolder.GetView<TutorialTapCanvasView>()?.Object.GetBelow<Button>()?.Object),
        (Box, static () => ViewHolder.GetView<LootboxOpenAnimationView>() is { Activated: true, IsAnimating: false } show
            ? Sight.ButtonOn(show, "close") : null),
        (Gift, static () => ViewHolder.CurrentPanel is NewTierWindow { IsAnimating: false } welcome ? Sight.ButtonOn(welcome, "gift") : null),
        (Sale, FindSale),
    ];

    /// <summary>The path of what waits for a click; null while nothing does.</summary>
    public static string? Awaited() => Array.Find(Places, static place => place.Find() is not null).Path;

    /// <summary>Does what the lesson waits for, or lets a frame pass.</summary>
    /// <exception cref="InvalidOperationException">The window or the game under the hand shows a cross that does nothing now.</exception>
    public static void Follow(GameDriver game)
    {
        if (Awaited() == Hand && ViewHolder.CurrentPanel is not { IsAnimating: true }
            && Scenes.All<WindowCloser>().FirstOrDefault(static cross => cross.Object.GetAbove<PanelBase>() == ViewHolder.CurrentPanel) is { } cross)
            throw new InvalidOperationException($"{Sight.PathOf(cross.Object)} is a dead cross.");
        if (AwaitedWidget() is { } awaited) game.Host.Click(awaited);
        game.Host.Step();
    }

    internal static SceneObject? AwaitedWidget() => Array.Find(Places, static place => place.Find() is not null).Find?.Invoke();

    /// <summary>Once the tutor has left. Not one that asks for an advert.</summary>
    private static SceneObject? FindSale() =>
        EntryPoint.IsPlaying && EntryPoint.Controllers.Get<ITutorialBehaviour>().CurrentStep == TutorialStep.FullWarehouse
        && ViewHolder.GetView<TutorialCharacterView>()?.Object.GetBelow<TutorialTapPanel>() is null
        && ViewHolder.CurrentPanel is WarehouseUiView { IsAnimating: false } window
            ? Sight.ButtonOn(window.NewOrders, "accept") ?? window.NewOrders.Object.GetAllBelow<OrderBtn>().LastOrDefault()?.Object : null;
}
