using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class StatisticsView : ILayout
{
    [SceneData] private readonly List<ProdLineStatsView> _productionLines = [];
    [SceneData] private GeneralStatsView _general = null!;
    [SceneData] private FieldsStatsView _fields = null!;
    [SceneData] private TankStatsView _tanks = null!;

    [field: SceneData] public ActivateManufactureTabButton EquipmentTabButton { get; private set; } = null!;
    [field: SceneData] public ActivateTransportTabButton TransportTabButton { get; private set; } = null!;

    public void Build(Area area)
    {
        var frame = area.FullWindow("head.statistics");
        var tabs = frame.AddProductionTabs(chosen: -1);
        EquipmentTabButton = tabs.Lead<ActivateManufactureTabButton>(0);
        TransportTabButton = tabs.Lead<ActivateTransportTabButton>(1);
        var list = frame.Content.List(Gap.Large);
        _general = list.Add<GeneralStatsView>();
        _fields = list.Add<FieldsStatsView>();
        _tanks = list.Add<TankStatsView>();
        for (int line = 1; line <= MachinePlan.Lines; line++)
        {
            var panel = list.Add<ProdLineStatsView>();
            panel.SetNumber(line);
            _productionLines.Add(panel);
        }
    }
}
