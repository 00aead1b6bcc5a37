namespace Velmora.Game;

/// <summary>Lets a player start over only after a word was typed, exactly as it is written.</summary>
[Window]
public sealed partial class ProgressResetConfirmationWindow : PanelBase, ILayout
{
    private const string WordKey = "confirm.delete";

    public ProgressResetConfirmationWindow() => ReplaceOthers = false;

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        _cancelButton.Clicked.Add(Close);
        _input.Changed.Add(UpdateConfirmButtonInteractable);
    }

    /// <summary>What was typed before counts no more.</summary>
    public override void Activate()
    {
        base.Activate();
        _input.SetSilently("");
        UpdateConfirmButtonInteractable("");
        if (Activated) _input.Focus();
    }

    public void SetResetProgressButtonCallback(Action callback) => _confirmButton.Clicked.Add(callback);

    private void UpdateConfirmButtonInteractable(string text) =>
        _confirmButton.Interactable = text.Length > 0 && text == LocalizationController.Localize(WordKey);
}
