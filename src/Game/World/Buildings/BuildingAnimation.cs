using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Builds a model, or takes it down: its plan, a copy that can be looked through, grows over the site, and on the way the model itself
/// takes its place.
/// </summary>
public sealed class BuildingAnimation : Component
{
    /// <summary>The plan is so much larger than the model, which is seen through it while one turns into the other.</summary>
    private const float PlanSize = 1.03f;

    /// <summary>Parts that have no plan and are hidden until the model is there; their names are their own.</summary>
    [SceneData] public List<SceneObject> _rootsForHideObjects = [];

    [SceneData] public Material _bluePrintMaterial = BluePrint();

    /// <summary>1 divided by the seconds that the effect takes.</summary>
    [SceneData] public float _anim_speed = .9f;

    /// <summary>How far the effect has come, from 0 to 1, when the model takes the place of its plan.</summary>
    [SceneData] public float _appear_frame = .6f;

    /// <summary>Built share of the plan, its opacity, and that of what is not built yet, while the effect runs from 0 to 1.</summary>
    [SceneData] public Curve _curve_Full = Curve.Through(Ease.OutQuad, (0, 0), (.6, 1)),
        _curve_Alpha = Curve.Through(Ease.Linear, (0, .85), (.6, .85), (.76, 0)),
        _curve_Alpha_min = Curve.Through(Ease.Linear, (0, 0), (.12, .3), (.6, .3), (.76, 0));

    private List<SceneObject> _animObjects = [];
    private SceneObject? _copyParent;
    private Material _bluePrintMaterialInstance = null!;
    private Action? _animationEndCallback;
    private float _timer;
    private bool _isObjectsDisabled, _isBusy, _isRemoving;

    /// <summary>What all plans are drawn with.</summary>
    public static Material BluePrint()
    {
        var ink = new Material("blueprint");
        ink.SetColour("_Color", "4FB4F7");
        return ink;
    }

    /// <summary>The callback is called once, at the end.</summary>
    public void StartBuildingAnimation(Action? callback = null)
    {
        Begin(0, callback);
        _isBusy = true;
        ShowModel(false);
    }

    /// <summary>Plays the building's rise backwards, and hides it at the end.</summary>
    public void StartRemoveAnimation(Action? callback = null)
    {
        Begin(1, callback);
        _isRemoving = true;
        _isObjectsDisabled = false;
        Get<FactoryAnimation>()?.PlayRemoveAnimation();
    }

    protected override void OnFrame()
    {
        if (!_isBusy && !_isRemoving) return;
        _timer += Clock.Delta * _anim_speed;
        ShowPlan(_isBusy ? _timer : 1 - _timer);
        if (_isBusy && _isObjectsDisabled && _timer > _appear_frame)
        {
            ShowModel(true);
            Get<FactoryAnimation>()?.PlayBuildAnimation();
        }
        if (_isRemoving && !_isObjectsDisabled && _timer >= _appear_frame) ShowModel(false);
        if (_timer > 1) End();
    }

    private void Begin(float progress, Action? callback)
    {
        _copyParent ??= DrawPlan();
        ShowPlan(progress);
        _animationEndCallback = callback;
        _timer = 0;
        _isBusy = false;
        _isRemoving = false;
    }

    /// <summary>Copies the parts that can be seen, beside the model, so that the plan stands still whatever the model does.</summary>
    private SceneObject DrawPlan()
    {
        _animObjects = [.. Object.Children.Where(part => !_rootsForHideObjects.Contains(part) && part.Get<ModelView>() is not null)];
        _bluePrintMaterialInstance = _bluePrintMaterial.Copy();

        var plan = new SceneObject($"CopyParent_({Object.Name})");
        plan.SetActive(false);
        plan.SetParent(Object.Parent);
        plan.Pose.LocalPosition = Object.Pose.LocalPosition;
        plan.Pose.LocalScale = Object.Pose.LocalScale * PlanSize;
        plan.Pose.LocalRotation = Object.Pose.LocalRotation;
        foreach (var part in _animObjects) SceneObject.Copy(part, plan).SetActive(true);
        foreach (var part in plan.GetAllBelow<ShaderAnimation>(inactiveToo: true)) part.Enabled = false;
        foreach (var view in plan.GetAllBelow<ModelView>(inactiveToo: true))
        {
            if (_rootsForHideObjects.Exists(hidden => hidden.Name == view.Object.Name)) view.Object.Destroy();
            else (view.Material, view.Use) = (_bluePrintMaterialInstance, ModelUse.Working);
        }
        return plan;
    }

    /// <summary>One that cannot be seen is hidden, and costs nothing.</summary>
    private void ShowPlan(float progress)
    {
        _bluePrintMaterialInstance["_full_anim"] = _curve_Full.At(progress);
        _bluePrintMaterialInstance["_fill_mult"] = _curve_Alpha.At(progress);
        _bluePrintMaterialInstance["_alphaMin"] = _curve_Alpha_min.At(progress);
        _copyParent!.SetActive(_bluePrintMaterialInstance["_fill_mult"] > 0);
    }

    private void ShowModel(bool shown)
    {
        _isObjectsDisabled = !shown;
        foreach (var part in _animObjects) part.SetActive(shown);
        foreach (var part in _rootsForHideObjects) part.SetActive(shown);
    }

    private void End()
    {
        _isBusy = false;
        _isRemoving = false;
        _copyParent!.SetActive(false);
        var callback = _animationEndCallback;
        _animationEndCallback = null;
        callback?.Invoke();
    }
}
