using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The vehicles, by fleet.</summary>
[Window]
public sealed partial class TransportingWindow : ProductionWindowBase
{
    private TransportParametersView[] _allViews = [];
    private Area _managerBlock = null!;
    private ManagerPanel[] _managerCards = [];

    public IReadOnlyList<TransportParametersView> AllViews => _allViews;

    /// <summary>A vehicle that is for sale can be paid.</summary>
    public bool OffersVehicle => Array.Exists(_allViews, IsOnOffer);

    public TransportParametersView this[Tab tab] => Array.Find(_allViews, view => view.Tab == tab)!;

    public override void Initialize()
    {
        base.Initialize();
        SetOnCloseCallBack(() => HighlightOnly(null));
    }

    /// <param name="managers">Of berry trucks, order loaders and workshop loaders; null for one that the city does not have.</param>
    /// <param name="withCards">Those whose fleets have a row are shown below all rows, too.</param>
    public void ShowManagers(IReadOnlyList<ITransportationManager?> managers, bool withCards)
    {
        _managerBlock.Object.SetActive(withCards);
        foreach (var (tab, card, manager) in ManagedRows.Zip(_managerCards, managers))
        {
            ((ManagedTransportParametersView)this[tab]).Show(manager);
            card.Object.SetActive(manager is not null && this[tab].Object.ActiveSelf);
            if (manager is not null) card.Initialize(manager);
        }
    }

    /// <summary>Marks the cheapest of the vehicles that the player can pay.</summary>
    public void ShowAdvice()
    {
        var cheapest = _allViews.Where(IsOnOffer).MinBy(static view => view.BuyButton.CurrentPrice);
        foreach (var view in _allViews) view.SetAdvised(view == cheapest);
    }

    /// <summary>The player can see this fleet here.</summary>
    public bool Lists(TransportType type) => RowOf(type) is { Object.ActiveSelf: true };

    /// <summary>Scrolls to the row that sells a vehicle of a fleet, or else to its only row; false when it has none.</summary>
    public bool SnapToTransportViewItem(TransportType type) => RowOf(type) is { } row && SnapTo(row);

    /// <summary>Scrolls to a row and marks it until the window closes; false when it has nothing to show.</summary>
    public bool SnapTo(TransportParametersView row)
    {
        if (!row.Object.ActiveSelf) return false;
        _scrollRect.FocusOnItem(row.Rect);
        HighlightOnly(row);
        return true;
    }

    private TransportParametersView? RowOf(TransportType type) =>
        Array.Find(_allViews, view => view.Type == type && view.Buys) ?? Array.Find(_allViews, view => view.Type == type);

    private static bool IsOnOffer(TransportParametersView view) => view.Buys && IsPayable(view.BuyButton);

    private void HighlightOnly(TransportParametersView? row)
    {
        foreach (var view in _allViews) view.SetHighlight(view == row);
    }
}
