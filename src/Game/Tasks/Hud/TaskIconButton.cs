using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What a task asks and pays.</summary>
/// <param name="Reward">As texts write money.</param>
/// <param name="HasBar">It is done step by step.</param>
public readonly record struct TaskGoal(string Icon, Phrase Description, string Reward, bool HasBar = true);

/// <summary>How far a task has come.</summary>
public readonly record struct TaskProgress(double Current, double Target, TaskStatus Status = TaskStatus.Active, bool HasHint = true);

/// <summary>A task on the location: what to do, how far it has come and what it pays.</summary>
public sealed partial class TaskIconButton : ActivateButtonBase
{
    private Image _icon = null!, _tick = null!;
    private TextLabel _descriptionText = null!, _longDescriptionText = null!;
    private Bar _progressBar = null!;
    private Sign _rewardText = null!;
    private TaskProgress? _progress;

    public Button ProgressButton { get; private set; } = null!;

    public Button ClaimButton { get; private set; } = null!;

    public bool CanClaim => _progress?.Status == TaskStatus.Completed;

    public override void Initialize() { }

    public void SetProgressButtonCallback(Action callback) => ProgressButton.Clicked.Add(callback);

    public void SetClaimButtonCallback(Action callback) => ClaimButton.Clicked.Add(callback);

    public override void SetInteractable(bool value) => ProgressButton.Interactable = ClaimButton.Interactable = value;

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
        if (progress == _progress) return;
        _progress = progress;
        bool isOpen = progress.Status is TaskStatus.Generated or TaskStatus.Active;
        _progressBar.Show(isOpen ? (float)(progress.Current / progress.Target) : 1);
        _progressBar.Label.Say(isOpen ? Phrase.Plain($"{Utils.ShortString(progress.Current)}/{Utils.ShortString(progress.Target)}") : "Completed.tasks");
        _progressBar.Tint = CanClaim ? Tint.Yellow : Tint.Green;
        ProgressButton.Object.SetActive(isOpen && progress.HasHint);
        ClaimButton.Object.SetActive(CanClaim);
        _tick.Object.SetActive(progress.Status == TaskStatus.RewardClaimed);
        _rewardText.Object.SetActive(progress.Status != TaskStatus.RewardClaimed);
    }
}
