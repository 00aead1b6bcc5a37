using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Says what the missing goods wait for, and leads to what brings them.</summary>
public sealed class SupplyPanel : Component, ILayout
{
    private Area _delivery = null!;
    private TextLabel _news = null!;
    private Button _toWarehouse = null!, _wakeLoaders = null!;

    public void Build(Area area)
    {
        var rows = area.AsColumn().FitHeight();
        _delivery = rows.Row(Gap.Medium);
        _news = _delivery.Heading(size: TextSize.Medium).Fill();
        _toWarehouse = _delivery.Button("warehouse.hud", Tint.Blue, "warehouse/hall").Sized(380).Named("to warehouse");
        _toWarehouse.SayWhyGrey(static () => "empty.supply.workshop");
        _wakeLoaders = rows.Button("wake.SnO", Tint.Yellow, "transport/loader.teal", iconSize: 84).Named("wake loaders").Hidden();
    }

    public void SetCallbacks(Action toWarehouse, Action wakeLoaders)
    {
        _toWarehouse.Clicked.Add(toWarehouse);
        _wakeLoaders.Clicked.Add(wakeLoaders);
    }

    /// <param name="isInWarehouse">The player finds something about it there.</param>
    /// <param name="areLoadersAsleep">Nothing comes before somebody wakes them.</param>
    public void Show(Phrase news, bool isInWarehouse, bool areLoadersAsleep)
    {
        _news.Say(news);
        _toWarehouse.Interactable = isInWarehouse;
        _delivery.SetActiveOptimize(!areLoadersAsleep);
        _wakeLoaders.SetActiveOptimize(areLoadersAsleep);
    }
}
