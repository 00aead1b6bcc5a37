using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A task on the location: what to do, how far it has come and what it pays.</summary>
public sealed partial class TaskIconButton : ActivateButtonBase, ILayout
{
    private Image _icon = null!;
    private TextLabel _descriptionText = null!;
    private Bar _progressBar = null!;
    private Button _progressButton = null!;
    private Sign _rewardText = null!;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public void SetProgressButtonCallback(Action callback) => _progressButton.Clicked.Add(callback);

    public override void SetInteractable(bool value) => _progressButton.Interactable = value;

    public void SetDescription(string text) => _descriptionText.Text = text;

    public void SetCurrentProgressFillValue(double current, double target) =>
        _progressBar.Show((float)(current / target), $"{Utils.ShortString(current)}/{Utils.ShortString(target)}");

    /// <param name="icon">What it is about.</param>
    /// <param name="reward">As texts write money.</param>
    public void SetReward(string icon, string reward) => (_icon.Sprite, _rewardText.Text) = (Get<Area>()!.Theme.Sprite(icon), reward);
}
