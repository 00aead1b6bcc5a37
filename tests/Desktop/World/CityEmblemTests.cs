/*
 * Registers the art and requires a picture file, not another look, under "event/" plus the
 * lower-case name of each event type after the first.
 */
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

[Collection(nameof(WithEngine))]
public class CityEmblemTests
{
    [Fact]
    public void No_plate_has_taken_the_name_of_a_citys_emblem()
    {
        Art.Art.Register();
        Assert.All(Enum.GetValues<CityEventType>()[1..], static city => Assert.IsType<PictureFile>(Sprites.Get("event/" + city.LowerName()).Look));
    }
}
