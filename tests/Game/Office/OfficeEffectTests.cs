using static Velmora.Game.PlayerOfficeItemEffectType;

namespace Velmora.Game.Tests;

/// <summary>Two games that differ only in their offices. Every effect has a strength of its own, so a reader of the wrong one shows.</summary>
public sealed class OfficeEffectTests
{
    private const string Post = "BasePrint";

    [Fact]
    public void Every_effect_reaches_what_it_promises()
    {
        var (plain, raised) = (Play(static _ => 1), Play(StrengthOf));
        Assert.Equal(Enum.GetValues<PlayerOfficeItemEffectType>()[1..], plain.SelectMany(static seen => seen.Effects).Distinct().Order());
        Assert.All(plain.Zip(raised), static pair =>
        {
            var (value, effects) = pair.First;
            double expected = effects.Aggregate(value,
                static (sum, effect) => IsTime(effect) ? sum + StrengthOf(effect) - 1 : sum * StrengthOf(effect));
            Assert.True(Math.Abs(pair.Second.Value / expected - 1) < .001, $"{effects[0]}: {pair.Second.Value} instead of {expected}");
        });
    }

    private static bool IsTime(PlayerOfficeItemEffectType effect) => effect is TimeOfflineFactory or TimeOfflinePark or TimeSuddenSale or TimeADS;

    private static float StrengthOf(PlayerOfficeItemEffectType effect) => 1 + (int)effect;

    private static List<Seen> Play(Func<PlayerOfficeItemEffectType, float> strengthOf)
    {
        var office = new StandIn<IPlayerOfficeModifiers>()
            .Answer(it => it.GetOfficeEffectByType(default), call => strengthOf((PlayerOfficeItemEffectType)call[0]!));
        var sale = InWarehouse(office);
        using var game = new GameDriver(WorkshopPlay.Built(tier: 7).Saved("workshop.generate.orders", 2).Replace(office));
        game.Settle();
        return [.. InFactory(game), .. InWorkshop(game), .. InPark(game), .. OnLines(game), sale];
    }

    /// <summary>Without the least worth of goods, which grows with all that the factory earns.</summary>
    private static Seen InWarehouse(StandIn<IPlayerOfficeModifiers> office)
    {
        var setup = Depository.Offering(Depository.Sale())
            .Sheet<OrdersBasicGameData>(static row => row.StoredProductPriceMarkupData.LeastSeconds1 = 0);
        using var place = new Depository(setup.Replace(office));
        place.Click("accept");
        place.Deliver();
        place.Click("claim");
        place.Game.SkipUntil(() => place.HasOffers, within: 120);
        Assert.True(place.Shows("accept"));
        return new(((ISalesOrder)place.Window.NewOrders.CurrentOrderSelected).Reward, IncomeOrders);
    }

    private static IEnumerable<Seen> InFactory(GameDriver game)
    {
        var farm = game.Get<IBrigadesController>();
        yield return new(farm.PickersBrigades.IncomePerMinute, IncomePickers);
        yield return new(farm.Fields[0].ActualWorkingTime(0), SpeedPickers);
        yield return new(game.Get<ICapsuleStorageLoader>().Speed, SpeedLoaders);
        yield return new(game.Get<IRecyclingStatistics>().SyrupTanks[0].IncomePerMinute, IncomeFactory);
        yield return new(game.Get<IWelcomeReward>().TimeLimitMinutes, TimeOfflineFactory);
        yield return new(game.Get<ISideOffers>().GetOfferTimer(SideOfferType.SuddenSale).HardDuration, TimeSuddenSale);
        yield return new(((AdCampaignController)game.Get<IAdCampaign>()).State.Max / 60d, TimeADS);
    }

    /// <summary>The first offer is an express order.</summary>
    private static IEnumerable<Seen> InWorkshop(GameDriver game)
    {
        game.BuildBlueprint();
        game.ClaimBlueprint();
        yield return new(game.Purse.Medals, MedalWorkshop, IncomeExpress);
        yield return new(game.Get<IWorkshopBlueprintExperience>().GetBlueprintExperience(Post), ExpWorkshop, IncomeExpress);
    }

    private static IEnumerable<Seen> InPark(GameDriver game)
    {
        game.Settle();
        game.Get<IParkCityState>().GoToPark();
        game.Until(() => game.Get<IParkCityState>().IsParkActive);
        game.Get<IParkCityTradePosts>().BuildTradePost(Post);
        yield return new(game.Get<IParkCityTradePosts>().GetTradePostCard(Post)!.IncomePerHour, IncomePark);
        yield return new(game.Get<IWelcomeReward>().TimeLimitMinutes, TimeOfflinePark);
    }

    private static IEnumerable<Seen> OnLines(GameDriver game)
    {
        game.Restart();
        game.Settle();
        game.Purse.Money = 1e30;
        var ovens = game.Get<IOven>();
        foreach (var (line, effect) in new[] { IncomeLine1, IncomeLine2, IncomeLine3 }.Index())
        {
            if (ovens.Manufacturer(line) is null) ovens.PurchaseManufacturer(line, isFromEquipmentWindow: true);
            yield return new(ovens.Manufacturer(line)!.IncomePerMinute, effect, IncomeFactory);
        }
        game.Get<IIncomeMod>().SetActiveAdIncomeBooster(GameLocation.Factory, true);
        yield return new(game.Get<IIncomeMod>().IncomeModifier(GameLocation.Factory, -1), IncomeADS);
    }

    private sealed record Seen(double Value, params PlayerOfficeItemEffectType[] Effects);
}
