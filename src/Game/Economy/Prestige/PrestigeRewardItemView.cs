/*
 * Turns the data of one reward into an icon, a name and a sticker, on the parts that Build has
 * made. Build must therefore have run before Show.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One thing that a tier unlocks.</summary>
public sealed partial class PrestigeRewardItemView : Component
{
    /// <summary>Icon and name by <see cref="PrestigeRewardType"/>.</summary>
    private static readonly (string Icon, string LocKey)[] _rewardSprites =
    [
        ("production/tank", "tank.name"), ("production/oven", "oven.name"), ("production/slicer", "slicer.name"),
        ("production/temperer", "temperer.name"), ("sign/build", "site.unlock.prestige"), ("workshop/hall", "workshop.unlock.prestige"),
        ("reward/unknown", ""), ("reward/blueprint", ""),
        (Tree.IconOf("Common_Tree"), "name.Common_Tree"), (Tree.IconOf("Common_Tree_1"), "name.Common_Tree_1"),
    ];

    /// <summary>Nothing of it is new any more.</summary>
    private bool _isBuilt;

    public void Show(PrestigePanelView.PrestigeRewardItemData reward, IWorkshop workshop)
    {
        // A blueprint is looked up in the workshop by AddName. Other types use their enum number
        // as the index, so the table must keep the order of the enum: Workshop1 is 4 and gets
        // "sign/build".
        var (icon, key) = reward.Type == PrestigeRewardType.Blueprint ? workshop.GetBlueprintInfo(reward.AddName) : _rewardSprites[(int)reward.Type];
        _rewardIcon.Sprite = Get<Area>()!.Theme.Sprite(icon);
        _tooltipText.Say(key);
        // The count is shown on built tiers too, for example "+3", while a new reward of a built
        // tier gets no sticker.
        if (!reward.IsNew) AddSticker(Phrase.Plain($"+{reward.Count}"), Tint.Blue);
        else if (!_isBuilt) AddSticker("new.unlock.prestige", Tint.Green);
    }
}
