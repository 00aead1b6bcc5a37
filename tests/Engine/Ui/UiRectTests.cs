/*
 * Checks how a rectangle's size and place follow from its anchors, pivot and offsets and from the
 * canvas around it. The expected numbers come from a canvas of 1080 by 1920 units, whose middle is
 * (540, 960). Values are read right after they are set, without a step or a draw between, so they
 * must be current on demand.
 */
using System.Numerics;

namespace Velmora.Engine.Tests;

public sealed class UiRectTests : IDisposable
{
    private readonly Stage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Anchors_pivot_and_position_give_the_corners()
    {
        var rect = Stage.Image(_stage.Canvas().Object, "box").Rect;
        (rect.AnchorMin, rect.AnchorMax, rect.AnchoredPosition, rect.Size) =
            (new Vector2(.5f, 0), new Vector2(.5f, 0), new Vector2(290, 100), new Vector2(220, 130));

        // The anchor is the middle of the lower edge, (540, 0), which puts the pivot at (830,
        // 100). Half of 220 by 130 to each side gives the two corners.
        Assert.Equal((new Vector3(720, 35, 0), new Vector3(940, 165, 0)),
            (rect.ToWorld(new Vector3(rect.Low, 0)), rect.ToWorld(new Vector3(rect.High, 0))));
    }

    [Fact]
    public void Offsets_move_one_edge_and_keep_the_other()
    {
        var rect = Stage.Image(_stage.Canvas().Object, "box").Rect;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (Vector2.Zero, Vector2.One, new Vector2(0, 1));
        (rect.LowerOffset, rect.UpperOffset) = (new Vector2(10, 20), new Vector2(-30, -40));

        // Stretched over the canvas, the size is what the offsets leave: 1080 - 10 - 30 and 1920 -
        // 20 - 40.
        Assert.Equal(new Vector2(1040, 1860), rect.Size);
        // Setting the upper offset must not have shifted the lower one, set just before.
        Assert.Equal(new Vector2(10, 20), rect.LowerOffset);
        // The pivot is the upper left corner, and its place is counted from the canvas's middle,
        // hence -540 and 960 as the start.
        Assert.Equal(new Vector2(-540 + 10, 960 - 40), new Vector2(rect.LocalPosition.X, rect.LocalPosition.Y));
    }

    /// <summary>
    /// Match 0 follows the width: 900 / 1080 is the scale, and 1920 divided by it gives 2304. Match
    /// 1 follows the height, here at scale 1. At 540 by 960 both ratios are .5, so a match of .8
    /// changes nothing.
    /// </summary>
    [Theory]
    [InlineData(900, 1920, 0, 1080, 2304)]
    [InlineData(1440, 1920, 1, 1440, 1920)]
    [InlineData(540, 960, .8f, 1080, 1920)]
    public void A_canvas_follows_the_window(int width, int height, float match, float canvasWidth, float canvasHeight)
    {
        var canvas = _stage.Canvas();
        canvas.Match = match;
        // The canvas exists before the window changes, so its size has to follow and not just be
        // right at the start.
        Screen.SetPixels(width, height);

        Assert.Equal((canvasWidth, canvasHeight), (MathF.Round(canvas.Rect.Size.X), MathF.Round(canvas.Rect.Size.Y)));
    }

    [Fact]
    public void Rectangles_of_hidden_trees_and_templates_are_current_too()
    {
        // The template is not entered into a scene and its box is hidden, yet the box must measure
        // half the canvas's width and its full height.
        var template = SceneObject.Ui("template");
        template.Add<Canvas>();
        var box = SceneObject.Ui("box", template);
        (box.Rect.AnchorMin, box.Rect.AnchorMax) = (Vector2.Zero, new Vector2(.5f, 1));
        box.SetActive(false);

        Assert.Equal(new Vector2(540, 1920), box.Rect.Size);
    }
}
