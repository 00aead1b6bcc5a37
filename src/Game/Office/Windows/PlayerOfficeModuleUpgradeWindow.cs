/*
 * Lets the player pick modules as material for a target and previews the level they lead to.
 * Activate stores an UpgradeChoice, which owns the target, the offered modules and the picks. Pick
 * and the upgrade button change that choice and then call Refresh, which draws everything from it.
 * The window stays open after an upgrade, ready for another.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Lets the player feed spare modules to one, and shows beforehand where they take it.</summary>
[Window]
public sealed partial class PlayerOfficeModuleUpgradeWindow : PlayerOfficeInventoryScrollWindow
{
    /// <summary>Four rows fill the window.</summary>
    private const int LeastCells = 20;

    private ModuleHead _head = null!;
    private TextLabel _levelText = null!, _nextLevelText = null!, _hint = null!;
    private Bar _levelProgressBar = null!;
    private UpgradeChoice _choice = null!;

    public PlayerOfficeModuleUpgradeWindow() => ReplaceOthers = false;

    public Button UpgradeButton { get; private set; } = null!;

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        ItemTapped.Add(Pick);
        UpgradeButton.Clicked.Add(() =>
        {
            _choice.Upgrade();
            Refresh();
        });
        // Asked when needed, so it follows the current choice: a target at its maximum has its own
        // reason, otherwise the player is told to pick.
        UpgradeButton.SayWhyGrey(() => _choice.Target.IsMaximumLevel ? "top.upgrade.office" : "hint.upgrade.office");
    }

    public void Activate(UpgradeChoice choice)
    {
        _choice = choice;
        // Being offered here counts as having been seen, picked or not.
        foreach (var module in choice.Offered) module.IsNew = false;
        Refresh();
        ScrollToTop();
        Activate();
    }

    /// <summary>
    /// Takes the same path as a click in the grid. The material must be a module, or the cast
    /// throws.
    /// </summary>
    public void Pick(IOfficeItem material)
    {
        _choice.Toggle((PlayerOfficeModuleItem)material);
        Refresh();
    }

    public void Refresh()
    {
        var module = _choice.Target;
        int points = _choice.Points, reached = module.GetLevelReachedWithPoints(points);

        _head.Show(module, reached);
        _levelText.Say(OfficeWords.Level(reached));
        // If level 5 of 10 is reached, this says 6; at 10 it says that the maximum is reached.
        _nextLevelText.Say(reached < module.MaximumLevel ? OfficeWords.Level(reached + 1) : "max.lvl.module");
        _levelProgressBar.Tint = points > 0 ? Tint.Green : Tint.Blue;
        // 40 points give a green bar with "+40"; without points it is blue and has no text.
        _levelProgressBar.Show(module.GetUpgradeProgressAfterUpgrading(points), points > 0 ? $"+{points}" : "");
        UpgradeButton.Interactable = _choice.Picked.Length > 0;
        _hint.Say(_choice.Offered.Any() ? "hint.upgrade.office" : "nothing.upgrade.office");
        ShowCells([.. _choice.Offered.Select(offered => OfficeCell.Of(offered) with { IsSelected = _choice.IsPicked(offered) })], LeastCells);
    }
}
