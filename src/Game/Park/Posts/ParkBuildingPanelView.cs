using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One trade post's card, below the post itself.</summary>
[Window]
public sealed class ParkBuildingPanelView : BuildingCard, ILayout
{
    /// <summary>From the middle of the screen down to its own.</summary>
    private const float Drop = 440;

    private WindowFrame _frame = null!;

    public ParkBuildingView Card { get; private set; } = null!;

    public override bool KeepsMoneyInSight => true;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public void Build(Area area)
    {
        _frame = area.Box("low").Inset(0, Drop, 0, -Drop).In(Theme.Park).Dialog("head.tradeposts.park");
        var body = _frame.Content.Body(edge: Gap.Small);
        body.Box("below the title").Sized(height: Gap.Tight);
        Card = body.Add<ParkBuildingView>();
    }

    public void Show(TradePostCard card)
    {
        _frame.Title.Say(BlueprintLooks.Of(card.Post.ID).LocKey);
        Card.Show(card);
    }
}
