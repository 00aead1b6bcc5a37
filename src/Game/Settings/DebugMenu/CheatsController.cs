/*
 * Connects the debug menu with the game: it hands its callbacks to CheatsWindow, registers the
 * General tab and passes on the tabs of other controllers. AcquireDatabase must run before Init,
 * since that tab reads _cheatTime for the first state of a switch. A click on a tab header comes
 * back through OnCheatTabClick, which has the window show the tab and then runs the callbacks kept
 * for that name. Tick lets the window look for shortcut keys while IsCheatsButtonActive is true.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Runs the debug menu. Controllers fill it in every build; only testers can open it.</summary>
public sealed class CheatsController : ControllerBase, IDatabaseUser, IAddCheatTab
{
    private const float FastTime = 5;

    [Inject] private ISpeedMod _speedMod = null!;
    [Inject] private ICloudSave _cloudSave = null!;
    [Inject] private CheatsWindow _window = null!;
    [Inject] private SaveLoaderWindow _saveLoaderWindow = null!;
    [Inject] private ActivateCheatsWindowButton _activateButton = null!;

    private readonly Dictionary<string, Action> _tabCallbacks = [];
    private DbValue<bool> _cheatTime = null!;
    private FrameRateInfoView? _frameRate;
    private string _currentTab = "";

    /// <summary>
    /// The flag is static and so outlives a scene; the reset given to Host puts it back to false.
    /// </summary>
    static CheatsController() => Host.AddReset(nameof(CheatsController), static () => IsCheatsButtonActive = false);

    /// <summary>The button that opens the debug menu is shown, and its keys work.</summary>
    public static bool IsCheatsButtonActive { get; set; }

    /// <summary>A tester plays with a save of another player, which must not mix with the one in the cloud.</summary>
    public static bool IsSaveLoaderActive => Preferences.GetInt(SaveLoader.StateKey) == 1;

    public void AcquireDatabase(IDataBase db)
    {
        _cheatTime = new DbValue<bool>(db, "cheat.globaltime", false, SaveType.CityIndependent);
        DayChecker.Cheat = _cheatTime.Value;
    }

    public override void Init()
    {
        base.Init();
        if (Clock.Scale == FastTime) Clock.Scale = 1; // its switch begins every scene off
        _window.SetOnCheatTabClick(OnCheatTabClick);
        _activateButton.SetButtonCallback(_window.Activate);
        _activateButton.SetVisible(IsCheatsButtonActive);
        new SaveLoader(_saveLoaderWindow, _cloudSave).Init();
        RegisterTab(new CheatTab("General",
            new ToggleCheatItem("TimeScale", on => _speedMod.SetTimeScale(on ? FastTime : 1), new Colour(128, 128, 128), Shortcut: Key.T),
            new ButtonCheatItem("Exception", static () => throw new InvalidOperationException("TEST EXCEPTION"), new Colour(255, 0, 0)),
            new ButtonCheatItem("Crash", static () => Platform.Device.Crash(), new Colour(255, 0, 0)),
            new ButtonCheatItem("Open statistics", static () => ViewHolder.GetView<StatisticsViewBase>()?.Activate(), new Colour(0, 255, 255)),
            new ToggleCheatItem("Use local time", UseLocalTime, new Colour(255, 235, 4), _cheatTime.Value),
            new ButtonCheatItem("Mediation Debugger", static () => Platform.AdMediation.ShowDebugger(), new Colour(255, 0, 255)),
            new ToggleCheatItem("Toggle FPS overlay", ShowFrameRate, NiceColors.orange),
            new ButtonCheatItem("Open save loader", _saveLoaderWindow.Activate, NiceColors.emerald)));
    }

    public void RegisterTab(CheatTab tab) => _window.CreateTab(tab);

    public void AddOnOpenCheatsWindowCallback(Action callback) => _window.SetOnOpenCallBack(callback);

    /// <summary>
    /// Callbacks for one tab add up: with none stored, null + callback is just callback, and later
    /// ones run after it in the order they were added. The tab need not exist yet.
    /// </summary>
    public void AddOnCertainTabOpenCallback(string tabName, Action callback) =>
        _tabCallbacks[tabName] = _tabCallbacks.GetValueOrDefault(tabName) + callback;

    public void AmendSelectorCheat(string cheatTab, string selectorCheatID, SelectorCheatItem newItem) =>
        _window.TryDeleteSelectorCheatAndAmend(selectorCheatID, cheatTab, newItem);

    public void ClearSelectorsExcept(string exception) => _window.ClearSelectorsExcept(exception);

    public override void Tick()
    {
        if (IsCheatsButtonActive) _window.CheckShortcuts();
    }

    private void OnCheatTabClick(string tabName)
    {
        // A click on the tab already shown does nothing: clicks on A, A, B, A run the callbacks of
        // A, B and A.
        if (tabName == _currentTab) return;
        _currentTab = tabName;
        // Shown first, so that a callback that calls ClearSelectorsExcept reaches the selectors of
        // the new tab and not those of the one before.
        _window.ShowCheatsOf(tabName);
        _tabCallbacks.GetValueOrDefault(tabName)?.Invoke();
    }

    private void UseLocalTime(bool on)
    {
        // Save keeps the choice for AcquireDatabase to read later; DayChecker.Cheat makes it count
        // at once.
        _cheatTime.Save(on);
        DayChecker.Cheat = on;
    }

    private void ShowFrameRate(bool on) => (_frameRate ??= FrameRateInfoView.Open()).Object.SetActive(on);
}
