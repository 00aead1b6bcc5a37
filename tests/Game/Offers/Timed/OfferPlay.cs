using System.Reflection;

namespace Velmora.Game.Tests;

/// <summary>What the tests of timed offers do again and again.</summary>
internal static class OfferPlay
{
    public const double Minute = 60, Hour = 60 * Minute, Day = 24 * Hour;

    public static T Family<T>(this GameDriver game) where T : OfferFamily => game.Get<IShop>().Family<T>();

    public static void Buy(this GameDriver game, string offerId) => game.Get<IShopController>().OnProductPurchase(offerId);

    public static bool HasCard(this GameDriver game, string offerId) =>
        game.Get<IShopController>().GetOfferPanel<OfferBanner>(offerId)?.IsShown == true;

    public static int CardsOf(this GameDriver game, string managerId) => game.Get<IGetManager>().GetManagerByID(managerId)!.CardsCollected;

    /// <summary>The warehouse tells that the reward of an order was claimed, which would take a working factory.</summary>
    public static void CompleteOrder(this GameDriver game)
    {
        var warehouse = game.Get<IWarehouse>();
        var listeners = warehouse.GetType().GetField(nameof(IWarehouse.OnOrderComplete), BindingFlags.Instance | BindingFlags.NonPublic)!;
        ((Action)listeners.GetValue(warehouse)!)();
    }

    /// <summary>Starts the game again after an absence, and takes what the factory has earned.</summary>
    public static void ComeBack(this GameDriver game, double away)
    {
        game.Restart(away);
        while (game.Window is WelcomeDialogView) game.Host.Press(Engine.Key.Escape);
        game.Until(() => game.Window is not (null or WelcomeDialogView));
    }

    /// <summary>Nothing is shown: an offer could come.</summary>
    public static bool IsQuiet(this GameDriver game) => QuietMoment.IsScreenFree(game.Get<ITutorialBehaviour>(), game.Get<IWelcomeReward>());

    /// <summary>Sits out rewards and closes whatever opens, until nothing has come for three seconds. No offer waits for the last one.</summary>
    /// <returns>The windows that were seen.</returns>
    public static List<Type> Settle(this GameDriver game, Action<PanelBase?>? look = null)
    {
        List<Type> seen = [];
        for (int quiet = 0, steps = 0; quiet < 5; steps++)
        {
            Assert.True(steps < 400, $"The windows do not end: {game.Window?.GetType().Name}");
            ShopController.EndPause();
            quiet = game.IsQuiet() ? quiet + 1 : 0;
            game.SkipUntil(static () => !Engine.InputFeed.IsDeaf);
            look?.Invoke(game.Window);
            if (game.Window is { } open)
            {
                if (open is TimedOfferWindow or VipClubOfferWindow && seen.LastOrDefault() != open.GetType()) seen.Add(open.GetType());
                game.Host.Press(Engine.Key.Escape);
            }
            game.Skip(.6);
        }
        return seen;
    }
}
