/*
 * Checks picking by weight, plain picking and shuffling, first with fixed draws and then with many
 * random ones.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class LinqExtensionsTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// The draw is scaled by the sum of the weights: .25 of 4 is 1, which still belongs to A, and
    /// slightly more goes to B. A sum of zero or less gives the first element.
    /// </summary>
    [Theory]
    [InlineData("1 2 1", 0, "A")]
    [InlineData("1 2 1", .25f, "A")]
    [InlineData("1 2 1", .2500001f, "B")]
    [InlineData("1 2 1", .75f, "B")]
    [InlineData("1 2 1", 1, "C")]
    [InlineData("0 0 5", 0, "A")]
    [InlineData("0 0 5", .001f, "C")]
    [InlineData("0 0 0", .7f, "A")]
    [InlineData("1 1 -3", .9f, "A")]
    public void The_larger_its_weight_the_likelier_an_element(string weights, float draw, string taken)
    {
        float[] probabilities = [.. weights.Split(' ').Select(float.Parse)];
        // Two picks follow, so the draw is given twice.
        TestHost.Draw(draw, draw);
        Assert.Equal(taken, new[] { "A", "B", "C" }.RandomElement(probabilities));
        Assert.Equal(taken[0] - 'A', probabilities.RandomIndexFromProbabilities());
    }

    [Fact]
    public void A_single_element_needs_no_chance_and_none_cannot_be_taken()
    {
        Assert.Equal(7, new[] { 7 }.RandomElement([]));
        Assert.Null(Array.Empty<string>().RandomElementNullable());
        Assert.Throws<IndexOutOfRangeException>(() => Array.Empty<int>().RandomElement());
        Assert.Throws<ArgumentException>(() => new[] { 1, 2 }.RandomElement([1, 1, 1]));
    }

    [Fact]
    public void Every_element_has_its_chance_and_every_order_too()
    {
        // The chance that 200 draws miss one of three elements is negligible.
        Assert.Equal([0, 1, 2], Enumerable.Range(0, 200).Select(_ => Enumerable.Range(0, 3).RandomElement()).Distinct().Order());

        int[] hand = [1, 2, 3];
        // Where hides the array, so Shuffle works on a copy and hand stays as it was; called on
        // the array itself, it shuffles in place and returns it.
        Assert.Equal(6, Enumerable.Range(0, 200).Select(_ => string.Concat(hand.Where(_ => true).Shuffle())).Distinct().Count());
        Assert.Equal([1, 2, 3], hand);
        Assert.Same(hand, hand.Shuffle());
        Assert.Equal([1, 2, 3], hand.Order());
    }
}
