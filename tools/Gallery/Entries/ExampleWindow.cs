/*
 * Composes five sample windows in code: a tabbed list, an offer, an advert, a sheet of goals and a
 * ladder of steps. Show picks the composing method by the state, opens an empty panel on the stage
 * and hands that method the panel's area. The area reaches the panel through Build, which must
 * have run by the time Open returns. Numbers and texts are fixed samples, so texts and bar fills
 * that belong together have to be kept in step by hand.
 */
using Velmora.Engine;
using Velmora.Game;
using static Velmora.Game.Phrase;

namespace Velmora.Gallery;

/// <summary>The usual kinds of windows, composed from the kit as <c>docs/windows.md</c> describes.</summary>
internal sealed class ExampleWindow : PanelBase, ILayout
{
    /// <summary>
    /// Set by Build and read by Show; it is not usable before that.
    /// </summary>
    private Area _area = null!;

    public override void Initialize() { }

    public void Build(Area area) => _area = area;

    [Entry("window", "list", "offer", "advert", "sheet", "ladder")]
    private static void Show(Stage stage)
    {
        // "list" has no case of its own: it is the fallback, which also serves an empty state.
        Action<Area> compose = stage.View.State switch { "offer" => Offer, "advert" => Advert, "sheet" => Sheet, "ladder" => Ladder, _ => List };
        compose(stage.Open<ExampleWindow>()._area);
    }

    private static void List(Area area)
    {
        // Two tabs are made, but only page 0 gets contents; the second is there to show its badge.
        var tabs = area.FullWindow("machines.equip").AddTabs(("production/oven", "machines.equip"), ("transport/truck.full", "transport.equip"));
        tabs.SetBadge(1, "1");
        var stage = tabs.Page(0).SideStage(Backdrop.Gold);
        stage.Hero("event/battlepass");
        stage.Label(Of("full.lvl.managers", 12), align: TextAlign.Left);
        // 320 / 500 = .64; the bar does not work out its fill from the text.
        stage.Words.Bar(.64f, Plain("320 / 500"), height: 58);
        var list = tabs.Page(0).List();
        // Counts from 1 because the number goes into names and prices. The names repeat after
        // three rows, so row 4 has (4 - 1) % 3 + 1 = 1 again, while prices rise from 12.5 million
        // to 112.5 million.
        for (int i = 1; i <= 9; i++)
        {
            var row = list.CardRow(i == 1 ? Tint.Yellow : Tint.White);
            row.Tile("production/oven");
            var texts = row.Column(Gap.Tight).Fill();
            texts.Heading($"furnace{(i - 1) % 3 + 1}.builds");
            // Row 2 shows a machine at its highest level: it has no next value, and below it gets
            // a sign where the others have an upgrade button.
            texts.NextValue().Show("×1.4", i == 2 ? null : "×1.6");
            if (i == 2) row.TopLevel("top.level.field");
            else row.Upgrade<SoftMoneyButton>("upgrade.builds").SetPrice(i * 12.5e6);
            row.InfoDot("product1.builds");
        }
        tabs.Page(0).Fade();
    }

    private static void Offer(Area area)
    {
        var content = area.In(Theme.Vip).Dialog("Reinforcement.Campaign.head").Content;
        var stage = content.Stage(Backdrop.Violet, 620, words: 170);
        stage.Hero("offer/pigbank");
        // The two props mirror each other: opposite x and opposite turn, the same height and size.
        stage.Prop("currency/hard", -290, 110, 160, -18);
        stage.Prop("currency/hard", 290, 110, 160, 18);
        stage.Label(Plain(Money.Hard(380)), TextSize.Number);
        stage.Deal("Reinforcement.Campaign.deal");
        // Read as seconds, this is 54 hours, long enough to show how the timer writes more than a
        // day.
        stage.Timer().Show(194_400);
        var body = content.Body(edge: Gap.Wide);
        body.Message("Reinforcement.Campaign.desc");
        // The first prize is written out in full because it is special and has a hint of its own;
        // the second needs only its name and amount.
        body.Rewards(280).Show([new("reward/lootbox", "×1", Rarity.Epic, IsSpecial: true, Hint: "PremiumLootbox.name"), Prize.Of("hard", 75)]);
        body.Price("$4.99", size: ButtonSize.Main);
        var usual = body.Centred();
        usual.Description("specoffer.usual", TextSize.Medium);
        usual.OldPrice().Text = "$9.99";
    }

    private static void Advert(Area area)
    {
        var frame = area.Dialog("title.speed.boost").WithoutCloseButton();
        var stage = frame.Content.Stage(Backdrop.Teal, 620, words: 130);
        stage.Hero("booster/speed");
        stage.Label(Plain("×2"), TextSize.Number);
        stage.Timer().Show(180);
        var body = frame.Content.Body(edge: Gap.Wide);
        body.Heading("promise.speed.boost", TextSize.Title, TextAlign.Middle);
        // The same 180 goes to the timer above, so the description promises the time that the
        // timer shows.
        body.Description(Of("description.time.speed.boost", Time(180)), TextSize.Heading, TextAlign.Middle);
        body.Advert("accept.speed.boost", ButtonSize.Main);
        body.Centred().Button("later.rateus", Tint.White).Sized(460);
        // The banner belongs to the frame and not to its content, so it hangs below the dialog as
        // a separate piece.
        var banner = frame.AddBelow().SmallBanner(Tint.Violet).Inset().AsRow(Gap.Medium, new Padding(Gap.Large));
        banner.RaisedIcon("offer/vip", 160);
        banner.Label("vip.back.window", TextSize.Title, TextAlign.Left).Fill();
        banner.TimerTag(tint: Tint.Violet).Show(82_800);
        banner.Deal(Plain("−50%"));
    }

    private static void Sheet(Area area)
    {
        var content = area.Sheet("furnace2.builds").Content;
        var stage = content.SideStage(Backdrop.Blue);
        stage.Hero("production/oven");
        stage.Label(Plain(Money.Soft(12_500)), TextSize.Huge, TextAlign.Left);
        stage.Words.Row().TimerTag().Show(3);
        var body = content.Body();
        (Tint Tint, Prize Goal)[] cards = [(Tint.Yellow, new("", "Lv 25", Rarity.Excellent)), (Tint.White, new("sign/star", "Lv 10"))];
        // Both cards are built alike and differ only in tint and goal, so the two looks of a goal
        // tile can be compared.
        foreach (var (tint, goal) in cards)
        {
            var card = body.CardRow(tint, Gap.Small);
            var texts = card.Column(Gap.Tight).Fill();
            texts.Heading("head.upgrade1.description.builds");
            texts.Description("goal.pay.builds");
            texts.Bar(.5f, Of("lvl.managers", 18), height: 58);
            var tile = card.RewardTile(126);
            tile.Show(goal);
            tile.Mark.Text = "×2";
            card.Upgrade<SoftMoneyButton>("upgrade.builds").SetPrice(3.2e6);
        }
        // The second line of the button is one text that joins two costs, the cards owned against
        // those needed and the coins.
        body.Centred().TwoLineButton(Of("newLevel.managers", 6), width: 760, large: true).Text =
            $"{Money.Of("rarity/rare.card", "24/21")}  {Money.ManagerCoins(180)}";
    }

    private static void Ladder(Area area)
    {
        var content = area.FullWindow("cascade.starter").Content;
        var stage = content.SideStage(Backdrop.Teal, 300);
        stage.Hero("reward/lootbox");
        stage.Label("cascade.call");
        stage.Words.Centred().TimerTag().Show(76_500);
        var list = content.List(Gap.Wide);
        // Step 0 is done, step 1 is current and steps 2 to 5 lie ahead. The index counts from 0,
        // while the number shown counts from 1.
        for (int i = 0; i < 6; i++)
        {
            var step = list.LadderStep(i == 1 ? Tint.Yellow : Tint.White);
            step.Show(i + 1, i switch { 0 => StepState.Done, 1 => StepState.Current, _ => StepState.Ahead });
            step.Card.Rewards().Show([Prize.Of("hard", 20), Prize.Of("Lootbox", 2, Rarity.Legendary)], i == 0 ? PrizeState.Taken : PrizeState.Plain);
            step.Card.Spacer();
            var take = step.Card.Button("offer.free", Tint.Yellow, size: ButtonSize.Large).Sized(280);
            // Only the current step can be taken. The finished one is merely disabled, and those
            // ahead also get a padlock, which tells the two reasons apart.
            take.Interactable = i == 1;
            if (i > 1) take.Padlock();
        }
        content.Fade();
    }
}
