using System.Collections;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The upper part of the HUD: money and settings, and at the sides what is going on.</summary>
public partial class ActivateButtonsHolder : PanelBase, ILayout
{
    private protected Area? _defaultLocationPanel, _parkPanel;

    private readonly List<ActivateButtonBase> _activateButtons = [];
    private readonly HashSet<PanelBase> _overlappedWindows = [];
    private readonly Dictionary<HudPlace, Area> _places = [];

    /// <summary>What every city has, and its place in the factory and in the city of an event.</summary>
    private readonly List<(SceneObject Part, HudPlace InFactory, HudPlace InEvent)> _inEveryCity = [];

    private Area? _currencyBgImage, _offers, _eventOffers;
    private SideOffersPanel? _sideOffersPanel;
    private CityEventType _cityEventType;
    private GameLocation _currentLocation;
    private CurrencyPanelView _currencyPanel = null!;
    private HudTile _battlePass = null!;
    private bool _isLifted;

    /// <summary>Tells newcomers what medals are for.</summary>
    public SceneObject PrestigeMedalsTooltipImage => _currencyPanel.MedalsHint;

    /// <summary>Over the HUD, and under all windows and what darkens the view behind them.</summary>
    internal Area Games { private get; set; } = null!;

    /// <summary>Where the money lies while it is lifted.</summary>
    internal Area OverWindows { private get; set; } = null!;

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        foreach (var button in _activateButtons) button.Initialize();
        SetLocation(GameLocation.Factory);
    }

    /// <summary>Shows what belongs to a location, in the city that was set last.</summary>
    public void SetLocation(GameLocation location)
    {
        _currentLocation = location;
        _defaultLocationPanel?.Object.SetActive(location == GameLocation.Factory);
        _parkPanel?.Object.SetActive(location == GameLocation.Park);
        ShowOffers();
    }

    /// <summary>Counts from the next change of the location on.</summary>
    public void SetCurrentCityEvent(CityEventType type) => _cityEventType = type;

    /// <summary>Rewards fly to where the HUD counts them.</summary>
    public void Receive(FlyingMoneyEffectHolder rewards)
    {
        _currencyPanel.Receive(rewards);
        rewards.Add("battlepasspoints", () => _battlePass.Face.Rect);
    }

    /// <summary>Lifts the money over a window for as long as that is open.</summary>
    public void KeepMoneyOver(PanelBase window)
    {
        window.SetOnOpenCallBack(() => OverlapWindowByCurrency(window, true));
        window.SetOnCloseCallBack(() => OverlapWindowByCurrency(window, false));
    }

    /// <summary>Lifts the money over a window, and hides what would look out behind it.</summary>
    public void OverlapWindowByCurrency(PanelBase window, bool state)
    {
        if (state) Lift(window);
        else if (!_overlappedWindows.Remove(window))
        {
            Log.EmptyTraceLog("Window overlapping went wrong", JournalLevel.Error);
            return;
        }
        if (_overlappedWindows.Count == 0 && Running) Run(LowerCurrency());
        else LowerIfFree();
        _currencyBgImage?.Object.SetActive(_overlappedWindows.Count == 0);
        ShowOffers();
    }

    /// <summary>Its routines end here, also the one that would have lowered the money.</summary>
    protected override void OnDisable() => LowerIfFree();

    /// <summary>None beside a window with money over it; no boosters in the park.</summary>
    private void ShowOffers()
    {
        bool isFree = _overlappedWindows.Count == 0, isFactory = _cityEventType == CityEventType.None;
        _offers?.Object.SetActive(isFree && isFactory);
        _eventOffers?.Object.SetActive(isFree && !isFactory);
        foreach (var (part, inFactory, inEvent) in _inEveryCity)
            if (_places[isFactory ? inFactory : inEvent].Object is var column && part.Parent != column) part.SetParent(column);
        _sideOffersPanel?.Object.SetActive(_currentLocation == GameLocation.Factory);
    }

    private void Lift(PanelBase window)
    {
        _overlappedWindows.Add(window);
        _isLifted = true;
        _currencyPanel.Object.SetParent(OverWindows.Object);
    }

    /// <summary>Not before the dark background has gone, or it would darken the money for a moment.</summary>
    private IEnumerator LowerCurrency()
    {
        yield return Wait.RealSeconds(Shade.FadeTime);
        LowerIfFree();
    }

    private void LowerIfFree()
    {
        if (!_currencyPanel.Exists()) return; // the scene is ending
        if (_overlappedWindows.Count == 0 && _isLifted) _currencyPanel.Object.SetParent(Object);
        _isLifted = _overlappedWindows.Count > 0;
    }
}
