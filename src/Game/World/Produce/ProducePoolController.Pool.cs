using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class ProducePoolController
{
    /// <summary>All things of one kind, wherever they are.</summary>
    private sealed class ProducePool
    {
        private readonly SceneObject _prefabParent;
        private readonly SceneObject _prefab;
        private readonly List<SceneObject> _pool = [];

        public ProducePool(SceneObject prefab, int count)
        {
            (_prefab, _prefabParent) = (prefab, new SceneObject(prefab.Name + "Holder"));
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
