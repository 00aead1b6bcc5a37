using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The vehicles, by fleet.</summary>
[Window]
public sealed partial class TransportingWindow : ProductionWindowBase
{
    private TransportParametersView[] _allViews = [];
    private Area _managerBlock = null!;
    private ManagerPanel[] _managerCards = [];
    private TransportType _slowest;

    /// <summary>What the player was led to the marked row for is yet to be done.</summary>
    private Func<bool> _isNeeded = Always;

    public IReadOnlyList<TransportParametersView> AllViews => _allViews;

    /// <summary>So many vehicles that are for sale can be paid.</summary>
    public int VehiclesOnOffer => _allViews.Count(CallsForAttention);

    public ManagedTransportParametersView TruckRow => (ManagedTransportParametersView)this[Tab.UpgradeBerryTruck];

    public TransportParametersView this[Tab tab] => Array.Find(_allViews, view => view.Tab == tab)!;

    public override void Initialize()
    {
        base.Initialize();
        SetOnCloseCallBack(() => HighlightOnly(null, Always));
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

    /// <param name="slowest">The fleet that keeps the factory waiting; none when another step does.</param>
    public void Advise(TransportType slowest)
    {
        _slowest = slowest;
        ShowAdvice();
    }

    /// <summary>The best buy is marked as soon as it can be paid, unless the player was led to another row.</summary>
    public void ShowAdvice()
    {
        if (!_isNeeded()) Highlight(null, Always);
        var advised = Array.Find(_allViews, static view => view.IsHighlighted) ?? (_slowest == TransportType.None ? null : BestBuyOf(_slowest));
        foreach (var view in _allViews) view.SetAdvised(view == advised && IsPayable(view.BuyButton));
    }

    /// <summary>Opens the list at the best buy, or else at a vehicle that can be paid, unless the player was led to another row.</summary>
    public void ShowWhatCalls()
    {
        if (Array.Exists(_allViews, static view => view.IsHighlighted)) return;
        var bestFirst = _allViews.OrderByDescending(static view => view.IsAdvised);
        _scrollRect.FocusOnCaller(bestFirst, static view => view.IsAdvised || CallsForAttention(view));
    }

    /// <summary>
    /// The row that helps a fleet most for its price; while none can be paid, the one for the least money; or else the one whose manager makes
    /// it better.
    /// </summary>
    public TransportParametersView BestBuyOf(TransportType fleet)
    {
        TransportParametersView? best = null;
        foreach (var view in _allViews)
            if (view.Type == fleet && (best is null || IsBetter(view, best))) best = view;
        return best!;
    }

    /// <summary>Scrolls to the row that sells a vehicle of a fleet, or else to its only row; false when it has none.</summary>
    public bool SnapToTransportViewItem(TransportType type)
    {
        var row = Array.Find(_allViews, view => view.Type == type && view.Buys) ?? Array.Find(_allViews, view => view.Type == type);
        return row is not null && SnapTo(row);
    }

    /// <summary>Scrolls to a row and marks it; false when it has nothing to show.</summary>
    /// <param name="isNeeded">The mark goes when it is no longer; without it, when the row has sold something.</param>
    public bool SnapTo(TransportParametersView row, Func<bool>? isNeeded = null)
    {
        if (!row.Object.ActiveSelf) return false;
        _scrollRect.FocusOnItem(row.Rect);
        var fleet = row.Fleet;
        HighlightOnly(row, isNeeded ?? (() => row.Fleet == fleet));
        return true;
    }

    private static bool IsBetter(TransportParametersView view, TransportParametersView other)
    {
        bool isPayable = IsPayable(view.BuyButton);
        if (isPayable != IsPayable(other.BuyButton)) return isPayable;
        if (isPayable) return view.Worth > other.Worth;
        double price = PriceOf(view), otherPrice = PriceOf(other);
        return price < otherPrice || (price == otherPrice && !view.Buys && other.Buys);
    }

    private static double PriceOf(TransportParametersView view) =>
        view.BuyButton.Object.ActiveSelf ? view.BuyButton.CurrentPrice : double.PositiveInfinity;

    private static bool CallsForAttention(TransportParametersView view) => view.Buys && view.Object.ActiveSelf && IsPayable(view.BuyButton);

    private static bool Always() => true;

    private void HighlightOnly(TransportParametersView? row, Func<bool> isNeeded)
    {
        Highlight(row, isNeeded);
        ShowAdvice();
    }

    private void Highlight(TransportParametersView? row, Func<bool> isNeeded)
    {
        _isNeeded = isNeeded;
        foreach (var view in _allViews) view.SetHighlight(view == row);
    }
}
