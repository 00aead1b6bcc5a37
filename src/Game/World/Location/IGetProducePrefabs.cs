/*
 * Offers templates for capsules, berry boxes and three product types, each product both plain and
 * animated; any of them may be null, so check before copying.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Finds the templates of everything that is carried about.</summary>
public interface IGetProducePrefabs
{
    SceneObject? GetCapsulePrefab();

    SceneObject? GetBerryBoxPrefab();

    SceneObject? GetProductType1Prefab();

    SceneObject? GetProductType2Prefab();

    SceneObject? GetProductType3Prefab();

    SceneObject? GetProductType1AnimatedPrefab();

    SceneObject? GetProductType2AnimatedPrefab();

    SceneObject? GetProductType3AnimatedPrefab();
}
