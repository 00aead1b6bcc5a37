using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class PrestigePanelView : ILayout
{
    private const int RewardsInRow = 3;
    private const float RewardHeight = 184, RewardGap = 34;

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
        _headerText = card.Heading(size: 42, on: Tint.Green).Across(282, 24, 150, 52);
        _incomeModifierText = card.Tag("", Tint.Green).At(282, 81);
        _descriptionText = card.Description(size: 28, on: Tint.Green).Across(284, 132, 150, 38);
        card.Icon("sign/tick", 100).At(26, 48, from: Corner.TopRight);
    }

    private void LayOutInfo(string price, IReadOnlyList<PrestigeRewardItemData> unlocks, IWorkshop workshop, string? lootbox)
    {
        int rows = unlocks.Count > 0 || lootbox is not null ? Math.Max((unlocks.Count + RewardsInRow - 1) / RewardsInRow, 1) : 0;
        float more = rows > 0 ? (rows - 1) * (RewardHeight + RewardGap) : -256;
        var card = LayOutCard("card/yellow.tall", 930 + more);
        var photo = card.Photo(Picture).At(22, 22);
        photo.Plate("photo/shade").Across(8, 8, 8, from: Corner.Bottom);
        _headerText = photo.Label(size: 50, align: TextAlign.Left).Across(32, 22, 32, 62, Corner.Bottom);
        _incomeModifierText = card.Sticker("", Tint.Green, 44).At(0, 7, from: Corner.TopRight).Turned(3);
        _descriptionText = card.Description(size: 32, on: Tint.Yellow).Across(34, 370, 34, 84);

        if (unlocks.Count > 0)
        {
            var rewards = card.Plate("well/light").At(22, 472, 644, 232 + more).Grid(RewardsInRow, 174.7f, RewardHeight, RewardGap).At(26, 24);
            foreach (var unlock in unlocks) rewards.Add<PrestigeRewardItemView>().Show(unlock, workshop);
        }
        if (lootbox is not null) AddLootbox(card.Plate("tile/violet").At(22, 472, 234, 232, Corner.TopRight), lootbox);
        card.Heading(price, 56, on: Tint.Yellow).At(34, 752 + more, 520, 142).PictureSize = 1.4f;
        _buildButton = card.Button("build.prestige", size: ButtonSize.Large, textSize: 60).At(28, 752 + more, 330, 142, Corner.TopRight);
    }

    private static void AddLootbox(Area tile, string lootbox)
    {
        tile.Icon(lootbox.StartsWith("Legendary", StringComparison.Ordinal) ? "reward/bestbox" : "reward/lootbox", 138).At(0, 22, from: Corner.Top);
        tile.Text("button/violet.small", lootbox + ".name", 32).Across(12, 17, 12, 70, Corner.Bottom).Wrap = true;
    }

    private void LayOutLocked(IReadOnlyList<PrestigeRewardItemData> unlocks)
    {
        var card = LayOutCard("card/violet", unlocks.Count > 0 ? 430 : 244);
        AddUnknownPicture(card, 250, 200, 130).At(22, 22);
        _headerText = card.Heading(size: 42, on: Tint.Violet).Across(300, 32, 26, 52);
        _descriptionText = card.Description(on: Tint.Violet).Across(300, 90, 26, 38);
        _incomeModifierText = card.Tag("", Tint.Violet).At(300, 141);
        _incomeModifierText.Get<Image>()!.Colour = Colour.White.WithAlpha(.65f);
        var row = card.Row(18).At(22, 248);
        foreach (var _ in unlocks) row.Plate("tile/unknown").Text("unknown", "?").Inset();
    }

    private void LayOutComingSoon()
    {
        var card = LayOutCard("card/violet", 130);
        AddUnknownPicture(card, 112, 90, 60).At(20, 16);
        _headerText = card.Heading(size: 42, align: TextAlign.Middle, on: Tint.Violet).Across(150, 34, 150, 52);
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
