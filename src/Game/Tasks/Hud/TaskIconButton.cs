using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What a task asks and pays.</summary>
/// <param name="Reward">As texts write money.</param>
/// <param name="HasBar">It is done step by step.</param>
public readonly record struct TaskGoal(string Icon, Phrase Description, string Reward, bool HasBar = true);

/// <summary>How far a task has come.</summary>
public readonly record struct TaskProgress(double Current, double Target, TaskStatus Status = TaskStatus.Active, bool HasHint = true)
{
    public bool IsOpen => Status is TaskStatus.Generated or TaskStatus.Active;

    public float Share => IsOpen ? (float)(Current / Target) : 1;
}

/// <summary>A task on the location: what to do, how far it has come and what it pays.</summary>
public sealed partial class TaskIconButton : ActivateButtonBase
{
    private Image _icon = null!, _tick = null!;
    private TextLabel _descriptionText = null!, _longDescriptionText = null!;
    private Bar _progressBar = null!;
    private Sign _rewardText = null!;

    /// <summary>A click on its words does what its button says.</summary>
    private Button _card = null!;
    private bool _isInteractable = true;

    public Button ProgressButton { get; private set; } = null!;

    public Button ClaimButton { get; private set; } = null!;

    public TaskProgress? Progress { get; private set; }

    public bool CanClaim => Progress?.Status == TaskStatus.Completed;

    internal Sprite? Picture => _icon.Sprite;

    public override void Initialize() { }

    public void SetProgressButtonCallback(Action callback) => ProgressButton.Clicked.Add(callback);

    public void SetClaimButtonCallback(Action callback) => ClaimButton.Clicked.Add(callback);

    public override void SetInteractable(bool value)
    {
        _isInteractable = ProgressButton.Interactable = ClaimButton.Interactable = value;
        ShowUse();
    }

    public void Show(TaskGoal goal)
    {
        _icon.Sprite = Get<Area>()!.Theme.Sprite(goal.Icon);
        _descriptionText.Say(goal.HasBar ? goal.Description : default);
        _longDescriptionText.Say(goal.HasBar ? default : goal.Description);
        _progressBar.Object.SetActive(goal.HasBar);
        _rewardText.Text = goal.Reward;
    }

    public void Show(TaskProgress progress)
    {
        if (progress == Progress) return;
        Progress = progress;
        _progressBar.Show(progress.Share);
        _progressBar.Label.Say(progress.IsOpen ? Phrase.Plain(Utils.ShortProgress(progress.Current, progress.Target)) : "Completed.tasks");
        _progressBar.Tint = CanClaim ? Tint.Yellow : Tint.Green;
        ProgressButton.Object.SetActive(progress.IsOpen && progress.HasHint);
        ClaimButton.Object.SetActive(CanClaim);
        _tick.Object.SetActive(progress.Status == TaskStatus.RewardClaimed);
        _rewardText.Object.SetActive(progress.Status != TaskStatus.RewardClaimed);
        ShowUse();
    }

    private void ShowUse() => _card.Interactable = _isInteractable && (ProgressButton.Object.ActiveSelf || ClaimButton.Object.ActiveSelf);
}
