using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Lists all trade posts, also those that are still to come.</summary>
[Window]
public sealed class ParkTradePostsWindow : PanelBase, ILayout
{
    private const float ScrollSpeed = 1, ScrollDelay = .1f;

    private readonly Dictionary<string, ParkBuildingView> _buildingPanels = [];
    private Area _list = null!;

    /// <summary>Hears the id of a post.</summary>
    public Listeners<string> UpgradeClicked { get; } = new();

    /// <inheritdoc cref="UpgradeClicked"/>
    public Listeners<string> BuildClicked { get; } = new();

    public override bool KeepsMoneyInSight => true;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public void Build(Area area)
    {
        var content = area.In(Theme.Park).FullWindow("head.tradeposts.park").Content;
        _list = content.List(padding: new Padding(Gap.Large, Gap.Large, 48, Gap.Wide));
        content.Fade();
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

    public void SmoothFocusOn(string id)
    {
        if (_buildingPanels.TryGetValue(id, out var view))
            Run(_list.Object.GetAbove<ScrollView>()!.FocusOnItemCoroutine(view.Rect, ScrollSpeed, ScrollDelay));
    }
}
