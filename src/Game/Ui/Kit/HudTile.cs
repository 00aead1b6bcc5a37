using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A button on the location with an icon and a few words.</summary>
public sealed class HudTile : Component
{
    /// <summary>Width and height of those at the sides.</summary>
    public const float Size = 136;

    [field: SceneData] public Button Button { get; internal init; } = null!;
    [field: SceneData] public Image Icon { get; internal init; } = null!;
    [field: SceneData] public TextLabel Caption { get; internal init; } = null!;

    /// <summary>What sinks when the button is pressed, for further parts.</summary>
    [field: SceneData] public Area Face { get; internal init; } = null!;

    /// <summary>What lies over it while it is locked: a lock, and words on what it waits for.</summary>
    internal Sign Lock(string text = "")
    {
        var locked = Face.Box("lock").Inset();
        locked.Icon("sign/lock", 66).At(0, 16, from: Corner.Top);
        var words = locked.Label(text, 26).Across(-10, -12, -10, 66, Corner.Bottom);
        words.Wrap = true;
        return locked.Object.Add(new Sign { Label = words });
    }
}
