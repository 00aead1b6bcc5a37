/*
 * Checks when HoldLimit ends a purchase that goes on while a button is held: an empty reason means
 * that the next level may be bought.
 */
namespace Velmora.Game.Tests;

public sealed class HoldLimitTests
{
    /// <summary>Prices begin at 1 and grow as those of machines, vehicles, training and hiring do.</summary>
    [Theory]
    [InlineData(1.07, 10, 4, .5)]
    [InlineData(1.07, 30, 10, .5)]
    [InlineData(1.07, 400, 40, .5)]
    [InlineData(1.55, 700, 10, .25)]
    [InlineData(1.6, 47, 4, .2)]
    [InlineData(1.85, 200, 5, .15)]
    [InlineData(6, 10, 1, .25)]
    [InlineData(6, 4000, 3, .1)]
    [InlineData(1.67, 31800, 15, .12)]
    public void Ten_cheap_levels_come_at_once_and_what_has_become_dear_waits_for_a_new_press(double growth, double money, int steps, double mostSpent)
    {
        var limit = new HoldLimit(money, 1);
        // The first level, at price 1, is paid before the loop. With growth 1.07 and money 10,
        // four levels cost about 4.44; a fifth at 1.31 would leave 4.25, less than half.
        var (left, price, bought) = (money - 1, growth, 1);
        for (; limit.ReasonToStop(price, left).IsEmpty; bought++) (left, price) = (left - price, price * growth);
        Assert.Equal(steps, bought);
        Assert.InRange(left / money, 1 - mostSpent, 1);
    }

    [Theory]
    [InlineData(16, 3000, 0, "goal.hold.UI")]
    [InlineData(16, 3000, 2, "more.hold.UI")]
    [InlineData(16, 3e4, 0, "")]
    public void Behind_a_milestone_only_what_costs_next_to_nothing_goes_on(double price, double money, int stepsPast, string reason) =>
        Assert.Equal(reason, new HoldLimit(money, 5) { StepsPastMilestone = stepsPast }.ReasonToStop(price, money).Key);

    [Theory]
    [InlineData(15, 3, true)]
    [InlineData(15, 4, false)]
    [InlineData(15, 0, false)]
    [InlineData(30, 3, false)]
    public void A_milestone_that_is_near_may_cost_another_quarter(double price, int steps, bool goesOn) =>
        Assert.Equal(goesOn, new HoldLimit(280, 5).ReasonToStop(price, 138, steps).IsEmpty);
}
