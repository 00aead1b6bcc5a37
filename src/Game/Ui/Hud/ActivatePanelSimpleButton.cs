using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A button of the HUD; whoever owns what lies behind it adds what a click does.</summary>
public abstract class ActivatePanelSimpleButton : ActivateButtonBase
{
    public bool IsInteractable => Button.Interactable;

    /// <summary>The words below its icon.</summary>
    public TextLabel Caption => Get<HudTile>()!.Caption;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public void SetButtonCallback(Action callback) => Button.Clicked.Add(callback);

    public override void SetInteractable(bool value) => Button.Interactable = value;

    private Button Button => Get<Button>()!;
}
