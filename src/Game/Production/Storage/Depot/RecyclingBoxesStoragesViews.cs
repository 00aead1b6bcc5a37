using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The bays of the depot.</summary>
public sealed class RecyclingBoxesStoragesViews : Component
{
    [SceneData] private RecyclingBoxStorageView[] _recyclingBoxStorageViews = [];

    /// <summary>Brings together the bays below a place, in their order there.</summary>
    public static void Build(SceneObject place) =>
        place.Add(new RecyclingBoxesStoragesViews { _recyclingBoxStorageViews = place.GetAllBelow<RecyclingBoxStorageView>() });

    public RecyclingBoxStorageView GetStorageView(int id) => _recyclingBoxStorageViews[id];
}
