using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The bays of the pit.</summary>
public sealed class CapsuleStoragesViews : Component
{
    [SceneData] private CapsuleStorageView[] _capsuleStorageViews = [];

    /// <summary>Brings together the bays below a place, in their order there.</summary>
    public static void Build(SceneObject place) =>
        place.Add(new CapsuleStoragesViews { _capsuleStorageViews = place.GetAllBelow<CapsuleStorageView>() });

    public CapsuleStorageView GetStorageView(int id) => _capsuleStorageViews[id];
}
