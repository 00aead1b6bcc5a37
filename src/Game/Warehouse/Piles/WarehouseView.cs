using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The warehouse in the town, with a pile for each of its stacks.</summary>
public sealed class WarehouseView : Component
{
    [SceneData] private StorageStackView[] _storages = [];

    /// <summary>Where the camera goes to show it.</summary>
    [field: SceneData] public Vector3 CameraPosition { get; private set; }

    /// <summary>The middle of its hall, where no vehicle drives.</summary>
    [field: SceneData] public Vector3 Hall { get; private set; }

    /// <summary>The piles stand side by side, the first in the east.</summary>
    public static void Build(SceneObject place, Vector3 hall)
    {
        const int Stacks = WarehouseStock.StackCount;
        const float Apart = 7, Scale = .64f;
        var piles = new StorageStackView[Stacks];
        for (int i = 0; i < Stacks; i++)
        {
            var pile = new SceneObject($"stack {i + 1}", place);
            pile.Pose.LocalPosition = new(((Stacks - 1) / 2f - i) * Apart, 0, 0);
            pile.Pose.LocalAngles = new(0, 90, 0);
            pile.Pose.LocalScale = new(Scale);
            piles[i] = pile.Add(new StorageStackView { _horizontalSize = 3, _rowsInLayer = 2, _itemsStart = new(-1.55f, 0, -3.1f) });
        }
        place.Add(new WarehouseView { _storages = piles, CameraPosition = MainCameraView.Facing(place.Pose.Position), Hall = hall });
    }

    public void UpdateView(int stack, IReadOnlyDictionary<ProductType, List<FinishedProduct>> content) => _storages[stack].UpdateView(content);
}
