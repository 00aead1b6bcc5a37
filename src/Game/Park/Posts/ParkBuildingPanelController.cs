/*
 * Opens the sheet for one post id and, while it is open, keeps refilling it from a freshly fetched
 * card, so that changes in experience or level appear without a new tap.
 */
namespace Velmora.Game;

/// <summary>Fills the sheet of one trade post.</summary>
public sealed class ParkBuildingPanelController : IInit, IParkBuildingWindow
{
    [Inject] private IParkCityTradePosts _parkCityTradePosts = null!;
    [Inject] private IUpdateSubscription _updates = null!;
    [Inject] private ParkBuildingPanelView _buildingWindow = null!;

    private string? _shown;

    public void Init()
    {
        _buildingWindow.Card.UpgradeClicked.Add(_parkCityTradePosts.UpgradeTradePost);
        _updates.Every(1, () =>
        {
            if (_buildingWindow.Activated) UpdateView(_shown!);
        });
    }

    public void EnableView(string id)
    {
        // An id without a card leaves the sheet and the remembered id as they were.
        if (_parkCityTradePosts.GetTradePostCard(id) is not { } card) return;

        _shown = id;
        _buildingWindow.Show(card);
        _buildingWindow.Activate();
    }

    /// <summary>
    /// Ids other than the last opened one are ignored.
    /// </summary>
    public void UpdateView(string id)
    {
        if (id == _shown && _parkCityTradePosts.GetTradePostCard(id) is { } card) _buildingWindow.Show(card);
    }
}
