namespace Velmora.Game;

/// <summary>Keeps the windows, the button on the HUD and the building in the town as the workshop is: after every change, and every second.</summary>
internal abstract class WorkshopPresenter(WorkshopBehaviour behaviour, WorkshopView view, WorkshopGameDataContainer data)
{
    [Inject] private IPrestige _prestige = null!;
    [Inject] private ITutorialBehaviour _tutorialBehaviour = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private ActivateWorkshopButton? _button = null;

    private bool _isStale = true;
    private long _shownSecond;

    protected WorkshopView View => view;

    protected WorkshopGameDataContainer Data => data;

    protected ITutorialBehaviour Tutorial => _tutorialBehaviour;

    protected abstract bool IsHudButtonUsable { get; }

    protected abstract WorkshopHudStatus HudStatus { get; }

    public virtual void Begin()
    {
        behaviour.Changed += Invalidate;
        Tick();
    }

    /// <summary>The workshop has outgrown what this one shows.</summary>
    public virtual void End() { }

    public void Tick()
    {
        long second = GameTime.Now.TargetOSStartTime / TimeSpan.TicksPerSecond;
        if (!_isStale && second == _shownSecond) return;
        bool hasChanged = _isStale;
        _isStale = false;
        _shownSecond = second;
        if (hasChanged) view.SetWorkshopStage(behaviour.Stage);
        Refresh(hasChanged);
        if (_button is not null) ShowOn(_button);
    }

    public abstract void OpenWindow();

    public abstract void OnHudButton();

    /// <summary>The player taps the building.</summary>
    public abstract void OnTap();

    /// <param name="hasChanged">More has happened than the passing of a second.</param>
    protected abstract void Refresh(bool hasChanged);

    protected void Invalidate() => _isStale = true;

    protected void CenterCamera() => _workshop.CenterCamera();

    private void ShowOn(ActivateWorkshopButton button)
    {
        if (!IsHudButtonUsable)
        {
            int tier = data.Default.Stage1Construction.BuildPrestigeRequirement;
            button.SetTooltipText("finish.stage.workshop", _prestige.CurrentTier < tier ? $"prestige.name.{tier}.prestige" : "furnace2.builds");
        }
        button.Show(IsHudButtonUsable, HudStatus);
    }
}
