using Velmora.Engine;

namespace Velmora.Game;

public partial class LootboxOpenAnimationView
{
    private const float TileWidth = 210, CellWidth = TileWidth + Gap.Wide;

    public virtual void Build(Area area)
    {
        const float Edge = 60, BeyondAnyWindow = -3000;
        _anywhere = area.Box("anywhere")
            .Inset(BeyondAnyWindow, 0, BeyondAnyWindow).Object.Add(new Image { TakesHits = true }).Object.Add(new Button());
        _stages = area.Box("stages").Inset();
        _strip = _stages.Add<LootStrip>().Across(Edge, 200, Edge);
        _backs = [AddBack(310, 15), AddBack(-310, -15)];
        _card = _stages.Add<LootCard>().At(0, -175, from: Corner.Middle);
        _nextCard = _stages.Add<LootCard>().At(0, -175, from: Corner.Middle);
        var skipping = _stages.Row(Gap.Large).Across(Edge, 64, Edge, from: Corner.Bottom);
        _skipButton = skipping.Button("showall.lootboxes", Tint.White, size: ButtonSize.Large).Sized(400).Named("show all");
        _skipStageButton = skipping.Button("next.lootboxes", Tint.Yellow, size: ButtonSize.Large).Fill().Named("next");
        var rewards = area.Column(Gap.Large);
        // A few stand over the podium, in the light, and not high above an empty one.
        rewards.Get<VerticalGroup>()!.Alignment = rewards.Rect.Pivot = new(.5f, .15f);
        rewards.Inset(Gap.Medium, 260, Gap.Medium, Stage.Height);
        _overview = LootOverview.In(rewards, TileWidth, "lootbox/dot", "label", rows: Stage.RowsAbove, longestRow: 6);
        _closeButton = area.Button("close.lootboxes", Tint.Yellow, size: ButtonSize.Large).At(0, 64, 540, from: Corner.Bottom).Named("close");
        _headerText = area.Box("head").Across(0, 92, 0, 0).Ribbon(default, room: 880, least: 560);
    }

    private Area AddBack(float x, float turn)
    {
        var back = _stages.Plate("lootbox/back.rare").At(x, -135, from: Corner.Middle).Turned(turn);
        back.Plate("lootbox/rays.back").Inset(20, 20, 20, 32).Get<Image>()!.Colour = Colour.White.WithAlpha(.22f);
        back.Icon("currency/soft", 190).At(0, -6, from: Corner.Middle);
        return back;
    }
}
