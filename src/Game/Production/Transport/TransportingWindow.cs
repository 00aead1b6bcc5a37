namespace Velmora.Game;

/// <summary>The vehicles, by fleet.</summary>
public sealed partial class TransportingWindow : ProductionWindowBase
{
    private Area _views = null!;

    public TransportParametersView AddView(TransportItem item)
    {
        var view = _views.Add<TransportParametersView>().Sized(height: ListRow.Height);
        view.SetParameters(item);
        return view;
    }
}
