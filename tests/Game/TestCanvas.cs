using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>An empty screen to build widgets on.</summary>
internal static class TestCanvas
{
    public static Area AddCanvas(this TestHost host)
    {
        var canvas = SceneObject.Ui("canvas");
        canvas.Add<Canvas>();
        host.Add(canvas);
        return Area.On(canvas, Theme.Factory);
    }
}
