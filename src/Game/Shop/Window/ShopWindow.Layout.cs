using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class ShopWindow : ILayout
{
    private readonly List<ShopSection> _sections = [];
    private TabBar _switches = null!;
    private ShopTab[] _tabs = [];

    public ShopSection Boxes { get; private set; } = null!;
    public ShopSection WorkshopBoxes { get; private set; } = null!;
    public ShopSection OfficeBoxes { get; private set; } = null!;
    public ShopSection DicePacks { get; private set; } = null!;
    public ShopSection HardPacks { get; private set; } = null!;
    public ShopSection SkipTimes { get; private set; } = null!;
    public ShopSection ManagerCoins { get; private set; } = null!;
    public AdSkipTicketsBlock Coupons { get; private set; } = null!;
    public ManagerCardsBlock ManagerCards { get; private set; } = null!;
    public ShopSection ParkBoxes { get; private set; } = null!;
    public ShopSection ParkSkipTimes { get; private set; } = null!;

    public ShopSection Decorations { get; private set; } = null!;

    /// <summary>The dice game keeps it up to date.</summary>
    public TextLabel DiceGameMovesCounter { get; private set; } = null!;

    public void Build(Area area)
    {
        var frame = area.FullWindow("shop.hud");
        _switches = frame.AddTabs(("offer/event", ""), ("menu/park", ""), ("reward/lootbox", ""), ("currency/hard", ""), ("reward/tree", ""));
        AddParkStage(_switches.Page((int)ShopTabSwitcherType.ParkOffers));
        _tabs =
        [
            new(_switches, ShopTabSwitcherType.FactoryOffers),
            new(_switches, ShopTabSwitcherType.ParkOffers, "locked.park.shop"),
            new(_switches, ShopTabSwitcherType.Lootboxes, "locked.lootboxes.shop"),
            new(_switches, ShopTabSwitcherType.Others),
            new(_switches, ShopTabSwitcherType.Park, "locked.park.shop"),
        ];

        var boxes = this[ShopTabSwitcherType.Lootboxes].List;
        DicePacks = AddSection(boxes, "head.dice.shop", Tint.Teal);
        DiceGameMovesCounter = DicePacks.AddCount("offer.hint.dice");
        Boxes = AddSection(boxes, "head.lootboxes.shop", Tint.Pink);
        WorkshopBoxes = AddSection(boxes, "head.workshop.boxes.shop", Tint.Teal);
        OfficeBoxes = AddSection(boxes, "head.office.boxes.shop", Tint.Violet);

        var others = this[ShopTabSwitcherType.Others].List;
        HardPacks = AddSection(others, "head.hard.shop", Tint.Blue);
        SkipTimes = AddSection(others, "head.skiptime.shop", Tint.Yellow);
        ManagerCoins = AddSection(others, "head.coins.shop", Tint.Green);
        Coupons = new AdSkipTicketsBlock(others);

        var park = this[ShopTabSwitcherType.Park].List;
        ManagerCards = new ManagerCardsBlock(park);
        ParkBoxes = AddSection(park, "head.lootboxes.shop", Tint.Violet);
        ParkSkipTimes = AddSection(park, "head.skiptime.shop", Tint.Yellow);
        Decorations = AddSection(park, "head.decorations.shop", Tint.Teal);
        _sections.AddRange(Coupons.Section, ManagerCards.Section);
    }

    /// <summary>The park has few offers, and they leave room for its picture.</summary>
    private static void AddParkStage(Area page)
    {
        var stage = page.Stage(Backdrop.Blue, 520, words: 120);
        stage.Spot.Plate("stage/park").At(0, 0, from: Corner.Middle);
        stage.Label("head.park.offers.shop");
    }

    private ShopSection AddSection(Area page, string name, Tint tint)
    {
        var section = new ShopSection(page, name, tint);
        _sections.Add(section);
        return section;
    }
}
