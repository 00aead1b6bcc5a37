/*
 * Checks where a scrolling list stands when its window opens: at a part that calls for the player,
 * at the top, or where he left it. The tests set up a game with much or no money, open windows by
 * their buttons, scroll to the end and open them again by different ways. AssertShownWhole covers
 * the lists with a calling part, and LeaveListAtItsEndAndComeBack covers the detour through
 * another window. A NormalisedPosition.Y of 1 is the top and 0 the end, so assigning default
 * scrolls to the end.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>A list opens at its top, or at what calls if its button shows "!", however far the player had scrolled.</summary>
public sealed class CallingListsTests
{
    [Fact]
    public void The_lists_of_the_factory_show_what_calls_as_a_whole()
    {
        using var game = new GameDriver(WorkshopPlay.Built(tier: 9));
        game.Purse.Money = 1e30;
        game.Get<IGetManufacturer>().Recycler.CheatUpgrade(0, 75);
        var (machines, vehicles) = (game.Get<EquipmentWindow>(), game.Get<TransportingWindow>());

        // The calling part is passed as a function because it is looked up only after the window
        // has opened, when its panels are active and their offers can be read.
        AssertShownWhole(game, () => game.Click(nameof(ActivateProductionWindowButton)),
            () => machines.Panels.First(static panel => panel is { Object.ActiveSelf: true, Offer.Status: EquipmentStatus.Offered }));
        AssertShownWhole(game, vehicles.Activate, () => vehicles.AllViews.First(static row => row.Buys && row.BuyButton.CanPress));
    }

    [Fact]
    public void So_does_that_of_the_trade_posts()
    {
        // Range(2, 5) starts at 2 and yields five numbers, so these are Print2 to Print6, all at
        // level 1. The first post is saved without a level, and it is the one the list has to
        // show.
        ParkTradePostSnapshot[] posts = [.. Enumerable.Range(2, 5).Select(static number => new ParkTradePostSnapshot
        {
            ID = $"Print{number}", IsUnlocked = true, Level = 1,
        })];
        using var game = new GameDriver(WorkshopPlay.Built(tier: 9).Saved("park.snapshot", new ParkTradePostsSnapshot
        {
            IsUnlocked = true, Snapshots = [new() { ID = ParkPlay.First, IsUnlocked = true }, .. posts],
        }));
        game.EnterPark();
        AssertShownWhole(game, () => game.Click(nameof(ActivateTradePostsWindowButton)),
            () => game.Find($"{nameof(ParkTradePostsWindow)}/{ParkPlay.First}").Get<ParkBuildingView>()!);
    }

    /// <summary>Of a card that is cut off, only the numbers below it would be left.</summary>
    [Theory]
    [InlineData("Furnace1.Manager")]
    [InlineData("Slicing1.Manager")]
    [InlineData("Transportation.Boxes.Manager")]
    public void A_list_that_opens_at_one_of_its_parts_begins_with_a_whole_one(string manager)
    {
        using var game = new GameDriver(new GameSetup { Tier = 3 });
        game.Get<ManagersWindow>().ActivateTab(manager);
        game.Pass(1);
        var card = game.Find(manager);
        var list = card.GetAbove<ScrollView>()!;
        Assert.True(IsWhole(card.Rect, list));
        // A part is cut off if it reaches across the upper edge of the viewport by more than one
        // unit on both sides. With an edge at 400, a part from 380 to 420 fails, while one from
        // 399.5 to 420 passes.
        float edge = list.Viewport!.High.Y;
        Assert.DoesNotContain(list.Content!.Object.Children,
            part => HeightOf(part.Rect.Low, part.Rect, list) < edge - 1 && HeightOf(part.Rect.High, part.Rect, list) > edge + 1);
    }

    [Fact]
    public void Where_nothing_calls_a_list_opens_at_its_top_unless_the_player_comes_back_to_it()
    {
        using var game = new GameDriver(WorkshopPlay.Built(tier: 9));
        game.Purse.Money = 0;
        game.Get<IGetManufacturer>().Recycler.CheatUpgrade(0, 75);
        // With no money nothing calls, so the 0 below can only come from the list having kept its
        // place.
        var list = LeaveListAtItsEndAndComeBack(game);
        Assert.Equal(0, list.NormalisedPosition.Y, .01);

        // Escape closes the window altogether this time, so opening it by its button counts as a
        // new visit and starts at the top.
        game.Pass(1);
        game.Host.Press(Key.Escape);
        game.Until(() => game.Window is null);
        game.Pass(1);
        game.Click(nameof(ActivateProductionWindowButton));
        game.Pass(1);
        Assert.Equal(1, list.NormalisedPosition.Y, .01);
    }

    /// <summary>The show of a box closes the shop, and opens it again.</summary>
    [Fact]
    public void The_shop_stays_where_it_was_when_a_box_has_been_opened()
    {
        using var game = new GameDriver(new GameSetup { Tier = 3 });
        var shop = game.Get<ShopWindow>();
        shop.Activate(ShopTabSwitcherType.Others);
        game.Pass(1);
        var list = shop.HardContent.Object.GetAbove<ScrollView>()!;
        list.NormalisedPosition = default;
        game.Pass(.1);
        // The place is compared in the list's own units. It has to be well away from 0, or a list
        // that jumped back to its top would pass as well.
        float place = list.Position.Y;
        Assert.True(place > 100, "The list is too short to move it");

        game.Get<ILootboxes>().Open(game.Get<ILootboxes>().Generate("FreeLootbox", LootboxActionBy.free), null, noAnim: false, closingMuted: false);
        game.Click($"{nameof(LootboxOpenAnimationView)}/show all");
        game.Click($"{nameof(LootboxOpenAnimationView)}/close");
        game.Until(() => game.Window is ShopWindow);
        game.Pass(1);
        Assert.Equal(place, list.Position.Y, 1f);
    }

    /// <summary>Also when something calls: he has seen that, and scrolled on.</summary>
    [Fact]
    public void A_list_stays_where_it_was_for_a_player_who_comes_back_but_not_for_one_who_has_gone_elsewhere()
    {
        using var game = new GameDriver(WorkshopPlay.Built(tier: 9));
        game.Purse.Money = 1e30;
        game.Get<IGetManufacturer>().Recycler.CheatUpgrade(0, 75);
        var list = LeaveListAtItsEndAndComeBack(game);
        game.Pass(1);
        Assert.Equal(0, list.NormalisedPosition.Y, .01);

        // Without money nothing calls any more, so the new visit has to end at the top and not at
        // an offered machine.
        game.Purse.Money = 0;
        game.Get<SettingsWindow>().Activate(); // takes its place, and leads nowhere
        game.Pass(1);
        game.CloseWindows();
        game.Click(nameof(ActivateProductionWindowButton));
        game.Pass(1);
        Assert.Equal(1, list.NormalisedPosition.Y, .01);
    }

    /// <summary>From the machines the player goes to the fields.</summary>
    private static ScrollView LeaveListAtItsEndAndComeBack(GameDriver game)
    {
        game.Click(nameof(ActivateProductionWindowButton));
        game.Pass(1);
        var list = game.Get<EquipmentWindow>().Panels[0].Object.GetAbove<ScrollView>()!;
        list.NormalisedPosition = default;
        game.Pass(.1);
        // The button lies inside the window of the machines, so Escape leads from the fields back
        // to it. That link is what makes this a return and not a new visit.
        game.Click($"{nameof(EquipmentWindow)}/{nameof(ActivateFieldsWindowButton)}");
        game.Until(() => game.Window is BerryGenerationPanelView);
        game.Pass(1);
        game.Host.Press(Key.Escape);
        game.Until(() => game.Window is EquipmentWindow);
        // Returned as soon as the window is back, without a further pause; a caller who wants to
        // see that the list also stays there has to let time pass.
        return list;
    }

    private static void AssertShownWhole(GameDriver game, Action open, Func<Component> caller)
    {
        open();
        game.Pass(1);
        var part = caller();
        var list = part.Object.GetAbove<ScrollView>()!;
        list.NormalisedPosition = default;
        game.Pass(.1);
        // If the part could still be seen with the list at its end, the check after reopening
        // would prove nothing, so such a list fails here.
        Assert.False(IsWhole(part.Rect, list), $"The list of {part} is too short to hide it");
        game.CloseWindows();
        open();
        game.Pass(1);
        Assert.True(IsWhole(part.Rect, list), $"{part} is not seen as a whole");
    }

    /// <summary>
    /// Only heights count, without tolerance: both corners are brought into the viewport's space
    /// and must lie within its lower and upper edge, which may be touched.
    /// </summary>
    private static bool IsWhole(UiRect part, ScrollView list) =>
        HeightOf(part.Low, part, list) >= list.Viewport!.Low.Y && HeightOf(part.High, part, list) <= list.Viewport.High.Y;

    /// <summary>
    /// Goes through world space, since part and viewport have different parents and scales, and
    /// their local coordinates cannot be compared directly.
    /// </summary>
    private static float HeightOf(Vector2 corner, UiRect part, ScrollView list) => list.Viewport!.ToLocal(part.ToWorld(new Vector3(corner, 0))).Y;
}
