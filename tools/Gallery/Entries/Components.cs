/*
 * Draws one large sheet of samples from the kit, grouped into captioned sections. Show makes an
 * instance for the stage, and Build lays the ground and then calls one method for each section.
 * The sections share only the sheet and place their parts on it by fixed coordinates, so a section
 * that grows needs the ones beside and below it moved by hand. States that normally need a player,
 * such as a pressed button or an open list, are brought about by direct calls.
 */
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The sheet with every part of the kit, and how each is asked for.</summary>
internal sealed class Components(Stage stage)
{
    private readonly Area _sheet = stage.Area;

    [Entry("components")]
    private static void Show(Stage stage) => new Components(stage).Build();

    /// <summary>
    /// The ground goes first, as everything else is laid upon it.
    /// </summary>
    private void Build()
    {
        Stage.AddGround(_sheet);
        AddWindow();
        AddButtons();
        AddPrices();
        AddTabsAndBars();
        AddRows();
        AddControls();
        AddPeople();
        AddSigns();
        AddHints();
    }

    private void AddWindow()
    {
        var content = _sheet.Window("warehouse.hud", 500, 290, 46).At(30, 72).Content.Column(6).At(0, 4, 420, from: Corner.Middle);
        content.Heading("Content area", align: TextAlign.Middle);
        content.Description("cream on a berry frame", 28, TextAlign.Middle);
    }

    private void AddButtons()
    {
        Name(566, 18, "Buttons");
        _sheet.Button("get.UI").At(566, 62, 152);
        _sheet.Button("daily.claim", Tint.Yellow).At(732, 62, 152);
        _sheet.Button("button.accept.UI", Tint.Blue).At(898, 62, 152);
        _sheet.Button("open.shop", Tint.Pink).At(566, 178, 152);
        _sheet.Button("use.shop", Tint.Teal).At(732, 178, 152);
        _sheet.Button("later.rateus", Tint.White).At(898, 178, 152);
        _sheet.Button("Tap", size: ButtonSize.Small).At(566, 296, 128);
        // Hover and press are called as the mouse would do it, and no release follows, so the
        // button is still held down when the picture is taken.
        var pressed = _sheet.Button("Pressed", size: ButtonSize.Small, textSize: 34).At(706, 296, 162);
        pressed.OnHover(true);
        pressed.OnPress(default);
        _sheet.Button("Disabled", size: ButtonSize.Small, textSize: 32).At(880, 296, 168).Interactable = false;
    }

    private void AddPrices()
    {
        Name(30, 398, "Prices: soft, hard, park, medals, cannot pay");
        var prices = _sheet.Row().At(30, 442);
        // The price buttons learn what the player owns through these static calls. With a million
        // of each, 12,500 and 3,200 can be paid, while the last price of 4.8 million cannot.
        SoftMoneyButton.OnSoftCurrencyChanged(1e6);
        ParkSoftMoneyButton.OnParkSoftCurrencyChanged(1e6);
        prices.Price<SoftMoneyButton>().SetPrice(12_500);
        prices.Price<HardMoneyButton>().SetPrice(90);
        prices.Price<ParkSoftMoneyButton>().SetPrice(3200);
        // Medals are written as ready text with a sprite, without a button type of their own that
        // compares the price with a balance.
        prices.Price("<sprite=3> 15", Tint.Yellow);
        prices.Price<SoftMoneyButton>().SetPrice(4.8e6);

        Name(30, 574, "Rewarded ad, ad ticket, real money, cooling down");
        // The order of the four buttons follows the caption above them, which is the only
        // explanation of each.
        var adverts = _sheet.Row().At(30, 618, 1030);
        adverts.Advert("get2.back.window");
        adverts.Button("skip.SnO", Tint.Violet, "ticket/advert");
        adverts.Button("$4.99", textSize: 42);
        adverts.Button("1h 20min", Tint.Grey, "line/clock", textSize: 38, iconSize: 40);
    }

    private void AddTabsAndBars()
    {
        Name(30, 748, "Tabs");
        // The page is made before its tabs because they take it as an argument. Both are 500 wide
        // from x = 30, so they line up. The badge goes to the second tab, as tabs count from 0.
        var page = _sheet.Plate("window/page").At(30, 914, 500, 28);
        _sheet.Tabs(page, (null, "machines.equip"), (null, "transport.equip")).At(30, 794, 500).SetBadge(1, "!");

        Name(566, 748, "Progress, level, full");
        // The fill and the text are given separately and have to agree: 16 / 25 = .64.
        _sheet.Bar(.64f, "16/25").At(566, 794, 484);
        // Starts 44 further right than the bar above and is 44 shorter, so both end at x = 1050.
        // The icon of 66 from x = 566 then overlaps the start of this bar by 22.
        _sheet.Bar(.38f, Phrase.Of("lvl.managers", 7), Tint.Blue).At(610, 856, 440);
        _sheet.Icon("currency/manager", 66).At(566, 847);
        _sheet.Bar(1, "max.builds", Tint.Red).At(566, 918, 484);
    }

    private void AddRows()
    {
        Name(30, 976, "List row: on offer, built, locked");
        var rows = _sheet.Column(16).At(30, 1020, 650);
        // AddRow returns the row itself, so each caller can put its own end piece behind the
        // texts: a price, a tick or a lock.
        AddRow(rows, "production/oven", "furnace2.builds", "product1.builds").Price("<sprite=0>12.5K", size: ButtonSize.Small);
        AddRow(rows, "production/slicer", "slicing1.builds", "built.prestige").Icon("sign/tick", 76);
        AddRow(rows, "production/temperer", "tempering3.builds", Phrase.Of("prestige.info", Phrase.Of("prestige.name.4.prestige")), Tint.Grey)
            .Icon("sign/lock", 72);
    }

    /// <summary>
    /// The tint colours both the card and the tile, so a locked row turns grey as a whole. The
    /// column of texts fills the width that the tile and the end piece leave.
    /// </summary>
    private Area AddRow(Area rows, string icon, Phrase name, Phrase what, Tint tint = Tint.White)
    {
        var row = rows.Card(tint).Sized(height: 120).AsRow(18, new Padding(12, 16, 0, 0));
        row.Tile(icon, 96, tint);
        var texts = row.Column(2).Fill();
        texts.Heading(name, 36);
        texts.Description(what, 28);
        return row;
    }

    private void AddControls()
    {
        Name(712, 976, "Switch, slider, list");
        _sheet.Switch(true).At(712, 1022);
        _sheet.Switch().At(888, 1022);
        _sheet.Slider(.67f).At(712, 1117);
        var list = _sheet.DropDown(["Deutsch", "日本語 · 한국어"]).At(712, 1208);
        // The caption stands for the current choice and is set on its own; the options listed here
        // are only the other languages.
        list.Caption!.Text = "English";
        // Opened by call, so that the picture shows the choices too.
        list.Open();
    }

    private void AddPeople()
    {
        Name(30, 1438, "Cards by rarity");
        // The cards stand 224 apart, which is their width of 212 and a gap of 12. At places the
        // portrait first, and the second At then moves only its level sign, a little beyond the
        // card's corner.
        _sheet.Portrait(Rarity.Rare, "person/farmer", "Otis", Phrase.Of("lvl.managers", 3), 212, 232).At(30, 1482).Level.At(-6, -8);
        _sheet.Portrait(Rarity.Epic, "person/cook", "Rosa", Phrase.Of("lvl.managers", 5), 212, 232).At(254, 1482).Level.At(-6, -8);
        _sheet.Portrait(Rarity.Legendary, "person/prince", "Magnus", Phrase.Of("lvl.managers", 2), 212, 232).At(478, 1482).Level.At(-6, -8);
    }

    private void AddSigns()
    {
        Name(712, 1438, "Badges and timers");
        _sheet.Badge("3").At(712, 1492);
        _sheet.Badge("!").At(778, 1492);
        _sheet.Sticker("new.unlock.prestige", Tint.Green).At(848, 1492);
        _sheet.Sticker("−40%").At(712, 1564);
        _sheet.Sticker("mod.great.deal.SnO", Tint.Yellow).At(844, 1564);
        // Timers on this sheet get ready text and not a remaining time, so the picture is the same
        // at any moment.
        _sheet.Timer("<sprite=0> 2h 14min").At(712, 1638);
        _sheet.Timer("<sprite=0> 0:42", Tint.Red).At(908, 1638);
    }

    private void AddHints()
    {
        Name(30, 1722, "Tooltip");
        _sheet.Tooltip("lock.park.builds").At(30, 1782);
        Name(566, 1722, "Toast");
        _sheet.Toast("daily.claim", "<sprite=0>9.2K").At(566, 1782);
    }

    /// <summary>
    /// Captions use the same coordinates as the parts, but sit one unit higher than asked.
    /// </summary>
    private void Name(float x, float y, string text) => _sheet.Label(text, 30).At(x, y - 1);
}
