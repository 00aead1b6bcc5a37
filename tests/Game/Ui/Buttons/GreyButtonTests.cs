/*
 * Clicks a button that is not interactable and follows the screen position of its face, which must
 * have moved .04 seconds later and be back within a tenth of a pixel after another second.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class GreyButtonTests
{
    [Fact]
    public void A_grey_button_shakes_its_head_and_stands_still_again()
    {
        using var host = new TestHost();
        var button = host.AddCanvas().Row().At(0, 0).Button("ok");
        var face = button.Get<ButtonLook>()!.Label.Object.Parent!.Rect;
        button.Interactable = false;
        host.Step();
        float place = face.ScreenMiddle().X;
        host.Click(button);
        host.Pass(.04);
        Assert.NotEqual(place, face.ScreenMiddle().X);
        host.Pass(1);
        Assert.Equal(place, face.ScreenMiddle().X, tolerance: .1f);
    }
}
