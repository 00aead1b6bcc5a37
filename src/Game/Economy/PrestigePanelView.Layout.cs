/*
 * Draws a tier's panel in one of three forms: purchased, on offer or locked. Initialize sets Tier,
 * picks one form and then writes the texts, so each form has to assign the header, description and
 * income modifier fields. The build button is created only by the form on offer and stays null in
 * the others.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class PrestigePanelView : ILayout
{
    private Area _area = null!;

    /// <summary>
    /// Only keeps the area, because the form depends on the tier, which is known first in
    /// Initialize.
    /// </summary>
    public void Build(Area area) => _area = area;

    private void LayOutPurchased()
    {
        var card = LayOutCard("card/green", 196);
        // The path contains Tier, so Tier must be set before the layout runs.
        card.Photo($"prestige/tier.{Tier}.small").At(18, 18);
        _headerText = card.Heading(size: 42, on: Tint.Green).Across(282, 36, 150, 52);
        var facts = card.Row(12).At(282, 99);
        _incomeModifierText = facts.Tag("", Tint.Green);
        _descriptionText = facts.Description(on: Tint.Green);
        card.Icon("sign/tick", 100).At(26, 48, from: Corner.TopRight);
    }

    private void LayOutInfo(PrestigeTier tier)
    {
        var card = LayOutCard("card/yellow.tall", 930);
        var photo = card.Photo($"prestige/tier.{Tier}").At(22, 22);
        photo.Plate("photo/shade").Across(8, 8, 8, from: Corner.Bottom);
        _headerText = photo.Label(size: 50, align: TextAlign.Left).Across(32, 22, 32, 62, Corner.Bottom);
        _incomeModifierText = card.Sticker("", Tint.Green, 44).At(0, 7, from: Corner.TopRight).Turned(3);
        _descriptionText = card.Description(size: 32, on: Tint.Yellow).Across(34, 370, 34, 84);

        var rewards = card.Plate("well/light").At(22, 472, 644, 232).AsRow(34, new(26, 26, 0, 0));
        // Show writes to parts that the item's Build creates, so the item must be built by the
        // time Add returns it.
        foreach (var reward in tier.Rewards) rewards.Add<PrestigeRewardItemView>().Show(reward);
        var lootbox = card.Plate("tile/violet").At(22, 472, 234, 232, Corner.TopRight);
        lootbox.Icon("reward/lootbox", 138).At(0, 22, from: Corner.Top);
        lootbox.Text("button/violet.small", tier.Lootbox, 32).Across(12, 17, 12, 70, Corner.Bottom).Wrap = true;

        // The price is written once and not kept in a field, so later calls do not change it.
        card.Heading(tier.Price, 56, on: Tint.Yellow).At(34, 752, 520, 142).PictureSize = 1.4f;
        _buildButton = card.Button("Build", size: ButtonSize.Large, textSize: 60).At(28, 752, 330, 142, Corner.TopRight);
    }

    private void LayOutLocked(int rewards)
    {
        var card = LayOutCard("card/violet", 430);
        var picture = card.Plate("photo").At(22, 22, 250, 200).Plate("photo/unknown").Inset(6, 6, 6, 6);
        picture.Label("?", 130).Inset();
        _headerText = card.Heading(size: 42, on: Tint.Violet).Across(300, 32, 26, 52);
        _descriptionText = card.Description(on: Tint.Violet).Across(300, 90, 26, 38);
        _incomeModifierText = card.Tag("", Tint.Violet).At(300, 141);
        _incomeModifierText.Get<Image>()!.Colour = Colour.White.WithAlpha(.65f);
        var row = card.Row(18).At(22, 248);
        // Gives away how many rewards there are, but not which: three rewards make three question
        // marks, and none leave the row empty.
        for (int i = 0; i < rewards; i++) row.Plate("tile/unknown").Text("unknown", "?").Inset();
    }

    /// <summary>
    /// Sets the height of the whole panel, which differs by form, and returns the plate on which
    /// the caller places its parts.
    /// </summary>
    private Area LayOutCard(string plate, float height)
    {
        _area.Sized(height: height);
        return _area.Plate(plate).Inset();
    }
}
