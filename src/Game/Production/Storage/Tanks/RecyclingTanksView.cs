using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Two tanks on a platform, which grows with the second.</summary>
public sealed class RecyclingTanksView : RecyclingTankBase
{
    [SceneData] private RecyclingTankView[] _tanks = [];
    [SceneData] private SceneObject _singleTankPlatform = null!, _doubleTankPlatform = null!;

    /// <summary>Brings together the tanks below a place, in their order there.</summary>
    public static void Build(SceneObject place, SceneObject singlePlatform, SceneObject doublePlatform) => place.Add(new RecyclingTanksView
    {
        _tanks = place.GetAllBelow<RecyclingTankView>(), _singleTankPlatform = singlePlatform, _doubleTankPlatform = doublePlatform,
    });

    public override RecyclingTankView GetTankView(int id) => _tanks[id];

    public override void SetIsSecondTankBuilt(bool value)
    {
        _singleTankPlatform.SetActive(!value);
        _doubleTankPlatform.SetActive(value);
    }
}
