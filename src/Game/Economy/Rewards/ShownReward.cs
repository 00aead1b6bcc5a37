using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What cards show, and no sheet pays: single things out of boxes, and what counts for one feature only.</summary>
internal class ShownReward(string icon, Rarity rarity, Phrase name) : Reward(icon, rarity)
{
    public override Phrase Name => name;

    public override string? Frame => Rarity == Rarity.Common ? null : base.Frame;

    internal override bool CanPay => false;

    /// <summary>None for what is another kind of reward.</summary>
    public static Reward? Find(string text)
    {
        string id = LootKeys.IdOf(text);
        if (id != text) return LootKeys.KindOf(text) switch
        {
            LootKeys.TreeCard => new TreeCard(id),
            LootKeys.OfficeModule => new ModuleReward(id, RewardEffect.OfficeModules[id.Replace(PlayerOfficeRecipeItem.Suffix, "")]),
            LootKeys.Fragment or "fragment" => new FragmentPartReward(id),
            _ => null,
        };
        return text.ToLowerInvariant() switch
        {
            "parksoft" => new ShownReward("currency/park", Rarity.Common, "credits.park"),
            "exp" => new ShownReward("sign/experience", Rarity.Common, "ExpWorkshop.effect"),
            "weekpoint" => new ShownReward(DailyRewardLooks.Point, Rarity.Common, "points.daily"),
            _ => ParkDecorations.IsId(text) ? new ShownReward(ParkDecorations.ModelOf(text), Rarity.Epic, text) : null,
        };
    }

    public override Phrase Write(double count) => Frame is null ? Phrase.Plain(Utils.ShortStringRound(count)) : base.Write(count);

    internal override void Pay(Payout payout, int count) => throw new NotSupportedException($"Nobody pays {Text}.");
}

/// <summary>A card of one sort of bush.</summary>
internal sealed class TreeCard(string id) : ShownReward(Tree.IconOf(id), id.Contains("Epic") ? Rarity.Epic : Rarity.Rare, "name." + id)
{
    public override string? Frame => $"rarity/{Rarity.Name()}";
}

/// <summary>A thing for the office, or its recipe.</summary>
internal sealed class ModuleReward(string id, PlayerOfficeModuleData module)
    : ShownReward(OfficeWords.IconOf(id), module.Rarity.Look(), OfficeWords.NameOf(module, id))
{
    public PlayerOfficeItemRarity Sort => module.Rarity;

    public override string? Frame => PlayerOfficeRecipeItem.IsRecipe(id) ? $"rarity/{Rarity.Name()}" : $"rarity/{Rarity.Name()}.cell";
}

/// <summary>One part of a blueprint.</summary>
internal sealed class FragmentPartReward(string id) : ShownReward(
    LookOf(id).Model, Rarity.Rare, Phrase.Fact("fragment.lootboxes", Phrase.Of(LookOf(id).LocKey)))
{
    /// <summary>The name of its blueprint.</summary>
    public Phrase Whole => LookOf(id).LocKey;

    public override FragmentPart? Part => FragmentPart.Of(id);

    private static BlueprintInfoItem LookOf(string id) => BlueprintLooks.Of(BlueprintFragment.BlueprintOf(id));
}

/// <summary>A text that no kind understands.</summary>
internal sealed class UnknownReward() : ShownReward("reward/unknown", Rarity.Common, default);
