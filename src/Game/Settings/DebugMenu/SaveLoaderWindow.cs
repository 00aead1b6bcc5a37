namespace Velmora.Game;

/// <summary>Where testers load the save of another player, and go back to their own.</summary>
[Window]
public sealed partial class SaveLoaderWindow : PanelBase, ILayout
{
    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        SetInterstitialsTriggerActive(false);
    }

    /// <summary>Each call adds one more listener to either button.</summary>
    public void AddButtonsCallback(Action onChose, Action onDisable)
    {
        _choseFile.Clicked.Add(onChose);
        _disableLoader.Clicked.Add(onDisable);
    }

    public void SetStatusText(string text) => _statusText.Text = text;

    /// <summary>Adds to what the log says already.</summary>
    public void SetLogText(string text) => _logText.Text += text;

    public void ClearLog() => _logText.Text = "";
}
