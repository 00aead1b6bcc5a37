using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Presses a button again and again while a finger rests on it: faster with every press, and with every milestone that it buys.</summary>
public sealed class AutoTapController : IInit, IGameDataConsumer, IAutoTap
{
    private const int CheatClicks = 50;

    private static bool _x50Upgrade;

    [Inject] private IAddCheatTab _cheats = null!;

    private BasicGameData.AutoTap _data = null!;
    private IntervalMod _intervalMod = null!;
    private AutoTapSoftMoneyButton? _currentButton;
    private int _tapCount, _currentMacroLevel;

    /// <summary>Seconds to the next press.</summary>
    private float _currentCd;

    static AutoTapController() => Host.AddReset(nameof(AutoTapController), static () => _x50Upgrade = false);

    public Type ContainerType => typeof(BasicGameDataContainer);

    public bool IsTapping { get; private set; }

    private float Interval => _data.TapInterval / _intervalMod.Value * _data.MaxTapCount / _tapCount;

    public void AcquireGameData(IPartialGameDataContainer container) => _data = ((BasicGameDataContainer)container).Default.AutoTapData;

    public void Init()
    {
        _cheats.RegisterTab(
            new CheatTab("Extras", new ToggleCheatItem("AutoTapX50", static _ => AutoTapX50(), new Colour(255, 0, 255), _x50Upgrade)));
        _intervalMod = new IntervalMod(_data.IntervalMod0MacroLevels, _data.IntervalMod1MacroLevels, _data.IntervalMod2MacroLevels);
        OnPointerUp();
    }

    public void OnTap(AutoTapSoftMoneyButton button)
    {
        if (!button.CanPress) return;
        if (_x50Upgrade)
        {
            Take(button);
            for (int i = 0; i < CheatClicks && button.CanPress; i++) ButtonClick(button);
            return;
        }
        IsTapping = true;
        _currentCd -= Clock.Delta;
        if (_currentCd > 0) return;
        Take(button);
        ButtonClick(button);
    }

    public void OnPointerUp()
    {
        IsTapping = false;
        _tapCount = 0;
        _currentMacroLevel = 0;
        _currentCd = _data.StartDelay;
        _intervalMod.Reset();
        Take(null);
    }

    /// <summary>For testers, who have no time.</summary>
    private static void AutoTapX50()
    {
        Journal.Milestone($"AutoTaper is now tapping: {(_x50Upgrade ? "x1" : "x50")}");
        _x50Upgrade = !_x50Upgrade;
    }

    private void Take(AutoTapSoftMoneyButton? button)
    {
        if (button == _currentButton) return;
        if (_currentButton.Exists()) _currentButton.SetAutoTapState(false);
        _currentButton = button;
        button?.SetAutoTapState(true);
    }

    private void ButtonClick(AutoTapSoftMoneyButton button)
    {
        _tapCount++;
        _currentCd = Interval;
        button.ImitateClick();
        if (_currentMacroLevel > 0 && _currentMacroLevel != button.MacroLevel) _intervalMod.Increase();
        _currentMacroLevel = button.MacroLevel;
    }
}
