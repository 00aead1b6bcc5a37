/*
 * Plays whole event cities in a running game: production and transport, the return to a city, an
 * investor, an absence and a manager. Build and Work come from ChainWork and do the buying and the
 * ordering. Summary reduces a place to a few counts, so that city and factory can be compared
 * before and after a restart. The last test visits a city twice and uses weak references to see
 * whether it is let go.
 */
using System.Runtime.CompilerServices;
using static Velmora.Game.Tests.ChainWork;

namespace Velmora.Game.Tests;

/// <summary>The real event cities on their real roads, from the bush to the order truck.</summary>
public sealed class CityChainTests
{
    [Theory, MemberData(nameof(CityPlanTests.Cities), MemberType = typeof(CityPlanTests))]
    public void The_whole_chain_runs_in_a_city_and_is_kept_apart_from_the_factory(CityEventType city)
    {
        using var game = new GameDriver(new GameSetup { City = city, Money = 1e40 });
        game.CloseWindows();
        Build(game, MachineOrder.All);
        for (int i = 0; i < 3; i++) game.Get<IBerryFields>().BuyField();
        for (int i = 0; i < 8; i++) game.Get<IBrigadesController>().BuyWateringMan();
        // The riches were needed only for building. From zero, any money at the end must have been
        // earned by the chain.
        game.Purse.Money = 0;
        TransportController[] vehicles = [.. game.All<ITransportsController>()
            .Cast<TransportsController>().SelectMany(static fleet => fleet.Vehicles)];
        var idlers = vehicles.ToHashSet();
        // Checked on every frame, because a vehicle may load and unload between two rounds of the
        // loop below. A vehicle counts as used once it has carried something or opened its doors.
        game.FramePassed += () => idlers.RemoveWhere(static vehicle => vehicle.CurrentLoad > 0 || vehicle.CurrentState is OpenDoorsState);

        int ordered = 0;
        // Goes on until every vehicle has been used and more pieces were ordered than one order
        // holds. Without a current order the comparison with null is false, so only the idlers
        // count then. Ten minutes of play is the limit.
        for (int second = 0; idlers.Count > 0 || ordered <= game.Get<IWarehouse>().CurrentOrder?.ProductCount; second += 10)
        {
            Assert.True(second < 600, $"{ordered} pieces were ordered, and {idlers.Count} vehicles carried nothing. {Describe(game)}");
            ordered += Work(game, 10);
        }

        Assert.True(game.Purse.Money > 0);
        var built = Summary(game);
        Assert.Equal((MachineOrder.All.Count, 4), (built.Machines, built.Fields));
        game.Restart();
        game.CloseWindows();
        // After the restart the player stands in the factory, which must still have its single
        // machine and field. Entering the city again must bring back the same counts as before.
        Assert.Equal((1, 1), (Summary(game).Machines, Summary(game).Fields));
        game.Enter(city);
        Assert.Equal(built, Summary(game));
    }

    [Fact]
    public void A_new_city_earns_by_itself_receives_an_investor_and_pays_for_an_absence()
    {
        using var game = new GameDriver(new GameSetup { City = CityEventType.Sky });
        game.CloseWindows();
        double start = game.Purse.Money;

        game.SkipUntil(() => game.Get<IPitStorage>().ItemsInStorage(0) > 0, within: 120);
        Assert.True(game.Purse.Money > start);

        game.SkipUntil(() => game.Get<IInvestor>().IsInteractable);
        // A window may have opened during the skipped time, so the screen is cleared before the
        // tap on the investor.
        game.CloseWindows();
        game.Tap("investor");
        Assert.IsType<InvestorPanelView>(game.Window);
        game.CloseWindows();

        game.Leave(900);
        game.Until(() => game.Window is WelcomeDialogView);
        // Taken after the return and just before the click, so what was earned earlier doesn't
        // count as the reward for the absence.
        double before = game.Purse.Money;
        game.Click($"{game.Window!.GetType().Name}/collect.back.window");
        Assert.True(game.Purse.Money > before);
        Assert.Equal(CityEventType.Sky, game.Get<ICityEvents>().CurrentCityEvent);
    }

    [Fact]
    public void A_manager_of_a_city_raises_his_machines_income_there_and_stands_beside_it()
    {
        using var game = new GameDriver(new GameSetup { City = CityEventType.Water, Money = 1e9 });
        Build(game, MachineOrder.All.Take(2));
        var oven = game.Get<IOven>().Manufacturer(0)!;
        var manager = game.Get<IManufacturerManagers>().GetManufacturerManager(oven.StringID)!;
        // Both values are taken before the upgrade, as the test is about the rise and not about
        // fixed amounts.
        var (income, people) = (oven.IncomePerMinute, Managers());

        manager.CollectCards(100);
        for (int i = 0; i < 2; i++) manager.Upgrade(force: true);
        game.Skip(2);

        Assert.Equal("Furnace1.Manager.Water", manager.ID);
        Assert.True(oven.IncomePerMinute > income);
        Assert.True(Managers() > people);

        // Counts people below the oven's own object, so a manager standing at another machine
        // would not satisfy the test.
        int Managers() => game.Find("oven 1").GetAllBelow<ManagerAnimations>().Length;
    }

    [Fact]
    public void A_city_that_was_left_is_not_kept_alive()
    {
        using var game = new GameDriver(new GameSetup { Event = CityEventType.Space });
        WeakReference[] left = [.. Visit(game), .. Visit(game)];

        // The first collection may only queue objects that have finalizers; once those have run,
        // the second can free them.
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();

        // The last visit may linger in what is only replaced at the next.
        Assert.All(left[..(left.Length / 2)], static thing => Assert.Null(thing.Target));
    }

    /// <summary>
    /// Kept out of line so that its strong references end with its own frame. Inlined, they could
    /// live on in the test method and keep the city from being collected.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference[] Visit(GameDriver game)
    {
        game.Enter(CityEventType.Space);
        game.Skip(5);
        WeakReference[] city = [new(game.Get<LocationView>()), new(game.Get<IOven>()), new(game.Get<PanelHolder>())];
        game.Enter(CityEventType.None);
        return city;
    }

    /// <summary>
    /// A machine counts as built when its controller returns a manufacturer for its number, and a
    /// field when its object is active.
    /// </summary>
    private static (int Machines, int Fields, int Pickers, int Vehicles) Summary(GameDriver game) => (
        MachineOrder.All.Count(machine => game.Get<IGetManufacturer>().GetManufactureController(machine.Type).Manufacturer(machine.Id) is not null),
        game.Get<FieldsView>().Fields.Count(static field => field.Object.ActiveSelf),
        game.Get<IBrigadesController>().PickersBrigades.Count,
        game.All<ITransportsController>().Sum(static fleet => fleet.Count));
}
