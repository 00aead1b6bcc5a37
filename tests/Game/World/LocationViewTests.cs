/*
 * Tests how LocationView switches parts of the town on and off for tiers, events, seasons, tanks
 * and rewards, and how it finds machines and people. Most tests copy a built town, call a setter
 * on the copy's LocationView and read the result from the tree of scene objects by name. Shown is
 * the shared way to read it: it keeps those of the given names whose object is switched on. The
 * two tests of the price sign and of the event's progress build a small scene of their own
 * instead.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class LocationViewTests : IDisposable
{
    /// <summary>
    /// The order matters: Shown keeps it, and the expected texts are split and compared in
    /// sequence, so they must name things in this order.
    /// </summary>
    private static readonly string[] Changing =
    [
        "warehouse wall 1", "warehouse wall 2", "warehouse wall 3", "second area fence", "second area road", "second area road border",
        "third area road", "third area road border", "third area closed",
    ];

    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Tiers come in steps: 3 and 5 show the same parts and the same banner place, and 6 opens the
    /// third area.
    /// </summary>
    [Theory]
    [InlineData(2, 0, "warehouse wall 1, second area fence, third area closed")]
    [InlineData(3, 1, "warehouse wall 2, second area road, second area road border, third area closed")]
    [InlineData(5, 1, "warehouse wall 2, second area road, second area road border, third area closed")]
    [InlineData(6, 2, "warehouse wall 3, second area road, third area road, third area road border")]
    public void The_factory_grows_with_its_tiers_but_not_in_a_city_of_an_event(int tier, int bannerPlace, string shown)
    {
        var town = SceneObject.Copy(FactoryTown.Build());
        var location = town.Get<LocationView>()!;
        location.SetLocationTier(tier);
        Assert.Equal(shown.Split(", "), Shown(town, Changing));
        var banner = town.FindChildRecursive("road banner")!;
        // The places share one name and are told apart by their order among the banner's siblings,
        // counted from zero.
        var place = banner.Parent!.Children.Where(static thing => thing.Name == "road banner place").ElementAt(bannerPlace);
        Assert.Equal(place.Pose.Position.Z, banner.Pose.Position.Z, .01f);

        location.SetEventOrEnvironment(CityEventType.Sky, CityEnvironmentType.None);
        // Takes a tier that would look different, 1 after 6 and 6 after the others, so an
        // unchanged picture proves that the event holds the tier back.
        location.SetLocationTier(tier < 6 ? 6 : 1);
        Assert.Equal(shown.Split(", "), Shown(town, Changing));
    }

    [Fact]
    public void Each_machine_and_tank_is_found_by_its_number_in_this_copy_of_the_town()
    {
        var town = SceneObject.Copy(FactoryTown.Build());
        // The getters count from zero and the names from one: GetSlicingManufacturerView(1) is
        // "slicer 2".
        var location = town.Get<LocationView>()!;
        (Component View, string Place)[] found =
        [
            (location.GetOvenManufacturerView(0), "oven 1"), (location.GetSlicingManufacturerView(1), "slicer 2"),
            (location.GetTemperingManufacturerView(2), "temperer 3"), (location.GetRecyclingTankView(1), "tank 2"),
            (location.GetRecyclingBoxStorageView(0), "depot bay"), (location.GetCapsuleStorageView(0), "pit bay"),
            (location.GetWorkshopView()!, "workshop"), (location.GetMiniGameRoot()!, "game of chests"),
        ];
        // The name is looked up within this copy, so a view that still pointed into the template
        // would fail although its name is right.
        Assert.All(found, one => Assert.Same(town.FindChildRecursive(one.Place), one.View.Object));
    }

    [Fact]
    public void The_platform_grows_with_the_second_tank()
    {
        string[] platforms = ["platform for one", "platform for two"];
        var town = SceneObject.Copy(FactoryTown.Build());
        // The state before the call is checked too, since exactly one of the two platforms may be
        // shown at a time.
        Assert.Equal(["platform for one"], Shown(town, platforms));

        town.Get<LocationView>()!.SetIsSecondTankBuilt(true);
        Assert.Equal(["platform for two"], Shown(town, platforms));
    }

    [Fact]
    public void The_first_season_stays_and_changes_only_this_copy_of_the_town()
    {
        string[] props = ["props for None", "props for NewYear", "props for ValentineDay", "hidden in ValentineDay"];
        var template = FactoryTown.Build();
        var town = SceneObject.Copy(template);
        var location = town.Get<LocationView>()!;
        location.SetEventOrEnvironment(CityEventType.None, CityEnvironmentType.NewYear);
        // The second season must be ignored. That is why "hidden in ValentineDay" is still
        // expected among the things shown.
        location.SetEventOrEnvironment(CityEventType.None, CityEnvironmentType.ValentineDay);

        Assert.Equal(["props for NewYear", "hidden in ValentineDay"], Shown(town, props));
        Assert.Equal(["props for None", "hidden in ValentineDay"], Shown(template, props));
        // The season changes the model and leaves the object's name alone, so the same tree can be
        // found by "place/tree" in both towns.
        Assert.Equal(("place/tree@winter", "place/tree"), (TreeIn(town), TreeIn(template)));

        static string TreeIn(SceneObject town) =>
            town.FindChildRecursive("office garden")!.Children.First(static thing => thing.Name == "place/tree").Get<ModelView>()!.Model;
    }

    [Fact]
    public void Each_copy_of_the_town_has_a_helicopter_of_its_own()
    {
        var template = FactoryTown.Build();
        var town = SceneObject.Copy(template);

        var helicopter = town.Get<LocationView>()!.GetAddBerriesHelicopter()!;
        // A copy that kept the reference of its template would move the helicopter of another
        // town.
        Assert.NotSame(template.Get<LocationView>()!.GetAddBerriesHelicopter(), helicopter);
        Assert.Equal("berry helicopter", helicopter.Object.Parent!.Name);
    }

    [Theory]
    [InlineData(CityEventType.None, CityEnvironmentType.None, "people/investor")]
    [InlineData(CityEventType.Sky, CityEnvironmentType.None, "people/investor.sky")]
    [InlineData(CityEventType.None, CityEnvironmentType.NewYear, "people/investor.winter")]
    public void The_investor_dresses_for_the_event_and_the_season(CityEventType city, CityEnvironmentType season, string look)
    {
        var town = SceneObject.Copy(FactoryTown.Build());
        var location = town.Get<LocationView>()!;
        // The event and the season are set before the investor is asked for, as his look is read
        // from them.
        location.SetEventOrEnvironment(city, season);

        var investor = location.GetInvestorView();

        // Searches inactive things too, so the check does not depend on whether the investor is
        // being shown.
        Assert.Equal((look, "investor"), (investor.Object.GetBelow<ModelView>(inactiveToo: true)!.Model, investor.Object.Parent!.Name));
        // Asking again must give the same investor and not put a second one into the town.
        Assert.Same(investor, location.GetInvestorView());
    }

    [Fact]
    public void Managers_who_give_rewards_show_overhead_what_was_fetched()
    {
        var town = SceneObject.Copy(FactoryTown.Build());
        _host.Add(town);
        var location = town.Get<LocationView>()!;
        foreach (string giver in (string[])["hard.manager", "card.workshop.manager", "card.sales.manager", "card.trees.manager", "module.manager"])
        {
            // The manager is switched on first, and the text is then looked for below the effect
            // with a search that was not told to include inactive things.
            location.SetManagerViewActive(giver, true);
            location.ManagerEffect(giver).OnClaim(15);
            Assert.Equal("+15", location.ManagerEffect(giver).Object.GetBelow<TextLabel>()!.Text);
        }
        // An unknown name must fail with a message that holds the name, rather than give back
        // null.
        Assert.Contains("Manager effect not found for nobody", Assert.ThrowsAny<Exception>(() => location.ManagerEffect("nobody")).Message);
    }

    [Fact]
    public void The_price_of_a_building_and_its_picture_are_grey_while_the_money_is_short()
    {
        var site = new SceneObject("site");
        var price = BuyBuildingIconView.Build(site, "sign/oven");
        price.Object.SetActive(true);
        _host.Add(site);
        price.SetPrice(100);
        // Takes the last image below the sign for the building's picture. A material of its own is
        // what makes it grey; without one it is drawn in its colours.
        bool IsGrey() => price.Object.GetAllBelow<Image>()[^1].Material is not null;

        Assert.True(IsGrey());
        // Exactly the price is enough: 100 in hand for a price of 100 must bring the colours back.
        SoftMoneyButton.OnSoftCurrencyChanged(100);
        Assert.False(IsGrey());
    }

    [Fact]
    public void A_city_event_shows_one_thing_more_for_each_reward()
    {
        var city = new SceneObject("city");
        // Three things bear the same name, so their order among the children decides which reward
        // each stands for. They are made before LocationView.Build, which is given a city that
        // already has them.
        foreach (string name in (string[])["before event progress", "event progress", "event progress", "event progress"])
            _ = new SceneObject(name, city);
        LocationView.Build(city);

        Assert.Equal([true, false, false, false], After(0));
        // With two rewards the first two progress things show, the third stays off and the one for
        // "before" goes away.
        Assert.Equal([false, true, true, false], After(2));

        // The setter runs at the call, but the flags are read when the assertion walks through the
        // result. Each result must therefore be used before After is called again.
        IEnumerable<bool> After(int rewards)
        {
            city.Get<LocationView>()!.SetEventProgressView(rewards);
            return city.Children.Take(4).Select(static thing => thing.ActiveSelf);
        }
    }

    /// <summary>
    /// Reads the object's own switch, not whether its parents are on, so it also works for a town
    /// that is in no scene. A name that is missing from the town throws instead of counting as
    /// hidden.
    /// </summary>
    private static IEnumerable<string> Shown(SceneObject town, string[] names) => names.Where(name => town.FindChildRecursive(name)!.ActiveSelf);
}
