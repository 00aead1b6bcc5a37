using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One trade post's card, below the post itself.</summary>
[Window]
public sealed class ParkBuildingPanelView : BuildingCard, ILayout
{
    /// <summary>From the middle of the screen down to its own.</summary>
    private const float Drop = 440;

    private WindowFrame _frame = null!;
    private TextLabel _story = null!;
    private Button _toWorkshop = null!;

    public ParkBuildingView Card { get; private set; } = null!;

    /// <inheritdoc cref="ParkTradePostsWindow.WorkshopClicked"/>
    public Listeners WorkshopClicked => _toWorkshop.Clicked;

    public override bool KeepsMoneyInSight => true;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public void Build(Area area)
    {
        _frame = area.Box("low").Inset(0, Drop, 0, -Drop).In(Theme.Park).Dialog("head.tradeposts.park");
        var body = _frame.Content.Body(edge: Gap.Small);
        body.Box("below the title").Sized(height: Gap.Tight);
        Card = body.Add<ParkBuildingView>();
        _story = body.Description(align: TextAlign.Middle);
        _toWorkshop = body.Button("more.experience.park", Tint.Teal, "sign/experience").Named("workshop");
    }

    public void Show(TradePostCard card)
    {
        _frame.Title.Say(BlueprintLooks.Of(card.Post.ID).LocKey);
        _story.Say(card.Post switch
        {
            { IsCollectionAutomated: false } => "call.print.park",
            { IsMaxLevel: true } => "top.print.park",
            _ => ParkBuildingView.WayToExperience(card.Post),
        });
        _toWorkshop.Object.SetActive(card is { CanUpgrade: false, Post.IsMaxLevel: false });
        Card.Show(card);
    }
}
