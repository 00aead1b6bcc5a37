/*
 * Checks that a FixCanvasScaler in the scene sets Match on a canvas elsewhere in it.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class FixCanvasScalerTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// From 9:16 and narrower the result is 0, and one pixel less height already gives 1. The
    /// starting value of .5 fits neither.
    /// </summary>
    [Theory]
    [InlineData(1080, 1920, 0)]
    [InlineData(1080, 1919, 1)]
    [InlineData(1080, 2400, 0)]
    [InlineData(1600, 1200, 1)]
    public void Canvases_follow_the_shape_of_the_window(int width, int height, float match)
    {
        var canvas = SceneObject.Ui("canvas");
        canvas.Add<Canvas>().Match = .5f;
        _host.Add(canvas);
        _host.Add<FixCanvasScaler>();
        Screen.SetPixels(width, height);
        _host.Step();
        Assert.Equal(match, canvas.Get<Canvas>()!.Match);
    }
}
