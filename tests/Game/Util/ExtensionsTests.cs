using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class ExtensionsTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData("x12y3", 123)]
    [InlineData("abc", 0)]
    [InlineData("99999999999", 0)]
    [InlineData("٣", 0)]
    public void The_digits_of_a_text_are_one_number(string text, int number) => Assert.Equal(number, text.ExtractInt());

    [Fact]
    public void Words_are_made_bold_without_their_comma()
    {
        Assert.Equal("Get 10 <b>coins</b>, now", "Get 10  coins, now".BoldWord("coins"));
        Assert.Equal("Wait <b>10 long hours</b>, please", "Wait 10 long hours, please".BoldBetween("10", "hours"));
        Assert.Equal("Wait <b>10 long hours</b>", "Wait (10 long hours".BoldBetween("10", "hours"));
        Assert.Equal("Wait <b>10</b>", "Wait 10h".BoldBetween("10", "h"));
        Assert.Equal("Wait  long", "Wait  long".BoldBetween("10", "long"));
    }

    [Fact]
    public void A_description_loses_what_it_says_of_a_level_that_does_not_exist()
    {
        const string text = "Bonus +5%<sprite=1> next +6%";
        Assert.Equal("Bonus +5%</b>", text.EndingCutoffCondition(0));
        Assert.Equal(text, text.EndingCutoffCondition(1.5));
    }

    [Fact]
    public void Only_what_exists_is_shown_and_hidden()
    {
        var shown = host.Add(new SceneObject("shown"));
        var gone = host.Add(new SceneObject("gone"));
        gone.Destroy();
        new[] { shown, null, gone }.SetActiveAll(false);
        Assert.Equal((false, true), (shown.ActiveSelf, gone.ActiveSelf));
    }

    [Fact]
    public void A_plate_fits_its_text_within_limits()
    {
        var plate = SceneObject.Ui("plate");
        var label = SceneObject.Ui("label", plate).Add<TextLabel>();
        label.SetTextAndExpandParent("i");
        Assert.Equal(100, plate.Rect.Size.X);
        label.SetTextAndExpandParent("A longer text", 20);
        Assert.Equal(label.PreferredWidth + 20, plate.Rect.Size.X);
        label.SetTextAndExpandParent(new string('m', 200));
        Assert.Equal(1000, plate.Rect.Size.X);

        label.Rect.Size = new Vector2(7, 9);
        label.SetTextAndExpand("Both", 5, Extensions.ExpandType.Height);
        Assert.Equal(new Vector2(7, label.PreferredHeight + 5), label.Rect.Size);
    }

    [Fact]
    public void A_canvas_knows_where_the_middle_of_a_part_lies()
    {
        var canvas = SceneObject.Ui("canvas");
        canvas.Add<Canvas>();
        var part = SceneObject.Ui("part", SceneObject.Ui("box", canvas));
        part.Parent!.Rect.AnchoredPosition = new Vector2(100, 50);
        part.Rect.Pivot = Vector2.Zero;
        part.Rect.Size = new Vector2(40, 20);
        host.Add(canvas);
        Assert.Equal(new Vector2(120, 60), part.Rect.GetCanvasRelativePosition());
        Assert.Same(part, canvas.FindChildRecursive("part"));
    }

    [Fact]
    public void Maps_are_added_up_key_by_key()
    {
        var sums = new Dictionary<string, int>[] { new() { ["a"] = 1, ["b"] = 2 }, new() { ["b"] = 3 } }.MergeDictionaries();
        Assert.Equal(new Dictionary<string, int> { ["a"] = 1, ["b"] = 5 }, sums);
    }

    [Fact]
    public void A_call_chain_ends_with_whoever_asks_for_it() =>
        Assert.EndsWith($" -> {nameof(ExtensionsTests)}.{nameof(A_call_chain_ends_with_whoever_asks_for_it)}", Extensions.GetCallChain(), StringComparison.Ordinal);
}
