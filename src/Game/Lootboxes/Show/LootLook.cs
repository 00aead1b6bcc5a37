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

    /// <param name="id">Its own or that of its recipe.</param>
    public static LootLook OfModule(PlayerOfficeModuleData module, string id, string amount) =>
        new(OfficeWords.IconOf(id), module.Rarity.Look(), OfficeWords.NameOf(module, id), amount)
        {
            Sort = module.Rarity.Title(),
        };

    public static LootLook OfTree(string id, (string Icon, Rarity Rarity, int Level) look, string amount) =>
        new(look.Icon, look.Rarity, "name." + id, amount) { Sort = SortOf(look.Rarity), Level = LevelOf(look.Level) };

    public static Phrase SortOf(Rarity rarity) => $"{rarity.Name()}.rarity.managers";

    public static Phrase LevelOf(int level) => level > 0 ? Phrase.Of("lvl.managers", level) : default;
}

/// <summary>Finds the looks of what lay in a box.</summary>
internal sealed class LootLooks(StringKeyArray<PlayerOfficeModuleData> modules)
{
    [Inject] private IGetManager _managers = null!;
    [Inject] private ITrees _trees = null!;

    public LootLook Of(KeyValuePair<string, double> loot)
    {
        string id = LootKeys.IdOf(loot.Key), amount = Utils.ShortString(Math.Floor(loot.Value));
        return LootKeys.KindOf(loot.Key) switch
        {
            LootKeys.Soft => new("currency/soft", Rarity.Common, "coins.lootboxes", amount),
            LootKeys.Hard => new("currency/hard", Rarity.Rare, "crystals.lootboxes", amount),
            LootKeys.ManagerCoins => new("currency/manager", Rarity.Rare, "managercoins.lootboxes", amount),
            LootKeys.ManagerCard => OfManager(id, amount),
            LootKeys.Fragment => LootLook.OfFragment(id, amount),
            LootKeys.TreeCard => LootLook.OfTree(id, _trees.GetTreeLook(id), amount),
            _ => LootLook.OfModule(modules[id.Replace("Recipe", "")], id, amount),
        };
    }

    /// <summary>A box that was filled in another city holds people who are not here.</summary>
    private LootLook OfManager(string id, string amount) => _managers.GetManagerByID(id) is { } manager
        ? new(manager.IconID, manager.CardRarity.Look(), manager.NameID, amount)
        {
            Sort = LootLook.SortOf(manager.CardRarity.Look()), Level = LootLook.LevelOf(manager.Level),
            Cards = (manager.CardProgress(), ManagerWords.CardsOf(manager)),
        }
        : new(ManagerIds.FaceOf(id), ManagerIds.RarityOf(id), ManagerIds.NameKeyOf(id), amount) { Sort = LootLook.SortOf(ManagerIds.RarityOf(id)) };
}
