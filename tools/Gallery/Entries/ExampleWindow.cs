using Velmora.Engine;
using Velmora.Game;
using static Velmora.Game.Phrase;

namespace Velmora.Gallery;

/// <summary>The usual kinds of windows, composed from the kit as <c>docs/windows.md</c> describes. Their words are plain, where a real window has keys.</summary>
internal sealed class ExampleWindow : PanelBase, ILayout
{
    private Area area = null!;

    public override void Initialize() { }

    public void Build(Area area) => this.area = area;

    [Entry("window", "list", "offer", "advert", "sheet", "ladder")]
    private static void Show(Stage stage)
    {
        Action<Area> compose = stage.View.State switch { "offer" => Offer, "advert" => Advert, "sheet" => Sheet, "ladder" => Ladder, _ => List };
        compose(stage.Open<ExampleWindow>().area);
    }

    private static void List(Area area)
    {
        var tabs = area.FullWindow(Plain("Machines")).AddTabs(("production/oven", Plain("Machines")), ("transport/truck.full", Plain("Transport")));
        tabs.SetBadge(1, "1");
        var stage = tabs.Page(0).SideStage(Backdrop.Gold);
        stage.Hero("event/battlepass");
        stage.Label(Plain("Level 12"), align: TextAlign.Left);
        stage.Words.Bar(.64f, Plain("320 / 500"), height: 58);
        var list = tabs.Page(0).List();
        for (int i = 1; i <= 9; i++)
        {
            var row = list.CardRow(i == 1 ? Tint.Yellow : Tint.White);
            row.Tile("production/oven");
            var texts = row.Column(Gap.Tight).Fill();
            texts.Heading(Plain($"Oven {i}"));
            texts.NextValue().Show("×1.4", i == 2 ? null : "×1.6");
            if (i == 2) row.TopLevel(Plain("Top level"));
            else row.Upgrade<SoftMoneyButton>(Plain("Upgrade")).SetPrice(i * 12.5e6);
            row.InfoDot(Plain("Bakes capsules into a panel"));
        }
        tabs.Page(0).Fade();
    }

    private static void Offer(Area area)
    {
        var content = area.In(Theme.Vip).Dialog(Plain("Fresh hands")).Content;
        var stage = content.Stage(Backdrop.Violet, 620, words: 170);
        stage.Hero("offer/pigbank");
        stage.Prop("currency/hard", -290, 110, 160, -18);
        stage.Prop("currency/hard", 290, 110, 160, 18);
        stage.Label(Plain(Money.Hard(380)), TextSize.Number);
        stage.Deal(Plain("×5 value"));
        stage.Timer().Show(194_400);
        var body = content.Body(edge: Gap.Wide);
        body.Message(Plain("Manager cards, with gifts on top"));
        body.Rewards(280).Show([new("reward/lootbox", "×1", Rarity.Epic, IsSpecial: true, Hint: Plain("Find in a gift box")), Prize.Of("hard", 75)]);
        body.Price("$4.99", size: ButtonSize.Main);
        var usual = body.Centred();
        usual.Description(Plain("Usual price"), TextSize.Medium);
        usual.OldPrice().Text = "$9.99";
    }

    private static void Advert(Area area)
    {
        var frame = area.Dialog(Plain("Speed rush")).WithoutCloseButton();
        var stage = frame.Content.Stage(Backdrop.Teal, 620, words: 130);
        stage.Hero("booster/speed");
        stage.Label(Plain("×2"), TextSize.Number);
        stage.Timer().Show(180);
        var body = frame.Content.Body(edge: Gap.Wide);
        body.Heading(Plain("Twice as fast!"), TextSize.Title, TextAlign.Middle);
        body.Description(Plain("The whole factory hurries"), TextSize.Heading, TextAlign.Middle);
        body.Advert(Plain("Speed up"), ButtonSize.Main);
        body.Centred().Button(Plain("Later"), Tint.White).Sized(460);
        var banner = frame.AddBelow().SmallBanner(Tint.Violet).Inset().AsRow(Gap.Medium, new Padding(Gap.Large));
        banner.RaisedIcon("offer/vip", 160);
        banner.Label(Plain("VIP club"), TextSize.Title, TextAlign.Left).Fill();
        banner.TimerTag(tint: Tint.Violet).Show(82_800);
        banner.Deal(Plain("−50%"));
    }

    private static void Sheet(Area area)
    {
        var content = area.Sheet(Plain("Oven 2")).Content;
        var stage = content.SideStage(Backdrop.Blue);
        stage.Hero("production/oven");
        stage.Label(Plain(Money.Soft(12_500)), TextSize.Huge, TextAlign.Left);
        stage.Words.Row().TimerTag().Show(3);
        var body = content.Body();
        foreach (var (tint, goal) in new (Tint, Prize)[] { (Tint.Yellow, new("", "Lv 25", Rarity.Excellent)), (Tint.White, new("sign/star", "Lv 10")) })
        {
            var card = body.CardRow(tint, Gap.Small);
            var texts = card.Column(Gap.Tight).Fill();
            texts.Heading(Plain("More pay"));
            texts.Description(Plain("Every piece earns more"));
            texts.Bar(.5f, Plain("Lv 18"), height: 58);
            var tile = card.RewardTile(126);
            tile.Show(goal);
            tile.Mark.Text = "×2";
            card.Upgrade<SoftMoneyButton>(Plain("Upgrade")).SetPrice(3.2e6);
        }
        body.Centred().TwoLineButton(Plain("Upgrade to level 6"), width: 760, large: true).Text = $"{Money.Of("rarity/rare.card", "24/21")}  {Money.ManagerCoins(180)}";
    }

    private static void Ladder(Area area)
    {
        var content = area.FullWindow(Plain("Berry Steps")).Content;
        var stage = content.SideStage(Backdrop.Teal, 300);
        stage.Hero("reward/lootbox");
        stage.Label(Plain("Take one,\nopen the next!"));
        stage.Words.Centred().TimerTag().Show(76_500);
        var list = content.List(Gap.Wide);
        for (int i = 0; i < 6; i++)
        {
            var step = list.LadderStep(i == 1 ? Tint.Yellow : Tint.White);
            step.Show(i + 1, i switch { 0 => StepState.Done, 1 => StepState.Current, _ => StepState.Ahead });
            step.Card.Rewards().Show([Prize.Of("hard", 20), Prize.Of("Lootbox", 2, Rarity.Legendary)], i == 0 ? PrizeState.Taken : PrizeState.Plain);
            step.Card.Spacer();
            var take = step.Card.Button(Plain("Free"), Tint.Yellow, size: ButtonSize.Large).Sized(280);
            take.Interactable = i == 1;
            if (i > 1) take.Padlock();
        }
        content.Fade();
    }
}
