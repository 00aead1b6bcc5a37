namespace Velmora.Game;

/// <summary>How one reward of a box is shown.</summary>
/// <param name="Amount">As it is written, without a sign.</param>
public sealed record LootLook(string Icon, Rarity Rarity, Phrase Name, string Amount)
{
    /// <summary>What sort of thing it is, such as "Epic"; none for money.</summary>
    public Phrase Sort { get; init; }

    /// <summary>Where its sort is not shown, a part must not be taken for the whole.</summary>
    public Phrase Caption { get => field.IsEmpty ? Name : field; init; }

    public Phrase Level { get; init; }

    /// <summary>The part of a blueprint that is shown in place of its icon.</summary>
    public FragmentPart? Fragment { get; init; }

    /// <summary>The player had none of it.</summary>
    public bool IsNew { get; init; }

    /// <summary>How near the cards that the player has now bring the next level.</summary>
    public (float Share, Phrase Text)? Cards { get; init; }

    /// <summary>Money is an amount, all else so many pieces.</summary>
    public string Count => Sort.IsEmpty ? Amount : "×" + Amount;

    public static LootLook OfFragment(string id, string amount)
    {
        var blueprint = BlueprintLooks.Of(BlueprintFragment.BlueprintOf(id));
        return new(blueprint.Model, Rarity.Rare, blueprint.LocKey, amount)
        {
            Sort = "fragment.lootboxes", Caption = RewardInfo.NameOfPart("fragment.lootboxes", blueprint), Fragment = FragmentPart.Of(id),
        };
    }
}

/// <summary>Finds the looks of what lay in a box.</summary>
internal sealed class LootLooks(StringKeyArray<PlayerOfficeModuleData> modules)
{
    [Inject] private IGetManager _managers = null!;
    [Inject] private ITrees _trees = null!;
    [Inject] private IWorkshop _workshop = null!;

    public LootLook Of(KeyValuePair<string, double> loot)
    {
        string id = LootKeys.IdOf(loot.Key), amount = Utils.ShortString(Math.Floor(loot.Value));
        return LootKeys.KindOf(loot.Key) switch
        {
            LootKeys.Soft => new("currency/soft", Rarity.Common, "coins.lootboxes", amount),
            LootKeys.Hard => new("currency/hard", Rarity.Rare, "crystals.lootboxes", amount),
            LootKeys.ManagerCoins => new("currency/manager", Rarity.Rare, "managercoins.lootboxes", amount),
            LootKeys.ManagerCard => OfManager(id, amount),
            LootKeys.Fragment => LootLook.OfFragment(id, amount) with { IsNew = _workshop.GetBlueprintFragmentCount(id) <= loot.Value },
            LootKeys.TreeCard => OfTree(id, amount),
            _ => OfModule(id, amount),
        };
    }

    private static Phrase SortOf(Rarity rarity) => $"{rarity.Name()}.rarity.managers";

    private static Phrase LevelOf(int level) => level > 0 ? Phrase.Of("lvl.managers", level) : default;

    /// <summary>A box that was filled in another city holds people who are not here.</summary>
    private LootLook OfManager(string id, string amount) => _managers.GetManagerByID(id) is { } manager
        ? new(manager.IconID, manager.CardRarity.Look(), manager.NameID, amount)
        {
            Sort = SortOf(manager.CardRarity.Look()), Level = LevelOf(manager.Level), Cards = (manager.CardProgress(), ManagerWords.CardsOf(manager)),
        }
        : new(ManagerIds.FaceOf(id), Rarity.Rare, ManagerIds.NameKeyOf(id), amount) { Sort = SortOf(Rarity.Rare) };

    private LootLook OfTree(string id, string amount)
    {
        var (icon, rarity, level) = _trees.GetTreeLook(id);
        return new(icon, rarity, "name." + id, amount) { Sort = SortOf(rarity), Level = LevelOf(level) };
    }

    private LootLook OfModule(string id, string amount)
    {
        var module = modules[id.Replace("Recipe", "")];
        return new(OfficeWords.IconOf(id), module.Rarity.Look(), module.Title(), amount) { Sort = module.Rarity.Title() };
    }
}
