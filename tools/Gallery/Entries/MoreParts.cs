/*
 * Lays out sample interface parts in one column over a ground. Show makes the column and hands it
 * to four methods in turn, each adding its own parts to the end, so the order of the calls is the
 * order on the page. Texts, counts and prices are fixed here, and the state is not read.
 */
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>Parts of the kit that only some windows need.</summary>
internal static class MoreParts
{
    [Entry("parts")]
    private static void Show(Stage stage)
    {
        Stage.AddGround(stage.Area);
        var list = stage.Area.Column(34).At(40, 40, 1000);
        AddHud(list);
        AddCollections(list);
        AddOffer(list);
        AddFields(list);
    }

    /// <summary>
    /// A badge is chained to the part it belongs to, so each call to Badge acts on the tile or
    /// bubble made just before it.
    /// </summary>
    private static void AddHud(Area list)
    {
        var tiles = list.Row(24);
        tiles.HudTile("event/space", "2d 14h").Badge("3");
        tiles.Booster("booster/speed", Tint.Violet, "head.time.speed.boost").ShowTime(.72f);
        tiles.Bubble("sign/workshop").Badge("1");
        tiles.HudButton("menu/settings");
        tiles.DockTile("menu/shop", "shop.hud").Badge("1");
        tiles.DockTile("transport/loader.full", "production.hud", main: true, iconSize: 176).Badge("2");

        var pills = list.Row(40, new Padding(20, 0, 0, 0));
        pills.Pill("currency/soft", "48.6M");
        pills.Purse("currency/manager", "860");
        pills.Gain("currency/soft", "+1.2K");
    }

    /// <summary>
    /// Three rows: choices of which one is on, cells of several rarities, and portraits with a
    /// showcase at their end.
    /// </summary>
    private static void AddCollections(Area list)
    {
        var choices = list.Row(20);
        // One group is passed to all five choices, and the comparison below turns on the
        // grandmother alone.
        var group = choices.Object.Add(new ToggleGroup());
        foreach (string person in (string[])["grandmother", "banker", "princess", "redhead", "painter"])
            choices.Choice($"person/{person}", group).IsOn = person == "grandmother";

        var cells = list.Row(26, new Padding(10, 0, 0, 0));
        cells.Cell(Rarity.Epic, "office/plant", Phrase.Of("lvl.managers", 5));
        cells.Cell(Rarity.Legendary, "office/sofa", Phrase.Of("lvl.managers", 6)).Chosen = true;
        cells.Cell(Rarity.Excellent, "office/car", Phrase.Of("lvl.managers", 4));
        cells.Cell(Rarity.Rare, "office/sunflower", Phrase.Of("lvl.managers", 2));
        // The unknown rarity gets no level phrase, whereas the other four cells each have one.
        cells.Cell(Rarity.Unknown, "slot/logo");

        var people = list.Row(16);
        people.Portrait(Rarity.Common, "person/pilot", "Hugo", Phrase.Of("lvl.managers", 5)).Badge();
        people.Portrait(Rarity.Excellent, "person/builder", "June", Phrase.Of("lvl.managers", 2));
        people.Portrait(Rarity.Unknown, "person/builder.man", "???", "");
        people.Showcase(Tint.Pink).Sized(272, 170).RaisedIcon("reward/lootbox", 150).At(0, 0, from: Corner.Middle);
    }

    /// <summary>
    /// The parts are placed on the banner by hand, not in a row, so they don't make room for each
    /// other. The icon starts at 26 and is 250 in size, so it ends at 276 and leaves 68 before the
    /// text and timer at 344.
    /// </summary>
    private static void AddOffer(Area list)
    {
        var banner = list.Banner(Tint.Violet);
        banner.RaisedIcon("reward/lootbox", 250).At(26, 22);
        banner.Text("button/violet.large", "Reinforcement.Campaign.head", 48).At(344, 32);
        banner.Timer("<sprite=0> 1d 14h", Tint.Violet).At(344, 130);
        banner.Button("$9.99", textSize: 50).At(22, 30, 214, 116, Corner.BottomRight);
        banner.Sticker("Reinforcement.Campaign.deal", textSize: 36).At(-6, -26, from: Corner.TopRight).Turned(4);
    }

    /// <summary>
    /// No callbacks are passed to these buttons; they are here for their looks.
    /// </summary>
    private static void AddFields(Area list)
    {
        var fields = list.Row(20);
        fields.Input("confirm.delete").Sized(480);
        fields.Button("button.delete", Tint.Red);
        fields.IconButton("line/close");
        fields.IconButton("sign/refresh");
    }
}
