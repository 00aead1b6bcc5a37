using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Makes the chosen one of several pictures golden and larger.</summary>
public sealed class ChoiceLook : Component
{
    private const float Usual = 138, Chosen = 158, Edges = 28;

    [field: SceneData] public Image Icon { get; internal init; } = null!;

    protected override void OnCreate()
    {
        Get<Toggle>()!.LookChanged.Add(Show);
        Show();
    }

    private void Show()
    {
        bool on = Get<Toggle>()!.IsOn;
        float size = on ? Chosen : Usual;
        Get<Image>()!.Sprite = Sprites.Get(on ? "choice/on" : "choice/off");
        Rect.Size = new(size);
        Icon.Rect.Size = new(size - Edges);
    }
}
