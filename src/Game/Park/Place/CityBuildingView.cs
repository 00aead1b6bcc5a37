using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A trade post where it stands: a building site at first, then a building that grows with its level.</summary>
public sealed class CityBuildingView : Component
{
    /// <summary>The size of a new building, as a share of its full one.</summary>
    private const float Young = .78f;

    private const float SiteTall = 1.2f;

    /// <summary>The camera looks so many steps before it, which leaves room for its sheet below.</summary>
    private const float LookBefore = 4;

    /// <summary>The level at which each of its looks begins.</summary>
    private static readonly int[] FirstLevels = [0, 1, 2, 4, 7, 11, 16];

    private readonly Listeners _tapCallback = new();
    private readonly List<CityBuilding> _looks = [];
    private ManagerAnimations _manager = null!;
    private TextMoneyEffectContainer _textMoneyEffect = null!;
    private SceneObject _top = null!;
    private PostSite _site = null!;
    private int _look;
    private bool _managerActive;

    public ParkTradePostCanvasView Canvas { get; private set; } = null!;

    public bool IsBuilt => _look > 0;

    /// <summary>Where the camera stands on its rig to show it.</summary>
    public Vector3 CameraPosition => MainCameraView.Facing(Pose.Position + Pose.Forward * (LookBefore * ParkPlan.Step));

    internal static CityBuildingView Build(SceneObject park, PostSite site, int number)
    {
        const int Managers = 4;
        var place = ParkPlan.Add(park, "post " + site.Id, site.At, ParkPlan.Paving);
        place.Layer = TapLayer.ParkTradePost;
        place.Add<BoxCollider>();
        var view = new CityBuildingView { _site = site, _top = new SceneObject("top", place) };
        view._looks.Add(CityBuilding.BuildSite(place, site));
        for (int look = 1; look < FirstLevels.Length; look++) view._looks.Add(CityBuilding.Build(place, site, look, GrowthOf(look)));

        var beside = new Vector2(-MathF.Sign(site.At.X) * .66f, .66f) * site.Radius;
        view._manager = Manager.Build(place, $"people/manager.{number % Managers}", ParkPlan.ToLocal(beside), 0);
        view._textMoneyEffect = ParkPlan.Add(view._top, "earnings", Vector2.Zero, up: 2).Add(new TextMoneyEffectContainer { Icon = "currency/park" });
        view.Canvas = ParkTradePostCanvasView.Build(view._top);
        place.Add(view).SetLevel(0);
        return view;
    }

    /// <summary>At once.</summary>
    public void SetLevel(int level)
    {
        TakeLook(LookOf(level));
        foreach (var (look, building) in _looks.Index()) building.Object.SetActive(look == _look);
    }

    /// <summary>A new look rises as the old one sinks; within one look the building only leaps.</summary>
    public void ChangeLevel(int level)
    {
        if (LookOf(level) == _look)
        {
            _looks[_look].PlayUpgradeAnimation();
            return;
        }

        _looks[_look].PlayRemoveAnimation();
        TakeLook(LookOf(level));
        _looks[_look].PlayBuildAnimation();
    }

    public void SetManagerActive(bool isActive)
    {
        if (isActive == _managerActive) return;

        _managerActive = isActive;
        _manager.Object.SetActive(true);
        if (isActive) _manager.Appear();
        else _manager.Disappear();
    }

    /// <summary>Its sign is on the screen, and not under the HUD.</summary>
    public bool IsSeenBy(Camera camera) => camera.ToViewport(_top.Pose.Position) is { X: > .03f and < .97f, Y: > .18f and < .88f };

    public void SetTapCallback(Action listener) => _tapCallback.Add(listener);

    public void InvokeTapCallback() => _tapCallback.Raise();

    public void EnableMoneyEffect(double amount) => _textMoneyEffect.EnableMoneyEffectRound(amount);

    private static int LookOf(int level) => Array.FindLastIndex(FirstLevels, first => first <= level);

    private static float GrowthOf(int look) => float.Lerp(Young, 1, (look - 1f) / (FirstLevels.Length - 2));

    private void TakeLook(int look)
    {
        _look = look;
        float tall = (IsBuilt ? _site.Tall * GrowthOf(look) : SiteTall) * ParkPlan.Step, wide = _site.Radius * 1.5f * ParkPlan.Step;
        _top.Pose.LocalPosition = new Vector3(0, tall, 0);
        var box = Get<BoxCollider>()!;
        box.Centre = new Vector3(0, tall / 2, 0);
        box.Size = new Vector3(wide, tall, wide);
    }
}
