using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Shows whether a switch is on: colour, word and the side its knob lies on.</summary>
internal sealed class SwitchLook : Component
{
    private const double SlideTime = .14;

    [field: SceneData] public SceneObject On { get; init; } = null!;
    [field: SceneData] public SceneObject Off { get; init; } = null!;
    [field: SceneData] public UiRect Knob { get; init; } = null!;

    /// <summary>How far the knob lies from the middle.</summary>
    [field: SceneData] public float Way { get; init; }

    protected override void OnCreate()
    {
        Get<Toggle>()!.LookChanged.Add(Show);
        Show();
    }

    private void Show()
    {
        bool on = Get<Toggle>()!.IsOn;
        On.SetActive(on);
        Off.SetActive(!on);
        var place = new Vector2(on ? Way : -Way, Knob.AnchoredPosition.Y);
        if (Running) Knob.SlideTo(place, SlideTime);
        else Knob.AnchoredPosition = place;
    }
}
