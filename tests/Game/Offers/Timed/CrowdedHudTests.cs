/*
 * Measures where the buttons of the HUD really lie on the screen at several sizes and in several
 * places of the game. ShowEverything forces the buttons and boosters on, BoxOf turns each part
 * into a rectangle in screen pixels, and Overlap compares two of them. Positions are only valid
 * after the game has run for a moment, so each change of size, place or visibility is followed by
 * Pass before anything is measured. The checks on overlaps collect the names of the offending
 * parts, so a failure says which buttons collide.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>The HUD with everything running at once.</summary>
public sealed class CrowdedHudTests
{
    [Theory]
    [InlineData(540, 960)]
    [InlineData(420, 1000)]
    [InlineData(1600, 900)]
    [InlineData(1280, 1024)]
    public void No_button_lies_on_another_on_the_tasks_or_on_the_middle_of_the_factory(int width, int height)
    {
        using var game = new GameDriver(new GameSetup { Tier = 5 });
        Screen.SetPixels(width, height);
        game.Pass(.2);
        var buttons = ShowEverything(game);

        SceneObject[] parts =
        [
            .. buttons,
            .. game.Get<SideOffersPanel>().Object.GetAllBelow<Booster>().Select(static booster => booster.Object),
            .. game.Get<TasksWindowView>().Views.Select(static task => task.Object).Where(static shown => shown.ActiveInScene),
        ];
        // With too few parts the checks below would pass without proving anything.
        Assert.True(parts.Length > 20);
        // Each part is compared only with those after it, so a pair is tested once and no part is
        // tested against itself.
        Assert.Empty(parts.SelectMany((one, place) => parts[(place + 1)..]
            .Where(other => Overlap(BoxOf(one), BoxOf(other))).Select(other => $"{NameOf(one)} on {NameOf(other)}")));

        var window = new Vector2(Screen.Width, Screen.Height);
        // The middle runs from 38% to 65% of both sides. At 540 x 960 that is x from 205.2 to 351
        // and y from 364.8 to 624.
        var middle = (window * .38f, window * .65f);
        Assert.Empty(parts.Where(part => Overlap(BoxOf(part), middle)).Select(NameOf));
    }

    /// <summary>The mouse keeps newcomers from the places around it.</summary>
    [Theory]
    [InlineData(HudPlace.Right, 5)]
    [InlineData(HudPlace.EventOffers, 3)]
    public void However_many_there_are_no_button_leaves_the_screen_or_lies_on_another(HudPlace line, int count)
    {
        using var game = new GameDriver(new GameSetup { Tier = 3, City = line == HudPlace.Right ? CityEventType.None : CityEventType.Space });
        Screen.SetPixels(540, 960);
        game.Pass(3);
        var hud = game.Get<ActivateButtonsHolder>();
        List<SceneObject> newcomers = [];
        for (int i = 0; i < count; i++)
        {
            var button = hud.AddButton<ActivateVipOffer>(line, "offer/vip");
            newcomers.Add(button.Object);
            button.SetVisible(true);
            game.Pass(.1);
            // The mouse rests on the newest button, so the next one has to find its place with the
            // pointer in the way.
            game.Host.Move(MiddleOf(button.Object));
        }

        // A button's left edge may lie at 440 at most on this 540 pixel wide screen, which leaves
        // it 100 pixels up to the right edge.
        Assert.All(newcomers, static button => Assert.InRange(BoxOf(button).Low.X, 0, Screen.Width - 100));
        var all = hud.Object.Parent!.GetAllBelow<Button>().Select(static button => button.Object).ToArray();
        Assert.Empty(newcomers.SelectMany(button => all.Where(other => other != button && Overlap(BoxOf(button), BoxOf(other)))).Select(NameOf));
    }

    [Fact]
    public void Every_bubble_lies_before_all_other_buttons_and_moves_none()
    {
        using var game = new GameDriver(new GameSetup { Tier = 5 });
        Screen.SetPixels(1600, 900);
        game.Pass(3);
        SceneObject[] parts = [.. ShowEverything(game), .. game.Get<SideOffersPanel>().Object.GetAllBelow<Booster>().Select(static it => it.Object)];
        // A part without a bubble gives null and is dropped here, while an empty array means a
        // bubble that nothing covers. The count below thus tells how many bubbles were really
        // examined.
        var covers = parts.Select(CoversOf).OfType<string[]>().ToArray();
        Assert.True(covers.Length > 10, $"{covers.Length} of {parts.Length}");
        Assert.True(!covers.Any(static one => one.Length > 0), string.Join("\n", covers.SelectMany(static one => one)));

        // Hovers over a part and returns what lies on top of its bubble, or null if none appears.
        // It also fails if the part moves while its bubble is shown.
        string[]? CoversOf(SceneObject part)
        {
            var place = MiddleOf(part);
            game.Host.Move(place);
            game.Pass(1);
            Assert.Equal(place, MiddleOf(part));
            if (Scenes.All<Sign>().FirstOrDefault(static sign => sign.Object.Parent!.Name == "bubble")?.Object is not { } bubble) return null;
            // The bubble has to take hits itself, or it would be missing from the hit list and
            // whatever lies behind it would look like a cover.
            bubble.Get<Image>()!.TakesHits = true;
            var (low, high) = BoxOf(bubble);
            // Probes nine points on the diagonal, from 10% to 90%, and takes the first object hit
            // at each. For a bubble from (0, 0) to (200, 100) the third point is (60, 30). Covers
            // off the diagonal go unnoticed.
            return [.. Enumerable.Range(1, 9).Select(tenths => Pointer.HitAll(Vector2.Lerp(low, high, tenths / 10f))[0])
                .Where(top => top != bubble).Select(top => $"{Sight.PathOf(top)} covers what {Sight.PathOf(part)} says").Distinct()];
        }
    }

    [Fact]
    public void Savings_stand_in_the_same_place_in_the_factory_and_in_the_park()
    {
        using var game = new GameDriver(new GameSetup { Tier = 1 });
        var (hud, savings, boosters) = (game.Get<ActivateButtonsHolder>(), Button<ActivatePigBankPanelButton>(game), game.Get<SideOffersPanel>());
        boosters.SetOfferEnabled(SideOfferType.SpeedUp, true);
        hud.SetLocation(GameLocation.Factory);
        game.Pass(3);
        // The place is measured in the factory first and must be matched exactly in the park, not
        // just roughly.
        var place = MiddleOf(savings.Object);

        hud.SetLocation(GameLocation.Park);
        game.Pass(.1);
        Assert.Equal(place, MiddleOf(savings.Object));
    }

    [Fact]
    public void Offers_stand_at_the_edge_until_an_event_has_its_button_there()
    {
        using var game = new GameDriver(new GameSetup { Tier = 1 });
        game.Pass(3);
        var (offer, pass) = (Button<ActivateVipOffer>(game), Button<ActivateBattlePassPanelButton>(game));
        game.Pass(.2);
        var place = MiddleOf(offer.Object);
        // The right edge of the offer may be at most 30 pixels away from the edge of the screen.
        Assert.InRange(BoxOf(offer.Object).High.X, Screen.Width - 30, Screen.Width);

        pass.SetVisible(true);
        game.Pass(.2);
        // The event's button takes over the exact place the offer had, and the offer moves to its
        // left without touching it.
        Assert.Equal(place, MiddleOf(pass.Object));
        Assert.True(BoxOf(offer.Object).High.X < BoxOf(pass.Object).Low.X);
    }

    /// <returns>The buttons of the HUD; the boosters are not among them.</returns>
    private static SceneObject[] ShowEverything(GameDriver game)
    {
        var boosters = game.Get<SideOffersPanel>();
        foreach (var type in Enum.GetValues<SideOfferType>()) boosters.SetOfferEnabled(type, type != SideOfferType.ReinforcementCampaign2);
        // The last three buttons are fetched one by one, apart from those below the holder. The
        // coupon popup's button and pointer buttons are left out.
        ActivatePanelSimpleButton[] buttons =
        [
            .. game.Get<ActivateButtonsHolder>().Object.GetAllBelow<ActivatePanelSimpleButton>(inactiveToo: true)
                .Where(static button => button is not (ActivateCouponOfferPopup or PointerButton)),
            game.Get<ActivateWorkshopButton>(), game.Get<ActivatePlayerOfficeInventory>(), game.Get<GoToParkButton>(),
        ];
        foreach (var button in buttons) button.SetVisible(true);
        game.Pass(.1);
        // Some buttons stay hidden although they were switched on, for instance below an inactive
        // parent, and have no place worth measuring.
        return [.. buttons.Select(static button => button.Object).Where(static shown => shown.ActiveInScene)];
    }

    /// <summary>
    /// Finds the button even while it is hidden. Single throws if there is none or more than one.
    /// </summary>
    private static T Button<T>(GameDriver game) where T : ActivateButtonBase =>
        game.Get<ActivateButtonsHolder>().Object.GetAllBelow<T>(inactiveToo: true).Single();

    private static Vector2 PlaceOf(SideOffersPanel boosters, SideOfferType type) => MiddleOf(boosters.GetEntry(type).Object);

    private static Vector2 MiddleOf(SceneObject part) => (BoxOf(part).Low + BoxOf(part).High) / 2;

    private static string NameOf(SceneObject part) => part.Get<ActivateButtonBase>()?.GetType().Name ?? part.Name;

    /// <summary>
    /// The comparisons are strict, so boxes that only touch do not overlap: one ending at x = 100
    /// and one starting there are apart.
    /// </summary>
    private static bool Overlap((Vector2 Low, Vector2 High) a, (Vector2 Low, Vector2 High) b) =>
        a.Low.X < b.High.X && b.Low.X < a.High.X && a.Low.Y < b.High.Y && b.Low.Y < a.High.Y;

    /// <summary>
    /// The corners are sorted after the conversion, because an axis may be turned round on the way
    /// to the screen. Corners (10, 90) and (60, 40) give Low (10, 40) and High (60, 90), the order
    /// Overlap relies on.
    /// </summary>
    private static (Vector2 Low, Vector2 High) BoxOf(SceneObject part)
    {
        var (first, second) = (part.Rect.ToScreen(part.Rect.Low), part.Rect.ToScreen(part.Rect.High));
        return (Vector2.Min(first, second), Vector2.Max(first, second));
    }
}
