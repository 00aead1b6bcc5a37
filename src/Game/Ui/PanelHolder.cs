using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Owns the windows of the main canvas and the dark background behind them.</summary>
public sealed class PanelHolder : Component
{
    [SceneData] private readonly List<PanelBase> _panels = [];
    [SceneData] private Button? _darkBackground;
    [SceneData] private ActivateButtonsHolder? _activateTopButtonHolder, _activateBottomButtonHolder;
    private readonly Listeners<bool> _onVisibleStatusChanged = new();
    private readonly Queue<Action> _rehearsals = [];
    private CanvasGroup? _canvas;
    private Theme? _colours;

    /// <summary>Something else than the location is seen, so a window that closes brings no buttons back.</summary>
    private bool _isHudAway;

    public IList<PanelBase> Panels => _panels;

    public Button? DarkBackground { init => _darkBackground = value; }

    public (ActivateButtonsHolder Top, ActivateButtonsHolder Bottom) ButtonHolders
    {
        init => (_activateTopButtonHolder, _activateBottomButtonHolder) = value;
    }

    /// <summary>Shows or hides the buttons at the lower edge of the location.</summary>
    public void SetActiveAllMainHUDButtons(bool state)
    {
        _activateBottomButtonHolder?.Object.SetActive(state && !_isHudAway);
        _onVisibleStatusChanged.Raise(state);
    }

    public void SetOnVisibleStatusListener(Action<bool> listener) => _onVisibleStatusChanged.Add(listener);

    /// <summary>Shows or hides the whole HUD, the money included.</summary>
    public void SetActiveTrulyAllHUDButtons(bool state)
    {
        _isHudAway = !state;
        _activateTopButtonHolder?.Object.SetActive(state);
        _activateBottomButtonHolder?.Object.SetActive(state);
    }

    /// <summary>From now on windows open in the colours of the park, or of the place around it.</summary>
    public void SetLocation(GameLocation location) => _colours = location == GameLocation.Park ? Theme.Park : Get<Area>()!.Theme;

    public void ToggleButtonsAccess(bool state)
    {
        if (_canvas is not null) _canvas.Interactable = state;
    }

    internal void Dress(PanelBase panel)
    {
        if (_colours is not null) panel.Get<Area>()?.Wear(_colours);
    }

    internal void AddRehearsal(Action fill) => _rehearsals.Enqueue(fill);

    protected override void OnCreate()
    {
        _canvas = Object.GetAbove<CanvasGroup>();
        foreach (var panel in _panels)
        {
            panel.SetPanelHolder(this);
            panel.Initialize();
            if (panel.KeepsMoneyInSight) _activateTopButtonHolder?.KeepMoneyOver(panel);
        }
        _activateTopButtonHolder?.Initialize();
        _activateBottomButtonHolder?.Initialize();
        PanelBase.DarkBackground = _darkBackground;
        _darkBackground?.Clicked.Add(() => ViewHolder.CurrentPanel?.Close());
        ViewHolder.AddView(this, 0);
    }

    protected override void OnFrame()
    {
        if (EntryPoint.IsPlaying && _rehearsals.TryDequeue(out var fill)) fill();
    }
}
