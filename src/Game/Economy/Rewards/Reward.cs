using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Something that the player can get. <see cref="KindOf"/> knows all texts of the sheets that mean one; each kind is a class below it, which says
/// how it looks and gives it to the player.
/// </summary>
/// <param name="icon">What the art calls its picture.</param>
/// <param name="name">The key of its name; without one the hint is the name.</param>
/// <param name="hint">The key of what an offer tells of it, if that is more than the picture does.</param>
public abstract class Reward(string icon, Rarity rarity = Rarity.Rare, string? name = null, string? hint = null)
{
    /// <summary>As the sheet has it.</summary>
    public string Text { get; private set; } = "";

    public string Icon => icon;

    public Rarity Rarity => rarity;

    public virtual Phrase Name => name ?? hint;

    public Phrase Hint => hint;

    /// <summary>However a sheet has written it, equal rewards have the same.</summary>
    public virtual string Key => Text;

    /// <summary>The frame of its picture on a card; none for money.</summary>
    public virtual string? Frame => $"rarity/{rarity.Name()}.cell";

    /// <summary>The part of a blueprint that is shown in place of its picture.</summary>
    public virtual FragmentPart? Part => null;

    /// <summary>False while there is no manager who could get it.</summary>
    internal virtual bool CanPay => true;

    public static bool IsKnown(string text) => Parse(text) is not ShownReward;

    /// <summary>The picture of whatever has such a name; null for an unknown one.</summary>
    public static string? IconOf(string text) => Parse(text) is var reward and not UnknownReward ? reward.Icon : null;

    /// <param name="text">Of a sheet, or that of a card which shows a reward.</param>
    public static Reward Parse(string text)
    {
        var reward = ShownReward.Find(text) ?? KindOf(LootKeys.IdOf(text));
        reward.Text = text;
        return reward;
    }

    public override bool Equals(object? obj) => obj is Reward other && Key.Equals(other.Key, StringComparison.OrdinalIgnoreCase);

    public override int GetHashCode() => StringComparer.OrdinalIgnoreCase.GetHashCode(Key);

    /// <summary>How a card writes so many of it.</summary>
    public virtual Phrase Write(double count) => Phrase.Plain("×" + Utils.ShortStringRound(count));

    /// <summary>The player has it from now on; the payout notes what is to be shown.</summary>
    internal abstract void Pay(Payout payout, int count);

    /// <summary>The sheets are not of one mind about capitals, so these do not matter.</summary>
    private static Reward KindOf(string text) => text.ToLowerInvariant() switch
    {
        "hard" => new CrystalReward(),
        "coinsmanagers" or "coinsmanager" => new ManagerCoinReward(),
        "prestigemedals" or "medalprestige" or "medals" => new MedalReward(),
        "minigametickets" => new ChestTicketReward(),
        "ads.skip" or "adskipticket" => new CouponReward(),
        "cubes" or "dicegamemove" => new DiceMoveReward(),
        "rank" or "battlepasspoints" => new PassPointReward(),
        "bm1" or "buildmaterial1" => new MaterialReward("material/wood", "material1.workshop", ProductType.BuildMaterial1),
        "bm2" or "buildmaterial2" => new MaterialReward("material/bricks", "material2.workshop", ProductType.BuildMaterial2),
        "fragmentprints" => new FragmentReward(),
        "cardmanagerssales" => new DrawnCardReward(CardPool.Sales, "rarity/epic.card", Rarity.Epic, "card.sales.events", "offer.hint.cards.sales"),
        "cardmanagersproduction" => new DrawnCardReward(CardPool.Production, "rarity/rare.card", hint: "offer.hint.cards.production"),
        "cardmanagersworkshop" => new DrawnCardReward(CardPool.Workshop, "rarity/rare.card", hint: "offer.hint.cards.workshop"),
        "cardmanagerslegendary" =>
            new DrawnCardReward(CardPool.Legendary, "rarity/legendary.card", Rarity.Legendary, "card.legendary.events", "offer.hint.cards.legendary"),
        var name when name.Contains("soft") =>
            new MoneyReward(Enum.GetValues<CityEventType>()[1..].FirstOrDefault(city => name.Contains(city.LowerName()))),
        var name when name.StartsWith("managercoins", StringComparison.Ordinal) => new ManagerCoinReward(),
        var name when name.Contains("lootbox") => new BoxReward(text),
        var name when name.Contains(".manager") => new ManagerCardReward(text),
        var name when name.StartsWith("skiptime", StringComparison.Ordinal) => new TimeSkipReward(),
        var name when name.StartsWith("office_", StringComparison.Ordinal) => new OfficeReward(name.Split('_')),
        var name when name == "print" || BlueprintLooks.All.ContainsKey(name) => new WholeBlueprintReward(BlueprintLooks.Of(text)),
        _ => new UnknownReward(),
    };
}

/// <summary>What a balance counts: its card is the bare picture with the amount.</summary>
internal abstract class CurrencyReward(string icon, Rarity rarity = Rarity.Rare, string? name = null) : Reward(icon, rarity, name)
{
    public override string? Frame => null;

    public override Phrase Write(double count) => Phrase.Plain(Utils.ShortStringRound(count));
}

/// <summary>The money of the factory or of a city.</summary>
internal sealed class MoneyReward(CityEventType city) : CurrencyReward(Money.CoinOf(city), Rarity.Common, "coins.lootboxes")
{
    public override Phrase Write(double count) => count < 100 ? Phrase.Plain(Utils.ShortStringWithDot(count)) : base.Write(count);

    internal override void Pay(Payout payout, int count) => payout.AddMoney(count);
}

internal sealed class CrystalReward() : CurrencyReward("currency/hard", name: "crystals.lootboxes")
{
    [Inject] private IHardCurrency _crystals = null!;

    public override string Key => LootKeys.Hard;

    internal override void Pay(Payout payout, int count)
    {
        var (group, action, thing, by) = payout.Source;
        _crystals.AddHardCurrency(group, action, thing, count, by);
        payout.Note(this, count, $"Hard{count}");
    }
}

internal sealed class ManagerCoinReward() : CurrencyReward("currency/manager", name: "managercoins.lootboxes")
{
    [Inject] private IManagerPointCurrency _coins = null!;

    public override string Key => LootKeys.ManagerCoins;

    internal override void Pay(Payout payout, int count)
    {
        var (_, action, thing, by) = payout.Source;
        _coins.AddManagerPointCurrency(payout.Source.CoinsGroup, action, thing, count, by, sendStats: true);
        payout.Note(this, count, $"CoinsManager{count}");
    }
}

internal sealed class MedalReward() : CurrencyReward("currency/medal", name: "medals.statistics")
{
    [Inject] private IMedalCurrency _medals = null!;

    public override string Key => "prestigemedals";

    internal override void Pay(Payout payout, int count)
    {
        var (group, action, thing, _) = payout.Source;
        _medals.AddMedalCurrency(group, action, thing, count);
        payout.Note(this, count);
    }
}

/// <summary>Games of chests.</summary>
internal sealed class ChestTicketReward() : CurrencyReward("ticket/minigame", name: "miniGame.ticket")
{
    [Inject] private IMiniGameTicketsCurrency _tickets = null!;

    internal override void Pay(Payout payout, int count)
    {
        var (group, action, _, by) = payout.Source;
        _tickets.AddMiniGameTicketsCurrency(group, action, by, count);
        payout.Note(this, count, $"{Text}x{count}");
    }
}

/// <summary>Coupons that take the place of adverts.</summary>
internal sealed class CouponReward() : CurrencyReward("ticket/advert", Rarity.Epic, "ADScoupon.shop")
{
    [Inject] private IAdSkipTickets _coupons = null!;
    [Inject] private IAnalyticsController _analytics = null!;

    public override string Key => "adskipticket";

    internal override void Pay(Payout payout, int count)
    {
        _coupons.AddTickets(count);
        _analytics.OnCouponGet(payout.Source.By, "cascade offer", count);
        payout.Note(this, count);
    }
}

internal sealed class DiceMoveReward() : Reward("dice/move", Rarity.Epic, "dice.hud", "offer.hint.dice")
{
    [Inject] private IDiceGame _diceGame = null!;
    [Inject] private IAnalyticsController _analytics = null!;

    public override string Key => "dicegamemove";

    internal override void Pay(Payout payout, int count)
    {
        var (group, action, thing, _) = payout.Source;
        _diceGame.CollectGameMoves(count);
        _analytics.OnDiceGameMoveCollect(group, action, thing, count);
        payout.Note(this, count, $"Cubes{count}");
    }
}

internal sealed class PassPointReward() : Reward("event/battlepass", Rarity.Legendary, "rank.battle.pass.offer")
{
    [Inject] private IBattlePassPurchase _battlePass = null!;

    public override string Key => "battlepasspoints";

    internal override void Pay(Payout payout, int count)
    {
        _battlePass.AddPoints(count);
        payout.Note(this, count, $"RankBattlePass{count}");
    }
}

/// <summary>Wood or bricks for the workshop.</summary>
internal sealed class MaterialReward(string icon, string name, ProductType material) : Reward(icon, name: name)
{
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private IAnalyticsController _analytics = null!;

    public override string Key => $"{material}";

    internal override void Pay(Payout payout, int count)
    {
        var (group, action, thing, _) = payout.Source;
        bool isWood = material == ProductType.BuildMaterial1;
        _workshop.AddPurchasedMaterials(material, count);
        _analytics.OnBuildingMaterial(true, group, action, thing, isWood ? count : 0, isWood ? 0 : count);
        payout.Note(this, count, $"{(isWood ? "BM1" : "BM2")}x{count}");
    }
}

/// <summary>A time skip waits in the shop until the player uses it.</summary>
internal sealed class TimeSkipReward() : Reward("reward/timeskip", name: "skiptime.events")
{
    public int Minutes => Text.ExtractInt() switch
    {
        1 => 10,
        2 => 30,
        3 => 60,
        _ => throw new InvalidOperationException($"Nobody knows how much time \"{Text}\" skips."),
    };

    public override Phrase Write(double count) => Phrase.Plain("{0}{1}{2}", Minutes, Phrase.Of("minutes"), count > 1 ? $" ×{count:0}" : "");

    internal override void Pay(Payout payout, int count) => payout.AddHeld(Text, count);
}

internal sealed class BoxReward(string id) : Reward(IconOfBox(id), RarityOf(id), id + ".name")
{
    [Inject] private ILootboxes _lootboxes = null!;
    [Inject] private IAnalyticsController _analytics = null!;

    /// <summary>The others wait in the shop, which has no place for these.</summary>
    public bool OpensAtOnce { get; set; } = id.Contains("Legendary") || id.Contains("Trees") || id.Contains("ModuleEx");

    internal override void Pay(Payout payout, int count)
    {
        var (group, action, thing, by) = payout.Source;
        _analytics.OnLootboxAction(group, action, thing, id, count, by);
        if (!OpensAtOnce)
        {
            payout.AddHeld(id, count);
            return;
        }
        var reason = Enum.TryParse(by, out LootboxActionBy known) ? known : LootboxActionBy.free;
        for (int i = 0; i < count; i++) payout.Open(_lootboxes.Generate(id, reason));
        payout.Content.Add(id);
    }

    private static string IconOfBox(string id) =>
        Enum.TryParse(id, ignoreCase: true, out LootboxesType _) ? LootboxView.ModelOf(id) : "reward/lootbox";

    private static Rarity RarityOf(string id) => id.Contains("Legendary") ? Rarity.Legendary : id.Contains("Free") ? Rarity.Rare : Rarity.Epic;
}

/// <summary>Cards of one manager.</summary>
internal sealed class ManagerCardReward(string id) : Reward(ManagerIds.FaceOf(id), ManagerIds.RarityOf(id), ManagerIds.NameKeyOf(id))
{
    [Inject] private ICardInventory _cards = null!;
    [Inject] private IGetManager _managers = null!;

    public override string Key => LootKeys.Of(LootKeys.ManagerCard, id);

    public override string? Frame => $"rarity/{Rarity.Name()}";

    internal override bool CanPay => _managers.GetManagerByID(id) is not null;

    internal override void Pay(Payout payout, int count)
    {
        _cards.CollectCards(id, count);
        payout.Note(this, count);
    }
}

/// <summary>Whose cards can be drawn.</summary>
internal enum CardPool
{
    Sales,
    Production,
    Workshop,
    Legendary,
}

/// <summary>Cards for managers whom chance chooses, each for another one.</summary>
internal sealed class DrawnCardReward(CardPool pool, string icon, Rarity rarity = Rarity.Rare, string? name = null, string? hint = null)
    : Reward(icon, rarity, name, hint)
{
    [Inject] private ISalesManagers _sales = null!;
    [Inject] private IManufacturerManagers _machines = null!;
    [Inject] private IWorkshopManagers _workshop = null!;
    [Inject] private IVipManagers _legends = null!;

    public CardPool Pool => pool;

    /// <summary>The ids of those who may get one.</summary>
    public string[] Managers
    {
        get => field ?? pool switch
        {
            CardPool.Sales => _sales.GetActiveSalesManagersStr,
            CardPool.Production => _machines.GetUnlockedManufacturerManagerStrArr,
            CardPool.Workshop => Array.ConvertAll(_workshop.GetAllWorkshopManagers, static manager => manager.ID),
            _ => Array.ConvertAll(_legends.GetAllAvailableVipManagers, static manager => manager.ID),
        };
        set;
    }

    internal override bool CanPay => Managers.Length > 0;

    internal override void Pay(Payout payout, int count) => payout.AddDrawnCards(Managers, count);
}

/// <summary>Fragments of blueprints that the player has.</summary>
internal sealed class FragmentReward() : Reward("reward/fragment", Rarity.Epic, "fragment.lootboxes", "offer.hint.fragments")
{
    [Inject] private IWorkshop _workshop = null!;

    internal override bool CanPay => _workshop.AvailableBlueprints is { Length: > 0 };

    internal override void Pay(Payout payout, int count)
    {
        for (int i = 0; i < count; i++)
        {
            string blueprint = _workshop.AvailableBlueprints!.RandomElement(), fragment = _workshop.GetRandomBlueprintFragment(blueprint);
            _workshop.AddBlueprintFragment(blueprint, fragment);
            payout.Note(Parse("fragment#" + fragment), 1);
        }
    }
}

/// <summary>All fragments of a blueprint.</summary>
internal sealed class WholeBlueprintReward(BlueprintInfoItem look) : Reward(look.Model, Rarity.Legendary, look.LocKey, "offer.hint.blueprint")
{
    [Inject] private IWorkshop _workshop = null!;

    public override string Key => Text.ToLowerInvariant();

    /// <summary>There is one of each.</summary>
    public override Phrase Write(double count) => default;

    internal override void Pay(Payout payout, int count)
    {
        _workshop.AddAllBlueprintFragments(Text);
        payout.Note(this, count);
    }
}

/// <summary>Things for the office that chance chooses, such as "Office_Epic_set".</summary>
/// <param name="parts">Of the text: "office", the rarity, and "set" or "recipe" if it is no single thing.</param>
internal sealed class OfficeReward(string[] parts) : Reward(
    parts[^1] switch { "set" => "office/sofa", "recipe" => "reward/recipe", _ => "reward/module" },
    Enum.TryParse(parts[1], ignoreCase: true, out Rarity rarity) ? rarity : Rarity.Rare,
    hint: $"tooltip.{parts[1]}.{(parts.Length > 2 ? parts[2] : "module")}")
{
    [Inject] private IPlayerOfficeInventory _office = null!;

    internal override void Pay(Payout payout, int count)
    {
        List<(double Amount, string Type)> drawn = [];
        _office.ClaimPlayerOfficeReward(Text, count, drawn);
        foreach (var (amount, thing) in drawn) payout.Note(Parse(thing), amount, $"{thing}x{amount}");
    }
}
