using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A blueprint in the list: what its orders take and bring, or what is still missing to open it.</summary>
public sealed class WorkshopBlueprintPanel : Component, ILayout
{
    private Area _card = null!, _facts = null!, _lock = null!;
    private BlueprintHeadline _headline = null!;
    private WorkshopRequiredMaterialsPanel _requiredMaterials = null!;
    private WorkshopGosSetter _dollarSetter = null!;
    private TimerTag _buildTime = null!;
    private TextLabel _requirementText = null!;
    private Sign _level = null!, _attentionIcon = null!;
    private Button _upgradeButton = null!, _iconButton = null!;

    public void Build(Area area)
    {
        _card = area.AsColumn().FitHeight().CardColumn();
        _headline = _card.Add<BlueprintHeadline>();
        _iconButton = _headline.Tile.AsButton();
        _level = _headline.Tile.Plaque().At(0, -Gap.Small, from: Corner.Bottom);
        _facts = _headline.Notes.Row(align: TextAlign.Right).Fill();
        _dollarSetter = WorkshopGosSetter.Coins(_facts);

        var foot = _card.Row(Gap.Medium).Sized(height: 132);
        var terms = foot.Column(Gap.Tight).Fill();
        _requiredMaterials = terms.Row().Add<WorkshopRequiredMaterialsPanel>();
        _buildTime = terms.Row().TimerTag("time.order.workshop", textSize: TextSize.Body);
        _lock = terms.Row();
        _lock.Icon("sign/lock", 54);
        _requirementText = _lock.Heading(size: TextSize.Medium).Fill();
        _upgradeButton = foot.Button(default).Sized(290).Named("upgrade");
        _attentionIcon = _upgradeButton.Badge();
    }

    public void SetButtonListeners(Action onUpgrade, Action onIconClick)
    {
        _upgradeButton.Clicked.Add(onUpgrade);
        _iconButton.Clicked.Add(onIconClick);
    }

    public void SetInfo(BlueprintStatus status)
    {
        var (blueprint, mods, bonus, isUpgradable, _, _) = status;
        bool isOpened = blueprint.IsOpened, isInReach = blueprint.Snapshot.State != BlueprintState.Locked;
        _card.Recolour(isUpgradable ? Tint.Yellow : isInReach ? Tint.White : Tint.Grey);
        _headline.Show(blueprint, bonus);
        _level.Say(isOpened ? Phrase.Of("lvl.progress.builds", blueprint.Snapshot.Level) : default);
        _facts.SetActiveOptimize(isOpened);
        _dollarSetter.SetAmount(blueprint.Data.DollarsCount);
        _requiredMaterials.Show(isOpened ? MaterialAmounts.Of(blueprint.Data.CalculateRequirements(mods.ProductMod, null)) : null);
        _buildTime.Object.Parent!.SetActive(isOpened);
        _buildTime.Show(Phrase.Time((long)(blueprint.Data.BaseDuration / mods.TimeMod * 60), TimeFormatter.TimeType.Hours));
        _lock.SetActiveOptimize(!isOpened);
        _requirementText.Say(RequirementOf(status));
        _iconButton.Interactable = isInReach;
        _upgradeButton.SetActiveOptimize(isInReach);
        _upgradeButton.Say(DeedOf(blueprint));
        _upgradeButton.Look.Tint = isUpgradable ? Tint.Green : Tint.Blue;
        _attentionIcon.SetActiveOptimize(isUpgradable);
    }

    private static Phrase RequirementOf(BlueprintStatus status)
    {
        if (status.Blueprint.Snapshot is { State: BlueprintState.Locked } snapshot) return snapshot.Condition;
        return status.OrdersToEarn is { } orders
            ? Phrase.Of("condition.task.workshop", status.CompletedOrders, orders)
            : Phrase.Of("condition.unlock.workshop", status.Blueprint.Upgrades.Fragments);
    }

    private static Phrase DeedOf(Blueprint blueprint) =>
        blueprint.IsMaxLevel ? "maxlevel.notion.small"
        : blueprint.IsOpened ? "upgrade.UI"
        : blueprint.IsFragmentsEnoughToUpgrade ? "unlock.button.workshop"
        : Phrase.Plain(Money.Of("reward/fragment", $"{blueprint.FragmentsOwned}/{blueprint.Upgrades.Fragments}"));
}
