using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class EffectTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void Several_rewards_come_one_after_the_other_and_those_without_amount_not_at_all()
    {
        host.Add(MainCanvas.Build(Theme.Factory));
        var rewards = ViewHolder.GetView<RewardEffectContainer>()!;
        var story = new List<string>();
        rewards.EnableMultipleEffects(() => story.Add("card"), () => story.Add("end"), (0, "soft"), (5, "hard"), (2, "managercoins"));
        Assert.True(rewards.Showing);
        host.Pass(1);
        Assert.Equal(["card"], story);
        host.Pass(5);
        Assert.Equal(["card", "card", "end"], story);
        Assert.False(rewards.Showing);
    }

    [Fact]
    public void A_touch_on_the_dark_ends_a_card_early_and_only_once()
    {
        host.Add(MainCanvas.Build(Theme.Factory));
        var rewards = ViewHolder.GetView<RewardEffectContainer>()!;
        rewards.EnableRewardEffect(5, TaskRewardType.Hard);
        var card = rewards.Object.GetBelow<RewardEffect>()!;
        int ended = 0;
        card.Completed.Add(() => ended++);
        host.Pass(.3);
        host.Click(new System.Numerics.Vector2(100, 300));
        host.Click(new System.Numerics.Vector2(100, 300));
        host.Pass(1);
        Assert.Equal((1, false, false), (ended, card.Object.ActiveSelf, rewards.Showing));
    }

    [Fact]
    public void Earnings_rise_for_a_moment_and_their_texts_are_used_again()
    {
        var building = new SceneObject("building");
        var earnings = building.Add(new TextMoneyEffectContainer());
        host.Add(building);
        earnings.EnableMoneyEffect(12);
        host.Pass(1);
        earnings.EnableMoneyEffectRound(1500);
        Assert.Equal(["+12", "+1.5k"], Shown());
        host.Pass(1);
        Assert.Equal(["+1.5k"], Shown());
        host.Pass(1);
        earnings.EnableMoneyEffect(7);
        Assert.Equal((1, 2), (Shown().Length, building.Children.Count));

        earnings.SetEnabledStatus(false);
        earnings.EnableMoneyEffect(8);
        Assert.Empty(Shown());

        string[] Shown() => [.. building.Children.Where(text => text.ActiveSelf).Select(text => text.GetBelow<TextLabel>()!.Text)];
    }
}
