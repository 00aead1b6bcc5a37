namespace Velmora.Game;

/// <summary>Tells when a window of an event may open by itself.</summary>
internal sealed class FreeScreen
{
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IWelcomeReward _welcomeReward = null!;
    [Inject] private RewardEffectContainer _rewardEffects = null!;

    /// <summary>The session's first windows are over, and neither a window nor a lesson is shown.</summary>
    public bool IsQuiet => ViewHolder.CurrentPanel is null && !_tutorial.IsShowingTutorial && _welcomeReward.IsWelcomeDialogTakenOrSkipped;

    public bool CanShowOtherPanels => IsQuiet && !_rewardEffects.Showing;
}
