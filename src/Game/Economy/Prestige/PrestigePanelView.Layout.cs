/*
 * Lays out the card of one tier in four forms: purchased, on offer, locked or coming soon. Build
 * only prepares the column and has to come first; a LayOut method then adds the card, once the
 * tier is known, since the picture depends on it. Header, description and income sign are created
 * without text and kept in fields to be filled. A price or lootbox that is null leaves its part
 * out.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class PrestigePanelView : ILayout
{
    private const int RewardsInRow = 3;

    /// <summary>So many tiers have a picture of their own; later ones take turns with the last few.</summary>
    private const int Pictures = 10, TakingTurns = 3;

    private static readonly Phrase Unknown = Phrase.Plain("?");

    private Area _area = null!;
    /// <summary>
    /// These and the income sign are set by each layout except LayOutComingSoon, after which they
    /// are still null.
    /// </summary>
    private TextLabel _headerText = null!, _descriptionText = null!;
    private Sign _incomeModifierText = null!;

    // Only on the tier that is on offer.
    private Button? _buildButton, _pigBankButton;
    private TextLabel? _priceText;

    /// <summary>
    /// Tiers 1 to 10 use their own number. After that 8, 9 and 10 take turns: 11 gives 8, 12 gives
    /// 9, 13 gives 10, and 14 gives 8 again.
    /// </summary>
    private string Picture => $"prestige/tier.{(Tier <= Pictures ? Tier : Pictures - TakingTurns + 1 + (Tier - Pictures - 1) % TakingTurns)}";

    public void Build(Area area) => _area = area.AsColumn().FitHeight();

    /// <param name="price">None for the first tier.</param>
    private void LayOutPurchased(string? price, IReadOnlyList<PrestigeRewardItemData> unlocks, IWorkshop workshop, string? lootbox)
    {
        var card = _area.CardColumn(Tint.Green, Gap.Medium);
        var head = card.Row(Gap.Medium);
        head.Photo(Picture + ".small");
        var texts = head.Column(Gap.Tight).Fill();
        _headerText = texts.Heading(size: TextSize.Large, on: Tint.Green);
        var facts = texts.Row();
        _incomeModifierText = facts.Tag("", Tint.Green);
        facts.Description("built.prestige", on: Tint.Green).Wrap = false;
        if (price is not null) texts.Heading(Phrase.Plain(price), TextSize.Medium, on: Tint.Green).ExplainMoney();
        _descriptionText = texts.Description(size: TextSize.Small, on: Tint.Green);
        head.Icon("sign/tick", 100);
        // Stops here so that the card gets no empty row of rewards.
        if (unlocks.Count == 0 && lootbox is null) return;
        var row = card.Row(Gap.Wide);
        foreach (var unlock in unlocks) row.Add<PrestigeRewardItemView>().WithoutName().Show(unlock, workshop);
        if (lootbox is not null) row.Plate("tile/violet").Sized(PrestigeRewardItemView.SmallSize, PrestigeRewardItemView.SmallSize)
            .Icon(Reward.IconOf(lootbox)!, PrestigeRewardItemView.SmallSize - Gap.Small).At(0, 0, from: Corner.Middle);
    }

    private void LayOutInfo(string price, IReadOnlyList<PrestigeRewardItemData> unlocks, IWorkshop workshop, string? lootbox)
    {
        // The picture part also creates the description, so the two texts below follow it in the
        // same column.
        var card = LayOutPicture(out var texts);
        texts.Description("restart.prestige", TextSize.Body, on: Tint.Yellow);
        texts.Description("kept.prestige", TextSize.Body, on: Tint.Yellow);
        _pigBankButton = card.Button("", Tint.Violet, "offer/pigbank", ButtonSize.Small).Named("pig bank").Hidden();
        // The event is read at the click, so a handler may be attached after the layout, and none
        // at all does no harm.
        _pigBankButton.Clicked.Add(() => PigBankAsked?.Invoke());
        AddRewards(card, unlocks, workshop, lootbox);

        var offer = card.Row(Gap.Medium, new Padding(Gap.Tight)).Named("offer");
        _priceText = offer.Heading(Phrase.Plain(price), TextSize.Title, on: Tint.Yellow).ExplainMoney().Fill();
        _buildButton = offer.Button("build.prestige", size: ButtonSize.Large, textSize: TextSize.Title).Sized(330);
        _buildButton.Object.Add(new GreyPrice { Written = _priceText });
    }

    /// <summary>
    /// Returns the card and hands out the column of texts in it, because the caller goes on adding
    /// to both.
    /// </summary>
    private Area LayOutPicture(out Area texts)
    {
        var card = _area.Plate("card/yellow.tall").AsColumn(Gap.Medium, new Padding(22, 22, 22, Gap.Large)).FitHeight();
        var photo = card.Photo(Picture);
        photo.Plate("photo/shade").Across(8, 8, 8, from: Corner.Bottom);
        _headerText = photo.Label(size: TextSize.Headline, align: TextAlign.Left).Across(32, 22, 32, 62, Corner.Bottom);
        _incomeModifierText = card.Sticker("", Tint.Green, TextSize.Large).At(0, 7, from: Corner.TopRight).Turned(3);
        texts = card.Column(0, new Padding(12, 12, 0, 0));
        _descriptionText = texts.Description(size: TextSize.Body, on: Tint.Yellow);
        return card;
    }

    private static void AddRewards(Area card, IReadOnlyList<PrestigeRewardItemData> unlocks, IWorkshop workshop, string? lootbox)
    {
        // Beside unlocks the lootbox gets a tile at the side, alone it takes the whole box, and
        // with neither no box is made.
        if (unlocks.Count > 0) AddUnlocks(card.Box("rewards"), unlocks, workshop, lootbox);
        else if (lootbox is not null) AddLootbox(card.Box("rewards").Sized(height: 232).Plate("tile/violet").Inset(), lootbox);
    }

    private static void AddUnlocks(Area rewards, IReadOnlyList<PrestigeRewardItemData> unlocks, IWorkshop workshop, string? lootbox)
    {
        // The gift's tile begins at 896 - 234 = 662, and the padding keeps the unlocks off those
        // 234 and a gap. Width has to agree with the real width of the box, or the two overlap or
        // drift apart.
        const int Width = 896, GiftWidth = 234;
        rewards.AsColumn(0, new Padding(0, lootbox is null ? 0 : GiftWidth + Gap.Medium, 0, 0)).FitHeight();
        var well = rewards.Plate("well/light").AsColumn(22, new Padding(0, 0, 24, 25)).FitHeight();
        // Seven unlocks make rows of 3, 3 and 1.
        foreach (var some in unlocks.Chunk(RewardsInRow))
        {
            var row = well.Row(4, align: TextAlign.Middle);
            row.Get<HorizontalGroup>()!.Alignment = new(.5f, 1);
            foreach (var unlock in some)
            {
                var item = row.Add<PrestigeRewardItemView>();
                item.Show(unlock, workshop);
                // Only a row that is not full gets items of fixed width; here that is the single
                // one in the last row.
                if (some.Length < RewardsInRow) item.Sized(290);
            }
        }
        if (lootbox is not null) AddLootbox(rewards.Plate("tile/violet").Inset(Width - GiftWidth), lootbox);
    }

    private static void AddLootbox(Area tile, string lootbox)
    {
        // The tile must have an Image of its own, as the plates passed by both callers do; it
        // takes the hits for the hint.
        tile.Get<Image>()!.TakesHits = true;
        tile.Hint("use.box.events");
        var gift = tile.Column(0, new Padding(10, 10, 0, 0)).Across(0, 0, 0, from: Corner.Middle);
        gift.Icon(Reward.IconOf(lootbox)!, 138);
        gift.Text("button/violet.small", lootbox + ".name", TextSize.Medium).Wrap = true;
    }

    /// <param name="price">None for the tier after the last.</param>
    private void LayOutLocked(string? price, int unlocks, string? lootbox)
    {
        var card = _area.CardColumn(Tint.Violet, Gap.Large);
        var head = card.Row(Gap.Large);
        AddUnknownPicture(head, 250, 200, TextSize.Number);
        var texts = head.Column(Gap.Tight).Fill();
        _headerText = texts.Heading(size: TextSize.Large, on: Tint.Violet);
        _descriptionText = texts.Description(on: Tint.Violet);
        _incomeModifierText = texts.Row().Tag("", Tint.Violet);
        // Only the sign's background is made paler; its text keeps its colour.
        _incomeModifierText.Get<Image>()!.Colour = Colour.White.WithAlpha(.65f);
        if (price is not null) texts.Heading(Phrase.Plain(price), TextSize.Large, on: Tint.Violet).ExplainMoney();
        if (unlocks == 0 && lootbox is null) return;
        var row = card.Row(Gap.Medium);
        // Only the number of unlocks is known here, so each tile shows a question mark and does
        // not give the machine away.
        for (int i = 0; i < unlocks; i++) row.Plate("tile/unknown").Text("unknown", Unknown).Inset();
        if (lootbox is not null) row.Plate("tile/unknown").Icon(Reward.IconOf(lootbox)!, 104).At(0, 0, from: Corner.Middle);
    }

    private void LayOutComingSoon()
    {
        var card = _area.CardRow(Tint.Violet);
        AddUnknownPicture(card, 112, 90, TextSize.Title);
        card.Heading("coming.soon.prestige", TextSize.Large, TextAlign.Middle, Tint.Violet).Fill();
    }

    /// <summary>
    /// The inner plate is inset by 6 on each side, which leaves a rim of the outer one: 250 by 200
    /// holds a picture of 238 by 188.
    /// </summary>
    private static void AddUnknownPicture(Area row, float width, float height, float textSize) =>
        row.Plate("photo").Sized(width, height).Plate("photo/unknown").Inset(6, 6, 6, 6).Label(Unknown, textSize).Inset();
}
