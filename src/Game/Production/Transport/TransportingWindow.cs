using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The vehicles, by fleet.</summary>
[Window]
public sealed partial class TransportingWindow : ProductionWindowBase
{
    private TransportParametersView[] _allViews = [];

    public IReadOnlyList<TransportParametersView> AllViews => _allViews;

    /// <summary>A vehicle that is for sale can be paid.</summary>
    public bool OffersVehicle => Array.Exists(_allViews, static view => view.Buys && IsPayable(view.BuyButton));

    public TransportParametersView this[Tab tab] => Array.Find(_allViews, view => view.Tab == tab)!;

    public override void Initialize()
    {
        base.Initialize();
        SetOnCloseCallBack(() => HighlightOnly(null));
    }

    /// <summary>Of the vehicles for sale.</summary>
    public void AdviseCheapest()
    {
        var cheapest = _allViews.Where(static view => view.Buys && view.BuyButton.Object.ActiveSelf).MinBy(static view => view.BuyButton.CurrentPrice);
        foreach (var view in _allViews) view.SetAdvised(view == cheapest);
    }

    /// <summary>Leads to the row of a fleet, that for a new vehicle if there is one; false when it has none.</summary>
    public bool SnapToTransportViewItem(TransportType type)
    {
        var row = Array.Find(_allViews, view => view.Type == type && view.Buys) ?? Array.Find(_allViews, view => view.Type == type);
        if (row is not { Object.ActiveSelf: true }) return false;
        UiLayout.Rebuild(_scrollRect.Content!);
        _scrollRect.FocusOnItem(row.Rect);
        HighlightOnly(row);
        return true;
    }

    private void HighlightOnly(TransportParametersView? row)
    {
        foreach (var view in _allViews) view.SetHighlight(view == row);
    }
}
