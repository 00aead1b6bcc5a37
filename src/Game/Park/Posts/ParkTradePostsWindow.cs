using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Lists all trade posts, also those that are still to come.</summary>
[Window]
public sealed class ParkTradePostsWindow : PanelBase, ILayout
{
    /// <summary>For the button at the foot, which lies over the list.</summary>
    private const int RoomAtEnd = 220;

    private readonly Dictionary<string, ParkBuildingView> _buildingPanels = [];
    private Area _list = null!;
    private Button _toWorkshop = null!;

    private ScrollView View => _list.Object.GetAbove<ScrollView>()!;

    /// <summary>Hears the id of a post.</summary>
    public Listeners<string> UpgradeClicked { get; } = new();

    /// <inheritdoc cref="UpgradeClicked"/>
    public Listeners<string> BuildClicked { get; } = new();

    /// <summary>The player wants the experience that posts grow by.</summary>
    public Listeners WorkshopClicked => _toWorkshop.Clicked;

    public override bool KeepsMoneyInSight => true;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public void Build(Area area)
    {
        var content = area.In(Theme.Park).FullWindow("head.tradeposts.park").Content;
        _list = content.List(padding: new Padding(Gap.Large, Gap.Large, 48, RoomAtEnd));
        _toWorkshop = content.Foot().Button("more.experience.park", Tint.Teal, "sign/experience", ButtonSize.Large)
            .At(0, Gap.Large, 560, from: Corner.Bottom).Named("workshop");
    }

    /// <summary>A post that has no card yet gets one at the end of the list.</summary>
    public void UpdateView(TradePostCard card)
    {
        if (!_buildingPanels.TryGetValue(card.Post.ID, out var view))
        {
            _buildingPanels[card.Post.ID] = view = _list.Add<ParkBuildingView>().Named(card.Post.ID);
            view.UpgradeClicked.Add(UpgradeClicked.Raise);
            view.BuildClicked.Add(BuildClicked.Raise);
        }

        view.Show(card);
    }

    /// <param name="calls">Tells of the id of a post whether it calls for the player.</param>
    public void ShowWhatCalls(Predicate<string> calls) =>
        View.FocusOnCaller(_buildingPanels.Values, panel => calls(panel.Object.Name), covered: RoomAtEnd);

    public void SmoothFocusOn(string id)
    {
        if (_buildingPanels.TryGetValue(id, out var view)) View.LeadTo(view, covered: RoomAtEnd);
    }
}
