/*
 * Runs the effects that show rewards and earnings: cards that come one by one, money that flies to
 * a counter, and texts that rise from a building. Most tests build the main canvas, fetch the
 * views from ViewHolder, start an effect and let the host run frames by hand, so nothing moves
 * between two calls. Whether money has arrived is read from the swelling of its counter, which
 * LargestScale measures. That method itself lets 60 frames pass, so the order of its calls
 * matters.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class EffectTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Several_rewards_come_one_after_the_other_and_those_without_amount_not_at_all()
    {
        _host.Add(MainCanvas.Build(Theme.Factory));
        var rewards = ViewHolder.GetView<RewardEffectContainer>()!;
        var story = new List<string>();
        // The reward of 0 is left out, so three entries give two cards: the first action runs once
        // for each card, the second once after the last.
        rewards.EnableMultipleEffects(() => story.Add("card"), () => story.Add("end"), (0, "soft"), (5, "hard"), (2, "managercoins"));
        Assert.True(rewards.Showing);
        _host.Pass(1);
        Assert.Equal(["card"], story);
        // Stepping frame by frame catches even a single frame in which Showing drops out. The same
        // assertion ends the loop if the second card never comes.
        while (story.Count < 2)
        {
            _host.Step();
            Assert.True(rewards.Showing); // between two cards nothing else may begin
        }
        _host.Pass(1);
        Assert.Equal(1, rewards.Object.GetBelow<RewardEffect>()?.Get<CanvasGroup>()!.Alpha);
        _host.Pass(1.2);
        Assert.Equal(["card", "card", "end"], story);
        Assert.False(rewards.Showing);
    }

    [Fact]
    public void The_rays_behind_a_reward_leave_the_screen_in_every_frame_on_a_slow_machine_too()
    {
        _host.Add(MainCanvas.Build(Theme.Factory));
        var rewards = ViewHolder.GetView<RewardEffectContainer>()!;
        rewards.EnableRewardEffect(5, TaskRewardType.Hard);
        var card = rewards.Object.GetBelow<RewardEffect>()!;
        var rays = card.Object.Find("light/rays")!.Rect;
        int frames = 0;
        for (; rewards.Showing; frames++)
        {
            _host.Step(1, .04);
            // The card can be switched off during the step, and then its rays have no size worth
            // measuring; that frame is not counted either.
            if (!card.Object.ActiveSelf) break;
            // The distance from the middle of the rays to their side, in screen pixels and so with
            // all scaling included. It has to cover half the screen's diagonal: at 1080 by 1920
            // that is about 1101 pixels, less one for rounding.
            float reach = System.Numerics.Vector2.Distance(rays.ToScreen(System.Numerics.Vector2.Zero),
                rays.ToScreen(new(rays.Size.X / 2, 0)));
            Assert.True(reach >= Screen.Size.Length() / 2 - 1, $"They end after {reach} pixels in frame {frames}.");
        }
        // Guards against a loop that ends at once and checks nothing: 21 frames of .04 seconds are
        // at least .84 seconds of rays.
        Assert.True(frames > 20);
    }

    [Fact]
    public void A_touch_on_the_dark_ends_a_card_and_only_once()
    {
        _host.Add(MainCanvas.Build(Theme.Factory));
        var rewards = ViewHolder.GetView<RewardEffectContainer>()!;
        rewards.EnableRewardEffect(5, TaskRewardType.Hard);
        var card = rewards.Object.GetBelow<RewardEffect>()!;
        int ended = 0;
        card.Completed.Add(() => ended++);
        _host.Pass(.3);
        _host.Click(new System.Numerics.Vector2(100, 300));
        // The second click comes without a pause, while the card may still be on its way out, and
        // must not complete it again.
        _host.Click(new System.Numerics.Vector2(100, 300));
        _host.Pass(1);
        Assert.Equal((1, false, false), (ended, card.Object.ActiveSelf, rewards.Showing));
    }

    [Fact]
    public void A_double_click_takes_one_card_away_and_the_next_click_another()
    {
        _host.Add(MainCanvas.Build(Theme.Factory));
        int cards = 0;
        ViewHolder.GetView<RewardEffectContainer>()!.EnableMultipleEffects(() => cards++, null, (5, "hard"), (2, "managercoins"), (3, "medals"));
        _host.Pass(.3);
        // The first card has already counted as 1. The first click brings the second card, the
        // next one .3 seconds later is ignored as part of a double click, and the third brings the
        // last card.
        foreach (int shown in new[] { 2, 2, 3 })
        {
            _host.Click(new System.Numerics.Vector2(100, 300));
            _host.Pass(.3);
            Assert.Equal(shown, cards);
        }
    }

    [Theory]
    [InlineData("soft", GameLocation.Factory, true)]
    [InlineData("softSpace", GameLocation.Factory, true)]
    [InlineData("soft", GameLocation.Park, false)]
    [InlineData("parksoft", GameLocation.Factory, false)]
    [InlineData("medals", GameLocation.Factory, false)]
    [InlineData("managercoinsWater", GameLocation.Factory, false)]
    public void Money_flies_to_its_counter_or_to_the_menu_that_hides_it_and_lets_that_swell(string type, GameLocation location, bool isInBar)
    {
        _host.Add(MainCanvas.Build(Theme.Factory));
        var panel = ViewHolder.GetView<CurrencyPanelView>()!;
        panel.SetLocation(location);
        _host.Step();
        var counter = isInBar ? panel.Object.GetBelow<Pill>()!.Icon.Rect : panel.Object.GetBelow<CurrenciesDropdown>()!.Button;
        ViewHolder.GetView<FlyingMoneyEffectHolder>()!.EnableRewardEffect(type);
        // LargestScale runs through arrival and swelling, so the line after it can check that the
        // counter has shrunk back to its normal size.
        Assert.InRange(LargestScale(counter), 1.1, 1.18);
        Assert.Equal(1, counter.LocalScale.X, .001);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_counter_in_front_receives_rewards_for_as_long_as_it_can_be_seen(bool isShown)
    {
        _host.Add(MainCanvas.Build(Theme.Factory));
        var (rewards, front) = (ViewHolder.GetView<FlyingMoneyEffectHolder>()!, ViewHolder.GetView<ActivateShopWindowButton>()!);
        rewards.AddInFront("hard", front.Rect);
        front.Object.SetActive(isShown);
        rewards.EnableRewardEffect("hard");
        // For a hidden counter the scale must not rise above 1, as the money has to go elsewhere.
        Assert.Equal(isShown, LargestScale(front.Rect) > 1);
    }

    [Fact]
    public void Rewards_wait_for_a_counter_that_a_window_hides()
    {
        _host.Add(MainCanvas.Build(Theme.Factory));
        var counter = ViewHolder.GetView<ActivateShopWindowButton>()!;
        counter.Object.Parent!.SetActive(false);
        ViewHolder.GetView<FlyingMoneyEffectHolder>()!.EnableRewardEffect("hard", 3, counter.Rect);
        // The flight has 60 frames in which it could arrive and must not use them. It is not lost
        // either: the same request swells the counter once its parent is active again.
        Assert.Equal(1, LargestScale(counter.Rect));
        counter.Object.Parent!.SetActive(true);
        Assert.True(LargestScale(counter.Rect) > 1);
    }

    [Fact]
    public void Money_that_has_waited_for_the_hidden_balances_flies_to_its_own_and_not_to_the_menu()
    {
        _host.Add(MainCanvas.Build(Theme.Factory));
        var panel = ViewHolder.GetView<CurrencyPanelView>()!;
        panel.SetLocation(GameLocation.Factory);
        panel.Object.SetActive(false);
        ViewHolder.GetView<FlyingMoneyEffectHolder>()!.EnableRewardEffect("soft");
        // This frame runs while the panel is hidden, so the target is sought when no balance can
        // be seen. The choice must not settle on the menu then.
        _host.Step();
        panel.Object.SetActive(true);
        Assert.True(LargestScale(panel.Object.GetBelow<Pill>()!.Icon.Rect) > 1);
    }

    [Fact]
    public void Money_under_way_waits_unseen_while_a_show_hides_the_HUD_and_then_arrives()
    {
        _host.Add(MainCanvas.Build(Theme.Factory));
        var counter = ViewHolder.GetView<CurrencyPanelView>()!.Object.GetAllBelow<Pill>().ElementAt(1).Icon.Rect;
        var flights = ViewHolder.GetView<FlyingMoneyEffectHolder>()!;
        flights.EnableRewardEffect("hard");
        _host.Pass(.2);
        Assert.True(IsAnySeen());
        ViewHolder.GetView<PanelHolder>()!.SetActiveTrulyAllHUDButtons(false);
        _host.Step();
        Assert.False(IsAnySeen());
        // These 60 frames would be enough for the money to arrive, so a scale of 1 shows that its
        // flight stands still and is not merely invisible.
        Assert.Equal(1, LargestScale(counter));
        ViewHolder.GetView<PanelHolder>()!.SetActiveTrulyAllHUDButtons(true);
        _host.Step();
        Assert.True(IsAnySeen());
        Assert.True(LargestScale(counter) > 1);

        bool IsAnySeen() => flights.Object.GetBelow<Image>() is not null;
    }

    /// <summary>Within the next two seconds.</summary>
    private float LargestScale(UiRect counter)
    {
        float largest = 0;
        for (int frame = 0; frame < 60; frame++)
        {
            // Keeps the maximum because the swelling is short and over before the last frame. The
            // scale is read after the step, so the state before the call does not count.
            _host.Step();
            largest = Math.Max(largest, counter.LocalScale.X);
        }
        return largest;
    }

    [Fact]
    public void A_flight_tells_once_that_it_is_over_and_one_of_nothing_at_once()
    {
        _host.Add(MainCanvas.Build(Theme.Factory));
        var flights = ViewHolder.GetView<FlyingMoneyEffectHolder>()!;
        var ended = new List<int>();
        foreach (int count in (int[])[3, 0, 5])
            flights.EnableRewardEffect("hard", count, ViewHolder.GetView<ActivateShopWindowButton>()!.Rect, () => ended.Add(count));
        // No frame has run yet, so the flight of 0 must have called back from within
        // EnableRewardEffect itself.
        Assert.Equal([0], ended);
        _host.Pass(2);
        Assert.Equal([0, 3, 5], ended);
        // Three calls leave only two children: the flight of nothing adds no object.
        Assert.Equal(2, flights.Object.Children.Count);
    }

    [Fact]
    public void Earnings_rise_for_a_moment_and_their_texts_are_used_again()
    {
        var building = new SceneObject("building");
        var earnings = building.Add(new TextMoneyEffectContainer());
        _host.Add(building);
        earnings.EnableMoneyEffect(12);
        _host.Pass(1);
        earnings.EnableMoneyEffectRound(1500);
        // The first text is still there after one second and gone after two, so the two overlap
        // here.
        Assert.Equal(["+12", "+1.5k"], Shown());
        _host.Pass(1);
        Assert.Equal(["+1.5k"], Shown());
        _host.Pass(1);
        earnings.EnableMoneyEffect(7);
        // The third text appears in an object that an earlier one has left inactive; without this
        // reuse there would be three children.
        Assert.Equal((1, 2), (Shown().Length, building.Children.Count));

        // Finished texts stay as inactive children, so only active ones count as shown.
        string[] Shown() => [.. building.Children.Where(text => text.ActiveSelf).Select(text => text.GetBelow<TextLabel>()!.Text)];
    }
}
