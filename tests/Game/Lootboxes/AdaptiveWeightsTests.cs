using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class AdaptiveWeightsTests
{
    private static readonly Candidate[] Pool = [new("a", 10), new("b", 10), new("c", 4)];

    [Fact]
    public void What_came_gets_rarer_and_what_was_missed_likelier_also_after_a_save()
    {
        var weights = new AdaptiveWeights(null);
        weights.Adjust(Pool, "a", step: 2);
        weights.CountBox(Pool, new HashSet<string> { "a" });
        weights = new AdaptiveWeights(weights.GetSnapshot());
        weights.Adjust(Pool, "a", step: 2);
        Assert.Equal([6f, 14f, 8f], WeightsOf(weights));

        weights.Adjust(Pool, "b", step: 2);
        Assert.Equal([12f, 8f, 10f], WeightsOf(weights));
    }

    [Fact]
    public void A_sure_draw_brings_something_when_all_weights_have_sunk_to_nothing()
    {
        using var host = new TestHost();
        Candidate[] lone = [new("a", 1)];
        var weights = new AdaptiveWeights(null);
        weights.Adjust(lone, "a", step: 1);

        Assert.Null(weights.Draw(lone));
        Assert.Equal("a", weights.DrawSurely(lone));
        Assert.Null(weights.DrawSurely([]));
    }

    [Fact]
    public void No_weight_stays_infinite()
    {
        var weights = new AdaptiveWeights(null);
        weights.Adjust([new("a", float.MaxValue)], null, step: float.MaxValue);
        Assert.Equal([100_000f], WeightsOf(weights));
    }

    private static float[] WeightsOf(AdaptiveWeights weights) => [.. weights.GetSnapshot().Snapshots!.Select(static item => item.Weight)];
}
