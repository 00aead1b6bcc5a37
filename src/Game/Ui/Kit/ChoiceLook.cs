using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Makes the chosen one of several pictures golden and larger.</summary>
internal sealed class ChoiceLook : Component
{
    private static readonly Vector2 Usual = new(138), Chosen = new(158);

    protected override void OnCreate()
    {
        Get<Toggle>()!.LookChanged.Add(Show);
        Show();
    }

    private void Show()
    {
        bool on = Get<Toggle>()!.IsOn;
        Get<Image>()!.Sprite = Sprites.Get(on ? "choice/on" : "choice/off");
        Rect.Size = on ? Chosen : Usual;
    }
}
