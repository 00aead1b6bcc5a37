using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The place of a syrup tank in the town: its site, the tank in its three grades, and what waits beside it.</summary>
public sealed partial class RecyclingTankView : Component
{
    /// <summary>How far above a loader's wheels it takes a capsule.</summary>
    private const float BarrelHeight = 5;

    /// <summary>The lowest grade first.</summary>
    [SceneData] private FactoryAnimation[] _tankVariants = [];

    /// <summary>One of them is shown.</summary>
    [SceneData] private SceneObject _built = null!, _groundObject = null!;

    /// <summary>On the ground, once it is known that a tank comes here.</summary>
    [SceneData] private SceneObject _platformObject = null!;

    [SceneData] private BuyBuildingIconView _buyBuildingIconView = null!;
    [SceneData] private ComingSiteSign _comingSign = null!;
    [SceneData] private TankStockView _boxes = null!, _capsules = null!;
    [SceneData] private Hop _hop = null!;
    [SceneData] private MoneyEffectBase _textMoney = null!;
    [SceneData] private CityAudioSource _mainAudioSource = null!;

    /// <summary>The grade that is shown.</summary>
    private int _level;

    /// <summary>From 0.</summary>
    [field: SceneData] public int Id { get; init; }

    /// <summary>Where the camera stands while the tank's sheet is open.</summary>
    public Vector3 CameraPosition => MachineCamera.Above(Object);

    private FactoryAnimation Tank => _tankVariants[_level];

    public void SetBuilt(bool isBuilt, bool playAnimation)
    {
        _groundObject.SetActive(!isBuilt);
        _built.SetActive(isBuilt);
        ShowBuildingPlatform(SiteState.Waiting);
        if (isBuilt && playAnimation) Tank.PlayBuild();
    }

    /// <summary>Rebuilds it in a higher grade; any other changes nothing.</summary>
    /// <param name="currentProgress">How far the capsule that is cooking has come, from 0 to 1; 0 when there is none.</param>
    public void SetLevel(int grade, bool playAnimation, float currentProgress)
    {
        grade = Math.Min(grade, _tankVariants.Length - 1);
        if (grade <= _level) return;
        var before = Tank;
        _level = grade;
        Tank.Object.SetActive(true);
        if (playAnimation)
        {
            before.PlayRemove(() => before.Object.SetActive(false));
            Tank.PlayBuild();
        }
        else
        {
            before.Object.SetActive(false);
        }
        if (currentProgress > 0) Tank.PlayAnimationAtProgress(before.LastUsedDuration, before.LastUsedBoosterMultiplier, currentProgress);
    }

    /// <param name="duration">Seconds that it really takes.</param>
    /// <param name="multiplier">How much faster than usual that is.</param>
    public void StartCooking(float duration, float multiplier)
    {
        Tank.PlayAnimation(duration * multiplier, multiplier);
        AudioController.CallTriggerWithDurationAt(AudioController.BarrelProcessTrigger, _mainAudioSource, duration);
    }

    public void ShowStock(int boxes, int capsules)
    {
        _boxes.Show(boxes);
        _capsules.Show(capsules);
    }

    /// <summary>The capsule that has just left its place jumps into a loader.</summary>
    public void HandOver(Pose loader, double seconds) => _hop.Play(_capsules.NextPlace, loader.Position + Vector3.UnitY * BarrelHeight, seconds);

    public void EnableMoneyEffect(double amount)
    {
        _textMoney.EnableMoneyEffect(amount);
        AudioController.CallTriggerAt(AudioController.CashGainTrigger, _mainAudioSource);
    }

    /// <param name="need">What must grow before it is for sale.</param>
    public void InitializeBuyButton(double price, Phrase need)
    {
        _buyBuildingIconView.SetPrice(price);
        _comingSign.Say(need);
    }

    /// <summary>Marks the site out, and shows its price or what it waits for.</summary>
    public void ShowBuildingPlatform(SiteState state)
    {
        _platformObject.SetActiveOptimize(state != SiteState.Waiting);
        _buyBuildingIconView.Object.SetActiveOptimize(state == SiteState.ForSale);
        _comingSign.SetActiveOptimize(state == SiteState.Coming);
    }

    /// <param name="figure">From 1; 0 for no manager.</param>
    public void SetActiveManager(int figure) => Tank.SetActiveManager(figure);
}
