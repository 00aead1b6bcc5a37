using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class PrestigePanelView : ILayout
{
    private const int RewardsInRow = 3;

    /// <summary>Later tiers look like this one.</summary>
    private const int LastPicture = 7;

    private Area _area = null!;
    private TextLabel _headerText = null!, _descriptionText = null!;
    private Sign _incomeModifierText = null!;

    /// <summary>Only on the tier that is on offer.</summary>
    private Button? _buildButton;

    private string Picture => $"prestige/tier.{Math.Min(Tier, LastPicture)}";

    public void Build(Area area) => _area = area;

    private void LayOutPurchased()
    {
        var card = LayOutCard("card/green", 196);
        card.Photo(Picture + ".small").At(18, 18);
        _headerText = card.Heading(size: 42, on: Tint.Green).Across(282, 14, 130, 50);
        var facts = card.Row(12).At(282, 68);
        _incomeModifierText = facts.Tag("", Tint.Green);
        facts.Description("built.prestige", on: Tint.Green).Wrap = false;
        _descriptionText = card.Description(size: 28, on: Tint.Green).Across(284, 118, 132, 68);
        card.Icon("sign/tick", 100).At(26, 48, from: Corner.TopRight);
    }

    /// <summary>A column, so that it grows where a language needs another line.</summary>
    private void LayOutInfo(string price, IReadOnlyList<PrestigeRewardItemData> unlocks, IWorkshop workshop, string? lootbox)
    {
        var card = _area.AsColumn(21, new Padding(22, 22, 22, 36));
        card.Object.Add(new SizeFitter { Height = true });
        card.Plate("card/yellow.tall").Inset();
        var photo = card.Photo(Picture);
        photo.Plate("photo/shade").Across(8, 8, 8, from: Corner.Bottom);
        _headerText = photo.Label(size: 50, align: TextAlign.Left).Across(32, 22, 32, 62, Corner.Bottom);
        _incomeModifierText = card.Sticker("", Tint.Green, 44).At(0, 7, from: Corner.TopRight).Turned(3);
        var texts = card.Column(0, new Padding(12, 12, 0, 0));
        _descriptionText = texts.Description(size: 32, on: Tint.Yellow);
        texts.Description("restart.prestige", 32, on: Tint.Yellow);

        if (unlocks.Count > 0) AddUnlocks(card.Box("rewards"), unlocks, workshop, lootbox);
        else if (lootbox is not null) AddLootbox(card.Box("rewards").Sized(height: 232).Plate("tile/violet").Inset(), lootbox);

        var offer = card.Box("offer").Sized(height: 169);
        offer.Heading(price, 56, on: Tint.Yellow).At(12, 0, 520, 142, Corner.BottomLeft).PictureSize = 1.4f;
        _buildButton = offer.Button("build.prestige", size: ButtonSize.Large, textSize: 60).At(6, 0, 330, 142, Corner.BottomRight);
    }

    private static void AddUnlocks(Area rewards, IReadOnlyList<PrestigeRewardItemData> unlocks, IWorkshop workshop, string? lootbox)
    {
        const int Width = 896, GiftWidth = 234, Gap = 18;
        rewards.AsColumn(0, new Padding(0, lootbox is null ? 0 : GiftWidth + Gap, 0, 0)).Object.Add(new SizeFitter { Height = true });
        var well = rewards.Plate("well/light").AsColumn(22, new Padding(0, 0, 24, 25));
        well.Object.Add(new SizeFitter { Height = true });
        foreach (var some in unlocks.Chunk(RewardsInRow))
        {
            var row = well.Row(4, align: TextAlign.Middle);
            row.Get<HorizontalGroup>()!.Alignment = new(.5f, 1);
            foreach (var unlock in some) row.Add<PrestigeRewardItemView>().Show(unlock, workshop);
        }
        if (lootbox is not null) AddLootbox(rewards.Plate("tile/violet").Inset(Width - GiftWidth), lootbox);
    }

    private static void AddLootbox(Area tile, string lootbox)
    {
        var gift = tile.Column(0, new Padding(10, 10, 0, 0)).Across(0, 0, 0, from: Corner.Middle);
        gift.Icon(RewardPictures.IconOf(lootbox)!, 138);
        gift.Text("button/violet.small", lootbox + ".name", 32).Wrap = true;
    }

    private void LayOutLocked(int unlocks, string? lootbox)
    {
        var card = LayOutCard("card/violet", unlocks > 0 || lootbox is not null ? 430 : 244);
        AddUnknownPicture(card, 250, 200, 130).At(22, 22);
        _headerText = card.Heading(size: 42, on: Tint.Violet).Across(300, 32, 26, 52);
        _descriptionText = card.Description(on: Tint.Violet).Across(300, 90, 26, 38);
        _incomeModifierText = card.Tag("", Tint.Violet).At(300, 141);
        _incomeModifierText.Get<Image>()!.Colour = Colour.White.WithAlpha(.65f);
        var row = card.Row(18).At(22, 248);
        for (int i = 0; i < unlocks; i++) row.Plate("tile/unknown").Text("unknown", "?").Inset();
        if (lootbox is not null) row.Plate("tile/unknown").Icon(RewardPictures.IconOf(lootbox)!, 104).At(0, 0, from: Corner.Middle);
    }

    private void LayOutComingSoon()
    {
        var card = LayOutCard("card/violet", 130);
        AddUnknownPicture(card, 112, 90, 60).At(20, 16);
        _headerText = card.Heading(size: 42, align: TextAlign.Middle, on: Tint.Violet).Across(150, 34, 30, 52);
    }

    private static Area AddUnknownPicture(Area card, float width, float height, float textSize)
    {
        var picture = card.Plate("photo").Sized(width, height);
        picture.Plate("photo/unknown").Inset(6, 6, 6, 6).Label("?", textSize).Inset();
        return picture;
    }

    private Area LayOutCard(string plate, float height)
    {
        _area.Sized(height: height);
        return _area.Plate(plate).Inset();
    }
}
