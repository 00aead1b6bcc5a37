using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One blueprint with its fragments: opens it, or tells what its next level brings and costs.</summary>
[Window]
public sealed partial class WorkshopBlueprintFragmentPopup : PanelBase
{
    private TextLabel _title = null!, _level = null!, _tooltipText = null!;
    private Image _blueprintIcon = null!;
    private WorkshopGosSetter _starSetter = null!;
    private FragmentBoard _board = null!;
    private Area _rewardBlocks = null!, _maxLevel = null!;
    private NextValue _medalBlock = null!, _softBlock = null!, _hardBlock = null!, _expBlock = null!;
    private Button _upgradeButton = null!;

    public WorkshopBlueprintFragmentPopup() => ReplaceOthers = false;

    public string CurrentBlueprintID { get; private set; } = "";

    /// <summary>What a factor adds, in whole per cent.</summary>
    public static int ModToPercents(float? mod) => mod is { } factor ? (int)MathF.Round((factor - 1) * 100) : 0;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public void SetOnUpgradeButtonCallback(Action<string> callback) => _upgradeButton.Clicked.Add(() => callback(CurrentBlueprintID));

    public void Show(Blueprint blueprint, OrderBonus bonus, int medals, int managerPoints)
    {
        var look = BlueprintLooks.Of(blueprint.ID);
        CurrentBlueprintID = blueprint.ID;
        _title.Say(look.LocKey);
        _blueprintIcon.Sprite = Sprites.Get(look.Model);
        _blueprintIcon.SetGrayscale(!blueprint.IsOpened);
        _level.SetActiveOptimize(blueprint.IsOpened);
        _level.Say("lvl.progress.builds", blueprint.Snapshot.Level);
        _starSetter.SetAmount(blueprint.Data.StarsCount);
        _board.Show(blueprint);
        _tooltipText.Say("tooltip.upgrade.workshop", blueprint.Upgrades.Fragments);
        ShowRewards(blueprint, bonus);
        ShowPrice(blueprint, medals, managerPoints);
    }

    private static void ShowBonus(NextValue block, float now, float? next) =>
        block.Show($"+{ModToPercents(now)}%", ModToPercents(next) > 0 ? $"+{ModToPercents(next)}%" : null);

    private void ShowRewards(Blueprint blueprint, OrderBonus bonus)
    {
        var (now, next) = (blueprint.CurrentLevel, blueprint.NextLevel);
        _rewardBlocks.SetActiveOptimize(blueprint.IsOpened);
        ShowBonus(_medalBlock, now.MedalMod, next?.MedalMod);
        ShowBonus(_softBlock, now.SoftMod, next?.SoftMod);
        ShowBonus(_hardBlock, now.HardMod, next?.HardMod);
        _hardBlock.Object.Parent!.SetActive(blueprint.Data.PercentHard >= 1);
        _expBlock.Show($"{bonus.ExpOf(now)}", next is { Exp: > 0 } ? $"{bonus.ExpOf(next)}" : null);
    }

    private void ShowPrice(Blueprint blueprint, int medals, int managerPoints)
    {
        _maxLevel.SetActiveOptimize(blueprint.IsMaxLevel);
        _upgradeButton.SetActiveOptimize(!blueprint.IsMaxLevel);
        if (blueprint.NextLevel is not { } next) return;
        _upgradeButton.Interactable = blueprint.CanUpgrade(medals, managerPoints);
        _upgradeButton.Verb.SetActiveOptimize(blueprint.IsOpened);
        _upgradeButton.Say(blueprint.IsOpened
            ? Phrase.Plain(Price.Sum(
                Price.Counted("currency/medal", medals, next.MedalCost), Price.Counted("currency/manager", managerPoints, next.ManagerCoinsCost)))
            : "unlock.button.workshop");
    }
}
