/*
 * Lets other code reach the warehouse's view through the location.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Where products are stacked.</summary>
public sealed partial class LocationView
{
    [SceneData] private WarehouseView _warehouse = null!;

    public WarehouseView GetWarehouseView() => _warehouse;
}
