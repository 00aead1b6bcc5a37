using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A canvas of its own, for what lies over the HUD and all windows.</summary>
public static class Overlay
{
    /// <param name="order">Higher ones lie over lower ones.</param>
    public static Area Build(string name, int order)
    {
        var root = SceneObject.Ui(name);
        root.Add(new Canvas { Order = order });
        root.Add<FixCanvasScaler>();
        return Area.On(root, Theme.Factory);
    }
}
