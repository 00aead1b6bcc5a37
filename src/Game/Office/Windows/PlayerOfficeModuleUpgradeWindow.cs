using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Lets the player feed spare modules to one, and shows beforehand where they take it.</summary>
[Window]
public sealed partial class PlayerOfficeModuleUpgradeWindow : PlayerOfficeInventoryScrollWindow
{
    /// <summary>Four rows fill the window.</summary>
    private const int LeastCells = 20;

    private ModuleHead _head = null!;
    private TextLabel _levelText = null!, _nextLevelText = null!;
    private PickingHint _hint = null!;
    private Bar _levelProgressBar = null!;
    private Button _pickButton = null!;
    private UpgradeChoice _choice = null!;

    public PlayerOfficeModuleUpgradeWindow() => ReplaceOthers = false;

    public Button UpgradeButton { get; private set; } = null!;

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        ItemTapped.Add(Pick);
        _pickButton.Clicked.Add(() =>
        {
            if (_choice.CanPickMore) _choice.PickForNextLevel();
            else _choice.PutAllBack();
            Refresh();
        });
        UpgradeButton.Clicked.Add(() =>
        {
            _choice.Upgrade();
            Refresh();
        });
        _pickButton.SayWhyGrey(() => WhyNot("kept.upgrade.office"));
        UpgradeButton.SayWhyGrey(() => WhyNot("hint.upgrade.office"));
    }

    public void Activate(UpgradeChoice choice)
    {
        _choice = choice;
        foreach (var module in choice.Offered) module.IsNew = false;
        Refresh();
        ScrollToTop();
        Activate();
    }

    public void Pick(IOfficeItem material)
    {
        _choice.Toggle((PlayerOfficeModuleItem)material);
        Refresh();
    }

    public void Refresh()
    {
        var module = _choice.Target;
        int points = _choice.Points, reached = module.GetLevelReachedWithPoints(points);

        _head.Show(module, _choice.Office, reached);
        _levelText.Say(OfficeWords.Level(reached));
        _nextLevelText.Say(reached < module.MaximumLevel ? OfficeWords.Level(reached + 1) : "max.lvl.module");
        _levelProgressBar.Tint = points > 0 ? Tint.Green : Tint.Blue;
        var progress = module.GetProgressAfterUpgrading(points);
        _levelProgressBar.Show(progress is var (has, needs) ? has / (float)needs : 1);
        _levelProgressBar.Label.Say(progress is var (gained, asked) ? Phrase.Of("points.upgrade.office", gained, asked) : default);
        bool canPutBack = !_choice.CanPickMore && points > 0;
        _pickButton.Interactable = _choice.CanPickMore || canPutBack;
        _pickButton.Say(canPutBack ? "back.upgrade.office"
            : _choice.CanPickMore && !_choice.IsLevelInReach ? "all.upgrade.office"
            : Phrase.Of("pick.upgrade.office", Math.Min(reached + 1, module.MaximumLevel)));
        UpgradeButton.Interactable = _choice.IsReady;
        UpgradeButton.Say(points > 0 && reached == module.Level ? Phrase.Of("add.upgrade.office", points) : "upgrade.builds");

        var cells = _choice.Offered.Select(CellOf).ToArray();
        ShowCells(cells, LeastCells);
        var task = _choice.Picked is { Length: > 0 } picked ? Phrase.Of("picked.upgrade.office", picked.Length) : "hint.upgrade.office";
        _hint.Show(_choice, cells.Length == 0 ? "nothing.upgrade.office"
            : Array.Exists(cells, static cell => cell.IsAwaited) ? Phrase.Plain("{0}\n{1}", task, Phrase.Of("awaited.upgrade.office"))
            : task);
    }

    /// <param name="usual">When there is something to pick.</param>
    private Phrase WhyNot(Phrase usual) =>
        _choice.Target.IsMaximumLevel ? "top.upgrade.office"
        : !_choice.Offered.Any() ? "nothing.upgrade.office"
        : usual;

    private OfficeCell CellOf(PlayerOfficeModuleItem offered) =>
        OfficeCell.Of(offered) with { IsSelected = _choice.IsPicked(offered), IsAwaited = _choice.IsMissed(offered) };
}
