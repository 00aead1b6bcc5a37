/*
 * Turns a TradePostCard into what the player sees, and passes button presses on by post id. Show
 * sets what both states share, then hands over to ShowBuilt or ShowPlanned, and ShowBuilt goes on
 * to ShowManager if the post has a manager. The same view serves one post after another, so each
 * call must set again whatever an earlier post may have changed.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The card of a trade post: what it earns, what it does for the factory, who runs it, and its next level.</summary>
public sealed partial class ParkBuildingView : Component
{
    private ParkTradePost? _post;

    /// <summary>Hears the id of the post.</summary>
    public Listeners<string> UpgradeClicked { get; } = new();

    /// <inheritdoc cref="UpgradeClicked"/>
    public Listeners<string> BuildClicked { get; } = new();

    public void Show(TradePostCard card)
    {
        // Kept for the button handlers, which need to know whose card is showing.
        var post = _post = card.Post;
        var look = BlueprintLooks.Of(post.ID);
        // The order matters: an affordable upgrade wins over merely being unlocked, and grey is
        // left for locked posts.
        _card.Recolour(card.CanUpgrade ? Tint.Yellow : post.IsUnlocked ? Tint.White : Tint.Grey);
        _ground.Recolour(post.IsBuilt ? look.Ground : Tint.Grey);
        _ground.Sized(height: post.IsBuilt ? BuiltHeight : PlannedHeight);
        _buildingIcon.Sprite = Sprites.Get(look.Model);
        _buildingIcon.SetGrayscale(!post.IsBuilt);
        _name.Say(look.LocKey);
        _plannedName.Say(look.LocKey);
        _level.Say(post.IsBuilt ? Phrase.Of("lvl.managers", post.Level) : default);
        _cycleLength.Object.SetActive(post.IsBuilt);
        _new.Object.SetActive(post.CanBeBuilt);
        _built.Object.SetActive(post.IsBuilt);
        _planned.Object.SetActive(!post.IsBuilt);

        if (post.IsBuilt) ShowBuilt(card);
        else ShowPlanned(card);
    }

    protected override void OnCreate()
    {
        // The handlers read the field at the moment of the click, so adding them once is enough
        // for every post shown later. A card must have been shown before the first click.
        _upgradeButton.Clicked.Add(() => UpgradeClicked.Raise(_post!.ID));
        _buildButton.Clicked.Add(() => BuildClicked.Raise(_post!.ID));
        _managerButton.Clicked.Add(() => ManagerPanel.OpenWindowOf(_post!.Manager));
    }

    /// <summary>What a post helps, as a picture.</summary>
    private static string BonusIcon(string id) => id switch
    {
        "BasePrint" => "sign/oven",
        "Print2" => "sign/ordertruck",
        "Print3" => "warehouse/hall",
        "Print4" => "sign/slicing",
        "Print5" => "sign/field",
        _ => "currency/income",
    };

    /// <summary>
    /// A negative value gives an empty phrase, which covers the -1 that stands for no next level. A
    /// factor keeps one or two decimals, so 2 becomes ×2.0 and 1.25 stays ×1.25; an upgrade cost of
    /// 0.15 becomes −15%.
    /// </summary>
    private static Phrase EffectText(ParkTradePostEffectType type, float value) => value < 0 ? default : type switch
    {
        ParkTradePostEffectType.Income or ParkTradePostEffectType.Speed => Phrase.Plain($"×{value:0.0#}"),
        ParkTradePostEffectType.UpgradeCost => Phrase.Plain($"−{value * 100:0}%"),
        ParkTradePostEffectType.Time => Phrase.Of("seconds.print.park", $"{value:0}"),
        _ => default,
    };

    private void ShowPlanned(TradePostCard card)
    {
        var post = card.Post;
        _ready.Object.SetActive(post.IsUnlocked);
        // The text key contains the post's id, as in promise.Print2.park, so each post needs its
        // own entry.
        _promise.Say(post.IsUnlocked ? $"promise.{post.ID}.park" : card.Condition);
        _buildButton.Object.SetActive(post.IsUnlocked);
        _lock.Object.SetActive(!post.IsUnlocked);
    }

    private void ShowBuilt(TradePostCard card)
    {
        var post = card.Post;
        // Cycle lengths are in minutes and the tag takes seconds: 90 becomes 5400.
        _cycleLength.Show(post.CycleLength * 60L);
        _income.Say("income.print.park", Money.Park(card.IncomePerHour));
        _bonusIcon.Sprite = Sprites.Get(BonusIcon(post.ID));
        _bonus.Say($"bonus.{post.ID}.park");
        _effect.Say(EffectText(post.EffectType, post.EffectValue), EffectText(post.EffectType, post.NextLevelEffectValue));

        // The cost is 0 at the highest level, which hides the button just when the top level label
        // appears.
        _upgradeButton.Object.SetActive(post.UpgradeCost > 0);
        _upgradeButton.Interactable = card.CanUpgrade;
        _upgradeButton.Text = Price.Counted("sign/experience", card.Experience, post.UpgradeCost);
        _attention.Object.SetActive(card.CanUpgrade);
        _tooltip.Object.SetActive(!card.CanUpgrade);
        _topLevel.Object.SetActive(post.IsMaxLevel);
        if (post.Manager is { } manager) ShowManager(manager);
    }

    private void ShowManager(IParkManager manager)
    {
        _manager.Icon.Sprite = Sprites.Get(manager.IconID);
        // Level 0 greys the manager's picture.
        _manager.Icon.SetGrayscale(manager.Level == 0);
        _automationOn.Object.SetActive(manager.IsAutomated);
        _automationOff.Object.SetActive(!manager.IsAutomated);
        // Until automation is possible, the line names the manager level it requires instead of
        // the manager's name and present level.
        _managerLevel.Say(manager.CanBeAutomated
            ? Phrase.Plain("{0}, {1}", Phrase.Of(manager.NameID), Phrase.Of("lvl.managers", manager.Level))
            : Phrase.Of("lvl.manager.print.park", manager.AutomationLevelRequirement));
    }
}
