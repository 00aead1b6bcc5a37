using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Lends out the things that are carried about. A thing that is hidden, or lies in a hidden place, counts as given back.
/// </summary>
public sealed class ProducePoolController : IInit
{
    /// <summary>So many of each finished product are made at once.</summary>
    private const int ProductsAtStart = 10;

    [Inject] private IGetProducePrefabs _producePrefabs = null!;

    private readonly Dictionary<ProducePoolType, ProducePool> _producePools = [];

    static ProducePoolController() => Host.AddReset(nameof(ProducePoolController), static () => Instance = null!);

    public ProducePoolController() => Instance = this;

    /// <summary>The controller of the newest scene.</summary>
    public static ProducePoolController Instance { get; private set; } = null!;

    public void Init()
    {
        AddPool(ProducePoolType.Capsule, _producePrefabs.GetCapsulePrefab());
        AddPool(ProducePoolType.BerryBox, _producePrefabs.GetBerryBoxPrefab());
        AddPool(ProducePoolType.FinishedProduct1, _producePrefabs.GetProductType1Prefab(), ProductsAtStart);
        AddPool(ProducePoolType.FinishedProduct2, _producePrefabs.GetProductType2Prefab(), ProductsAtStart);
        AddPool(ProducePoolType.FinishedProduct3, _producePrefabs.GetProductType3Prefab(), ProductsAtStart);
        AddPool(ProducePoolType.FinishedProductAnimated1, _producePrefabs.GetProductType1AnimatedPrefab(), ProductsAtStart);
        AddPool(ProducePoolType.FinishedProductAnimated2, _producePrefabs.GetProductType2AnimatedPrefab(), ProductsAtStart);
        AddPool(ProducePoolType.FinishedProductAnimated3, _producePrefabs.GetProductType3AnimatedPrefab(), ProductsAtStart);
    }

    /// <summary>A hidden one, which may still lie where it was last seen. It has to be shown before the next is asked for.</summary>
    public SceneObject? GetProduceFromPool(ProducePoolType type)
    {
        if (_producePools.TryGetValue(type, out var pool)) return pool.Take();
        Journal.Error($"There is no pool of type {type}");
        return null;
    }

    /// <summary>Fills a place for cargo that is still empty.</summary>
    public void AddToStorage(ProducePoolType type, SceneObject cargoHolder)
    {
        if (type == ProducePoolType.No || cargoHolder.Children.Count > 0) return;
        if (GetProduceFromPool(type) is not { } produce)
        {
            Journal.Error("Storage object was null");
            return;
        }
        produce.SetParent(cargoHolder);
        (produce.Pose.LocalAngles, produce.Pose.LocalPosition) = (Vector3.Zero, Vector3.Zero);
        produce.SetActive(true);
    }

    private void AddPool(ProducePoolType type, SceneObject? prefab, int count = 0)
    {
        if (prefab is not null) _producePools[type] = new ProducePool(prefab, count);
    }

    // ---------- one pool ----------

    /// <summary>All things of one kind, wherever they are.</summary>
    private sealed class ProducePool
    {
        private readonly SceneObject _prefabParent;
        private readonly SceneObject _prefab;
        private readonly List<SceneObject> _pool = [];

        public ProducePool(SceneObject prefab, int count)
        {
            _prefab = prefab;
            _prefabParent = new SceneObject(prefab.Name + "Holder");
            Scenes.Enter(Scenes.Active, _prefabParent);
            for (int i = 0; i < count; i++) Make();
        }

        /// <summary>The first that is free. What was destroyed together with its place is gone for good.</summary>
        public SceneObject Take()
        {
            foreach (var produce in _pool)
                if (!produce.ActiveInScene && produce.Exists()) return produce;
            return Make();
        }

        private SceneObject Make()
        {
            var made = SceneObject.Copy(_prefab, _prefabParent);
            made.SetActive(false);
            (made.Pose.LocalPosition, made.Pose.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
            _pool.Add(made);
            return made;
        }
    }
}
