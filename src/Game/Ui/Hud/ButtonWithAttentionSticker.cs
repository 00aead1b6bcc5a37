using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A button of the HUD that can call for attention.</summary>
public abstract class ButtonWithAttentionSticker : ActivatePanelSimpleButton
{
    private int _waiting, _seen;

    /// <summary>Says how many things wait, or why; without a text it is hidden.</summary>
    public Sign AttentionSticker { get; internal set; } = null!;

    public bool IsShowing => AttentionSticker.Object.ActiveSelf;

    /// <summary>The player has looked at all that waits, and left it.</summary>
    public bool IsQuiet { get; private set; }

    public void ShowSticker(bool state)
    {
        if (AttentionSticker.Label.Text.Length == 0) AttentionSticker.Label.Text = "!";
        AttentionSticker.Object.SetActive(state);
    }

    /// <summary>Shows that so many things wait. Once he has looked at them, the sticker pales until there is one more.</summary>
    public void ShowWaiting(int count)
    {
        _waiting = count;
        _seen = Math.Min(_seen, count);
        ShowSticker(count > 0);
        SetQuiet(count > 0 && _seen == count);
    }

    public override void Initialize()
    {
        base.Initialize();
        SetButtonCallback(() =>
        {
            _seen = _waiting;
            SetQuiet(_waiting > 0);
        });
    }

    private void SetQuiet(bool value)
    {
        if (IsQuiet == value) return;
        IsQuiet = value;
        AttentionSticker.Get<Image>()!.SetGrayscale(value);
    }
}
