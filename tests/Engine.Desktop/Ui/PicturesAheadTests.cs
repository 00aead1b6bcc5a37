/*
 * Puts three images under a hidden window and lets PicturesAhead go on for sixty frames, noting
 * each model it asks for. The delegate answers null the first time, which stands for "not ready
 * yet".
 */
using System.Numerics;

namespace Velmora.Engine.Desktop.Tests;

public class PicturesAheadTests
{
    [Fact]
    public void Pictures_of_hidden_windows_are_drawn_one_after_the_other_and_once()
    {
        using var host = new TestHost();
        var window = SceneObject.Ui("window");
        window.SetActive(false);
        foreach (string model in (string[])["truck", "oven", "truck"])
            SceneObject.Ui(model, window).Add(new Image { Sprite = new Sprite(model, Vector2.One, new ModelPicture(model)) });
        host.Add(window);

        List<string> asked = [];
        var ahead = new PicturesAhead(picture =>
        {
            asked.Add(picture.Model);
            return asked.Count == 1 ? null : PackedPicture.Of(new Picture(1, 1)); // the first is not ready at once
        }, static _ => false);
        for (int i = 0; i < 60; i++)
        {
            host.Step();
            ahead.GoOn();
        }
        // The truck comes twice because its first answer was null; oven waits for it, and the
        // third image asks for nothing, as its truck is there already.
        Assert.Equal(["truck", "truck", "oven"], asked);
    }
}
