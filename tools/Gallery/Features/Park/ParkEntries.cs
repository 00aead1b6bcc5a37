/*
 * Shows the park itself, its trade posts, the fountain shop, the welcome dialog and the
 * accumulator. Posts is the shared sample: ShowPark uses its ids and order to dress the buildings,
 * and Cards turns its rows into full trade post cards for the two trade post windows. The
 * remaining entries use fixed numbers of their own.
 */
using System.Numerics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The park and its windows.</summary>
internal static class ParkEntries
{
    /// <summary>
    /// The order counts. ShowTradePost takes the posts by position, with BasePrint for "upgrade",
    /// Print2 for "waiting" and Print4, at level 20, for "top". ShowPark works out levels, rewards
    /// and timers from the same positions.
    /// </summary>
    private static readonly (string Id, int Level, int Experience, bool IsUnlocked)[] Posts =
    [
        ("BasePrint", 4, 82, true), ("Print2", 2, 9, true), ("Print4", 20, 0, true),
        ("Print3", 0, 0, true), ("Print5", 0, 0, false), ("Print6", 0, 0, false),
    ];

    /// <summary>The place: in full swing, before anything is built, at its finest, all of it, and at New Year.</summary>
    [Entry("park", "busy", "new", "finest", "wide", "new year")]
    private static void ShowPark(Stage stage)
    {
        string state = stage.View.State;
        var park = ParkLocationView.Build();
        park.SetParent(stage.Root);
        park.Get<LocationNewYearMeshChanger>()!.SetNewYear(state is "new year");
        stage.Look(ParkPlan.Origin + new Vector3(8, 0, 12.5f), state is "wide" or "new year" ? 320 : 90, MainCameraView.Angles.X);
        if (ParkLocationView.TryGetFountainView(out var fountain)) fountain.SetLvlInstant(state == "finest" ? ParkDecorations.Count - 1 : 0);
        foreach (var (number, post) in Posts.Index())
        {
            // A post that has no building in the park is passed over, but its number is used up,
            // so the others keep their values.
            if (!ParkLocationView.TryGetParkBuildingView(post.Id, out var view)) continue;

            // When neither "new" nor "finest" is shown, the levels fall by three from post to
            // post: 16, 13, 10, 7, 4, 1. The level has to be set before IsBuilt is read below.
            view.SetLevel(state switch { "new" => 0, "finest" => 20, _ => 16 - number * 3 });
            view.SetManagerActive(view.IsBuilt && number % 2 == 0);
            // A post that isn't built shows a build icon only if it's the first. Of the built
            // ones, posts 1 and 2 show rewards of 240 and 180, and the others a timer: 250 for
            // post 0 and 1510 for post 3.
            if (!view.IsBuilt) view.Canvas.SetBuildIconActive(number == 0);
            else if (number is 1 or 2) view.Canvas.SetReward(60 * (5 - number));
            else view.Canvas.SetTimer(250 + number * 420);
        }
    }

    [Entry("tradeposts", "all", "sought")]
    private static void ShowTradePosts(Stage stage)
    {
        var window = stage.Open<ParkTradePostsWindow>();
        foreach (var card in Cards()) window.UpdateView(card);
        if (stage.View.State == "sought") window.SmoothFocusOn("Print5");
    }

    [Entry("tradepost", "upgrade", "waiting", "top")]
    private static void ShowTradePost(Stage stage) =>
        stage.Open<ParkBuildingPanelView>().Show(Cards().ElementAt(stage.View.State switch { "waiting" => 1, "top" => 2, _ => 0 }));

    [Entry("fountain")]
    private static void ShowFountain(Stage stage)
    {
        var window = stage.Open<ParkDecorationWindow>();
        // Number 0 isn't sold. The price grows with the square of the number: 2,500, then 10,000,
        // then 22,500, so the 12,000 set below is enough for number 2 but not for number 3.
        for (int number = 1; number < ParkDecorations.Count; number++)
            window.Sell(ParkDecorations.IdOf(number), 2_500 * number * number, static () => { });
        ParkSoftMoneyButton.OnParkSoftCurrencyChanged(12_000);
        window.Show([0, 1, 3], active: 1);
    }

    [Entry("park-welcome", "offer", "closed")]
    private static void ShowWelcome(Stage stage)
    {
        var window = stage.Open<ParkWelcomeDialogView>();
        window.SetParkSpecificOfflineManagerOfferActive(true);
        window.SetManagerBought(false, false, 0);
        window.SetVipClubBought(false, isEventCityOrPark: true, default);
        // "closed" passes a time longer than the 14400 beside it, the other state a shorter one.
        window.SetTime(stage.View.State == "closed" ? 18000 : 9300, 14400);
        window.SetX3Price(20, true);
        window.SetReceivedCurrency(1840);
    }

    [Entry("accumulator")]
    private static void ShowAccumulator(Stage stage)
    {
        stage.ShowHud();
        ViewHolder.GetView<BottomPanelHolder>()!.SetLocation(GameLocation.Park);
        var view = ViewHolder.GetView<ParkAccumulatorView>()!;
        view.Object.SetActive(true);
        // The costs run from 300 to 1500. The whole number division gives the rewards 1, 1, 2, 2,
        // 3.
        view.SetStages([.. Enumerable.Range(1, 5)
            .Select(static number => new ParkAccumulatorStageData { Cost = 300 * number, Reward = (number + 1) / 2 })]);
        view.UpdateData(640, stage: 2, secondsLeft: 32700);
    }

    /// <summary>
    /// Runs lazily and asks for a new roster for each card. The 82 experience of BasePrint is above
    /// the cost of its level 4 (52) and of level 5 (65), while the 9 of Print2 is below 26 and 39.
    /// </summary>
    private static IEnumerable<TradePostCard> Cards() => Posts.Select(static post =>
    {
        var data = new ParkTradePostData
        {
            PostID = post.Id,
            LevelData = [.. Enumerable.Range(1, 20).Select(level =>
                new ParkTradePostLevelData
                {
                    Level = level, IncomePerHour = 85 * level, CycleTime = post.Id == "Print2" ? 150 : 30,
                    Effect = 1 + .05f * level, ExperienceCost = 13 * level,
                })],
        };
        // Null if no manager is found or it isn't a park manager. The calls below are then skipped
        // and the post is built without one.
        var manager = SampleManagers.Roster().Find(post.Id + ".Manager") as IParkManager;
        manager?.CollectCards(100);
        // At most six upgrades are forced, so Print4 at level 20 gets six and BasePrint gets four.
        for (int level = 0; level < Math.Min(post.Level, 6); level++) manager?.Upgrade(force: true);
        var built = new ParkTradePost(data, manager, new ParkTradePostSnapshot { IsUnlocked = post.IsUnlocked, Level = post.Level });
        var condition = post.Id == "Print6" ? new WorkshopBlueprintSnapshot { ConditionPrestige = 6 }.Condition : "order.print.park";
        return new TradePostCard(built, built.OwnIncomePerHour, post.Experience, condition);
    });
}
