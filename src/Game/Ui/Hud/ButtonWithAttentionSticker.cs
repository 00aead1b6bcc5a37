using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A button of the HUD that can call for attention.</summary>
public abstract class ButtonWithAttentionSticker : ActivatePanelSimpleButton
{
    /// <summary>Says how many things wait, or why; without a text it is hidden.</summary>
    public Sign AttentionSticker { get; internal set; } = null!;

    public bool IsShowing => AttentionSticker.Object.ActiveSelf;

    public void ShowSticker(bool state)
    {
        if (AttentionSticker.Label.Text.Length == 0) AttentionSticker.Label.Text = "!";
        AttentionSticker.Object.SetActive(state);
    }
}
