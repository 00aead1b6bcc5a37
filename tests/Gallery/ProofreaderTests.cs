/*
 * Feeds the proofreader texts with known faults, and sound ones beside them, so that a check that
 * stops firing or fires too often is noticed. A case places a label on the area, and FaultOf steps
 * the host before it asks for the verdict. FindFault returns the first fault it meets, so a case
 * has to pass the earlier checks to reach the one it names.
 */
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery.Tests;

/// <summary>The layout tests are worth as much as their proofreader finds.</summary>
public sealed class ProofreaderTests : IDisposable
{
    private const string Long = "Sweet berries from all the fields of the town, boiled, baked and sliced";

    /// <summary>
    /// Field initialisers run from top to bottom, so the host has to stand above the stage that is
    /// built under it.
    /// </summary>
    private readonly TestHost _host = new(start: Art.Art.Register);
    private readonly Area _area = new Stage(new View()).Area;

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("seconds", "a bare key")]
    [InlineData("2hours 5minutes", "a bare key")]
    [InlineData("あと5seconds", "a bare key")]
    [InlineData("prestige.name.3.prestige", "a bare key")]
    [InlineData("StartOfferEvents.offline.tooltip", "a bare key")]
    [InlineData("<sprite=0> 20  get3.misspelt", "a bare key")]
    [InlineData("Rare_Tree_1", "a bare key")]
    [InlineData("Away for {0}", "not filled in")]
    [InlineData("{1:0.0} a minute", "not filled in")]
    [InlineData("Back in 5 minutes. Wait!", null)]
    [InlineData("<sprite=\"CurrencySpriteAtlas.Space\" index=0>12.5aa/min.", null)]
    public void Keys_of_every_shape_and_empty_places_are_found(string text, string? fault)
    {
        // The rows that expect null have to pass the checks of size and place as well. The
        // sprite's name holds two words joined by a dot, which would read as a key if tags were
        // not taken out first.
        var label = _area.Heading().At(0, 0, 1000, 60);
        label.Text = text;
        Assert.Equal(fault, FaultOf(label));
    }

    [Fact]
    public void Texts_that_leave_their_place_are_found()
    {
        Assert.Equal("too long for its box", FaultOf(_area.Heading(Long).At(0, 0, 400, 60)));
        Assert.Equal("too long for its box", FaultOf(_area.Description(Long).At(0, 0, 200, 40)));
        Assert.Equal("outside of the window", FaultOf(_area.Heading(Long).At(500, 0)));
        // The parent of the text is a layout group, so the search climbs from the row to the plate
        // of the card.
        Assert.Equal("outside of its card", FaultOf(_area.Card().At(0, 0, 200, 100).Row().At(0, 0).Heading("Sweet berries from all the fields")));
        Assert.Null(FaultOf(_area.Description(Long).At(0, 0, 600, 80)));
    }

    [Fact]
    public void Small_print_is_found()
    {
        Assert.Equal("smaller than the smallest size", FaultOf(_area.Heading("Berries", 26).At(0, 0)));
        Assert.Equal("shrunk too far", FaultOf(_area.Heading("Berries", TextSize.Small).At(0, 0, 80, 40)));
        Assert.Null(FaultOf(_area.Heading("Berries", TextSize.Small).At(0, 0)));
    }

    [Fact]
    public void Letters_that_meet_are_found_but_not_boxes_that_do_nor_what_a_mask_or_a_bubble_hides()
    {
        var left = _area.Heading("Sweet berries").At(0, 0, 600, 60);
        var right = _area.Heading("Syrup", align: TextAlign.Right).At(0, 0, 600, 60);
        var over = _area.Heading("Panels").At(100, 10);
        var masked = _area.Box().At(0, 200, 600, 60);
        masked.Object.Add<Mask>();
        TextLabel[] hidden = [masked.Heading("Scrolled away").At(0, -200), _area.Tooltip("A hint over all").At(0, 0).Label];
        _host.Step();
        // Left and right share one box, but their letters stand at opposite ends of it, so they
        // are no pair.
        Assert.Equal([(left, over)], Overlaps.Among([left, right, over, .. hidden]));
    }

    private string? FaultOf(TextLabel label)
    {
        _host.Step();
        return Proofreader.FindFault(label);
    }
}
