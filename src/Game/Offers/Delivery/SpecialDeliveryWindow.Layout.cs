/*
 * Lays out the delivery window from top to bottom: a stage, a yellow card with the level's
 * progress and prize, the row of cases, and a well with a glimpse of their contents. Build fills
 * the fields that the window's other methods use, so it has to run before them. The rows for cases
 * and glimpses start empty; CreateOffer and ShowContents fill them later.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class SpecialDeliveryWindow : ILayout
{
    private const float CellSize = 134;

    /// <summary>
    /// Cells by reward ID, so that showing the contents again updates a cell instead of adding a
    /// second one.
    /// </summary>
    private readonly Dictionary<string, Cell> _glimpses = [];
    private TextLabel _level = null!, _missing = null!;
    private Button _claimButton = null!, _chancesButton = null!;
    private Area _cases = null!, _contents = null!;
    private RewardTile _prize = null!;
    private Bar _bar = null!;

    public void Build(Area area)
    {
        var content = area.FullWindow("head.specialdelivery").Content;
        AddStage(content.Stage(Backdrop.Blue, 440, sparks: false));
        var body = content.Body(Gap.Medium);
        AddLevel(body.CardRow(Tint.Yellow));
        body.Heading("cases.specialdelivery", TextSize.Large, TextAlign.Middle);
        // The row takes its height from the offer's own constant, so the two change together.
        _cases = body.EqualRow().Sized(height: SpecialDeliveryOffer.Height);

        var well = body.Well().AsColumn(Gap.Small, new Padding(Gap.Medium)).FitHeight();
        well.Heading("inside.specialdelivery", TextSize.Medium);
        var row = well.Row();
        _contents = row.Row(12).Sized(height: CellSize).Fill();
        _chancesButton = row.Button("all.specialdelivery", Tint.White).Sized(160).Named("chances");
    }

    private static void AddStage(StageBand stage)
    {
        stage.Area.Plate("loading/cloud").At(130, 40, 170, 85);
        stage.Area.Plate("loading/cloud").At(170, 70, 150, 75, Corner.TopRight);
        stage.Area.Plate("delivery/meadow").Across(0, -46, 0, from: Corner.Bottom);
        stage.Area.Plate("stage/delivery").At(0, Gap.Tight, from: Corner.Bottom);
    }

    private void AddLevel(Area card)
    {
        var texts = card.Column(Gap.Small).Fill();
        var heading = texts.Row(Gap.Medium);
        _level = heading.Heading(size: TextSize.Headline, on: Tint.Yellow);
        _missing = heading.Description(on: Tint.Yellow).Fill();
        _bar = texts.Bar(height: 68);
        _claimButton = card.Button("get.UI", Tint.Yellow).Sized(220).Named("claim");
        _prize = card.RewardTile(160);
    }

    /// <summary>
    /// For a double reward such as "BM1/BM2" the picture and rarity come from the second, while the
    /// name is built from the whole ID and both amounts. The hint is read without a null check, so
    /// ExplainMoney must leave a MoneyHint on the icon.
    /// </summary>
    private Cell AddGlimpse(SpecialDeliveryRewardAtLevel reward)
    {
        var cell = _contents.Cell(reward.Look.Rarity, reward.Look.Icon, size: CellSize);
        cell.Icon.ExplainMoney().Object.Get<MoneyHint>()!.Otherwise = reward.Name;
        return cell;
    }
}
