/*
 * Connects the building site with its icon, its button on the HUD and its window. Begin hands the
 * site's methods to the window as button callbacks, and Refresh carries the site's status back to
 * the icon and the view. The window is filled before it opens and again on each refresh while it
 * is open.
 */
namespace Velmora.Game;

/// <summary>Shows the building site, and leads the buttons of its window to it.</summary>
internal sealed class ConstructionPresenter(WorkshopInConstruction site, WorkshopView view, WorkshopGameDataContainer data)
    : WorkshopPresenter(site, view, data)
{
    [Inject] private WorkshopConstructionWindow? _window = null;

    protected override bool IsHudButtonUsable => site.IsOpen;

    /// <summary>
    /// The countdown shows only while the builders work. After that the button calls for attention
    /// if there is something to do: all products are there, or the building can be finished. A
    /// locked or half-filled site stays quiet.
    /// </summary>
    protected override WorkshopHudStatus HudStatus => site.Status is { IsBuilding: true, CanFinish: false, SecondsLeft: var seconds }
        ? new(SecondsLeft: seconds)
        : new(CallsForAttention: !site.Status.IsLocked && (site.CollectedEqualsRequired || !site.Status.IsCollecting));

    public override void Begin()
    {
        _window?.SetCallbacks(site.StartBuild, site.OnRewardedSkip, site.ProcessBuildFinished);
        site.StageBuilt += View.Celebrate;
        base.Begin();
    }

    public override void End()
    {
        _window?.Close();
        View.WorkshopIcon.Object.SetActive(false);
    }

    public override void OpenWindow()
    {
        if (_window is null) return;
        Fill(_window);
        _window.Activate();
    }

    public override void OnHudButton() => OnTap();

    /// <summary>The camera holds the site above its window.</summary>
    public override void OnTap()
    {
        CenterCamera();
        OpenWindow();
    }

    protected override void Refresh(bool hasChanged)
    {
        // The icon stays hidden until the site is open and the tutorial has reached the workshop.
        bool isKnown = site.IsOpen && Tutorial.IsTutorialStepStartedOrCompleted(TutorialStep.Workshop);
        View.WorkshopIcon.Object.SetActive(isKnown);
        if (isKnown) View.WorkshopIcon.Show(site.Status);
        View.SetWorking(!site.Status.IsLocked);
        if (_window is { Activated: true }) Fill(_window);
    }

    private void Fill(WorkshopConstructionWindow window)
    {
        window.Show(site.Status);
        window.LockAdvert(site.AdvertsLockedUntil.Value);
    }
}
