/*
 * Checks the values that curves and eases give, and how a playing clip applies them to the parts
 * of a scene object. The first tests compute values directly and need no frames. The others build
 * a small tree, hand it to Play and step the host, so what is set on the parts beforehand is the
 * state the clip starts from.
 */
using System.Numerics;

namespace Velmora.Engine.Tests;

public sealed class ClipTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(-1, 2)]
    [InlineData(0, 2)]
    [InlineData(.5, 3.5)]
    [InlineData(1, 4)]
    [InlineData(2, 5)]
    [InlineData(9, 5)]
    public void A_curve_is_smooth_between_its_keys_and_constant_outside(double time, float value) =>
        Assert.Equal(value, new Curve(new CurveKey(0, 2, 0, 4), new CurveKey(1, 4), new CurveKey(1.5, 5)).At(time), 1e-5f);

    [Fact]
    public void A_window_opens_beyond_its_size_and_comes_to_rest_on_it()
    {
        var scale = Curve.Through(Ease.OutQuad, (0, .82), (.13, 1.04), (.26, 1));
        // Samples each hundredth from 0 to .26, so index 13 falls on the peak key and the maximum
        // can be compared with 1.04.
        float[] seen = [.. Enumerable.Range(0, 27).Select(i => scale.At(i / 100d))];

        Assert.Equal(1.04f, seen.Max(), 1e-4f);
        Assert.True(seen[1] - seen[0] > seen[12] - seen[11], "It begins fast.");
        Assert.Equal(seen[25], seen[26], .001f);
    }

    [Theory]
    [InlineData(.25, .0625, .4375, .03125)]
    [InlineData(.5, .25, .75, .5)]
    [InlineData(1, 1, 1, 1)]
    public void Eases_follow_their_powers(double time, float inQuad, float outQuad, float inOutQuart)
    {
        Assert.Equal(inQuad, Ease.InQuad.At(time), 1e-5f);
        Assert.Equal(outQuad, Ease.OutQuad.At(time), 1e-5f);
        // At .25 this is 8 * .25^4 = .03125, while OutQuad gives 1 - .75^2 = .4375.
        Assert.Equal(inOutQuart, Ease.InOutQuart.At(time), 1e-5f);
    }

    [Fact]
    public void A_clip_moves_named_parts_from_where_they_were_built()
    {
        var crane = new SceneObject("crane");
        var arm = new SceneObject("arm", crane);
        var hook = new SceneObject("hook", arm);
        var window = SceneObject.Ui("window", crane);
        var bar = SceneObject.Ui("bar", window);
        var image = bar.Add(new Image { Colour = new Colour(255, 255, 255, 128) });
        var tank = arm.Add<ModelView>();
        (arm.Pose.LocalPosition, arm.Pose.LocalScale) = (new Vector3(0, 5, 0), new Vector3(2));
        (bar.Rect.AnchoredPosition, bar.Rect.SizeDelta) = (new Vector2(10, 20), new Vector2(100, 30));

        // Paths start below the player's object. Places and widths are added to the built values,
        // scale and alpha multiply them, so the odd starting numbers above show which rule is
        // used.
        Play(crane, new Clip("work", 1).With(Ease.Linear)
            .On("arm").X(0, 4).TurnY(0, 180).ScaleY((.5, 1), (1, 1.5)).Value("_Full", 0, 1)
            .On("arm/hook").Shown(.25, .75)
            .On("window/bar").Y(0, -40).Width(-100, 0).Alpha(0, 1).Tint("FFFFFF", "FF0000").Fill(0, 1));

        _host.Step(15);
        Assert.Equal(new Vector3(2, 5, 0), arm.Pose.LocalPosition);
        Assert.Equal((90f, 2f), (MathF.Round(arm.Pose.LocalAngles.Y, 3), arm.Pose.LocalScale.Y));
        Assert.Equal(.5f, tank.OwnMaterial["_Full"], 1e-5f);
        Assert.True(hook.ActiveSelf);
        // Halfway, Y adds -20 to the built 20 and the width adds -50 to 100. In the same way alpha
        // 128 becomes 64 and scale 2 stays 2 * 1.
        Assert.Equal((new Vector2(10, 0), new Vector2(50, 30)), (bar.Rect.AnchoredPosition, bar.Rect.SizeDelta));
        Assert.Equal((new Colour(255, 128, 128, 64), .5f), (image.Colour, MathF.Round(image.Fill, 5)));

        _host.Step(30);
        Assert.Equal((new Vector3(4, 5, 0), 3f), (arm.Pose.LocalPosition, arm.Pose.LocalScale.Y));
        // Shown covers .25 to .75 of the clip, so the hook is on at the half and off at the end.
        Assert.False(hook.ActiveSelf);
        Assert.Equal((new Colour(255, 0, 0, 128), 1f), (image.Colour, image.Fill));
        Assert.Empty(_host.Lines);
    }

    [Fact]
    public void A_part_that_is_missing_is_named_once()
    {
        Play(new SceneObject("crane"), new Clip("work", 1).On("arm").X(0, 1));

        // Several frames run, so a message written per frame would fail the check for a single
        // line.
        _host.Step(5);

        Assert.Equal("The clip \"work\" moves the place of \"arm\", which \"crane\" does not have.", Assert.Single(_host.Lines).Text);
    }

    private void Play(SceneObject top, Clip clip)
    {
        var player = top.Add<ClipPlayer>();
        player.Add(clip);
        // The object joins the host with its clip already added, and play begins last.
        _host.Add(top);
        player.Play(clip.Name);
    }
}
