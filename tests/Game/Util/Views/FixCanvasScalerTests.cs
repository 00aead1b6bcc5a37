using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class FixCanvasScalerTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(1080, 1920, 0)]
    [InlineData(1080, 1919, 1)]
    [InlineData(1080, 2400, 0)]
    [InlineData(1600, 1200, 1)]
    public void Canvases_follow_the_shape_of_the_window(int width, int height, float match)
    {
        var canvas = SceneObject.Ui("canvas");
        canvas.Add<Canvas>().Match = .5f;
        host.Add(canvas);
        host.Add<FixCanvasScaler>();
        Screen.SetPixels(width, height);
        host.Step();
        Assert.Equal(match, canvas.Get<Canvas>()!.Match);
    }
}
