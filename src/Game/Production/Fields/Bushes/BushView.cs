using System.Collections;
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One bush as it is seen: its tree, how far that has grown, and how it shakes while a worker picks.</summary>
public sealed partial class BushView : Component
{
    /// <summary>Seconds after which a tree has certainly changed.</summary>
    private const double ChangeTime = 1.7;

    private static readonly int DownAnimationTrigger = Animator.Id("down"), UpAnimationTrigger = Animator.Id("up");

    /// <summary>Most bushes grow the same tree, so the last one is kept at hand.</summary>
    private static (string ID, BushViewModel? Template) _preloadedModel = ("", null);

    /// <summary>Degrees; bushes that stand alike share their pictures.</summary>
    private const int TurnStep = 15, MostTurn = 90;

    [SceneData] private SceneObject _berryBox = null!;
    [SceneData] private Pose _pickingPoint = null!, _wateringPoint = null!;
    [SceneData] private CityAudioSource _audioSource = null!;

    /// <summary>The tree stands here; it shakes with its place.</summary>
    [SceneData] private BushSway _sway = null!;

    private readonly Dictionary<BerryBushState, SceneObject> _bushesGrowVariants = [];
    private BushViewModel? _currentBushModel;
    private BerryBushState _currentState = BerryBushState.Full, _nextState;
    private bool _hasNextState;
    private Routine? _change;

    static BushView() => Host.AddReset(nameof(BushView), static () => _preloadedModel = ("", null));

    public Pose GetPickingPointTransform => _pickingPoint;

    public Pose GetWateringPointTransform => _wateringPoint;

    /// <summary>Shows another tree.</summary>
    public void Init(string modelId)
    {
        if (_currentBushModel is { } old)
        {
            old.AnimationEvents.ResetAnimationEventCallback(ShowNextState);
            old.Object.Destroy();
        }
        _bushesGrowVariants.Clear();
        _currentBushModel = Plant(modelId);
        _berryBox.SetActive(false);
        SetBerryGathering(false);
    }

    /// <summary>Lets the bush change to a state; nothing happens when it is there, or on its way.</summary>
    public void SetStateBush(BerryBushState state)
    {
        if (state == _currentState || _hasNextState && state == _nextState || _currentBushModel is not { } model) return;
        Stop(_change);
        _nextState = state;
        _hasNextState = true;
        model.TreeAnimator.Enabled = true;
        model.TreeAnimator.SetTrigger(_currentState == BerryBushState.Full ? DownAnimationTrigger : UpAnimationTrigger);
        _change = Run(EndChange(model.TreeAnimator));
        AudioController.CallTriggerAt(AudioController.BushGrowTrigger, _audioSource);
    }

    public void SetStateBushNoAnimation(BerryBushState state)
    {
        UpdateGrowVariants(state);
        _currentState = state;
        _hasNextState = false;
    }

    /// <param name="state">None for the one that is shown.</param>
    public void UpdateGrowVariants(BerryBushState state)
    {
        if (state == BerryBushState.None) state = _currentState;
        foreach (var (grown, variant) in _bushesGrowVariants) variant.SetActive(grown == state);
    }

    /// <summary>The bush shakes while a worker picks.</summary>
    public void SetBerryGathering(bool value)
    {
        _sway.Enabled = value;
        _currentBushModel?.FruitFxObject.SetActive(value);
    }

    /// <summary>A box waits here for room in the storage.</summary>
    public void SetBerryBoxActive(bool value) => _berryBox.SetActive(value);

    private BushViewModel? Plant(string modelId)
    {
        if (_preloadedModel.ID != modelId)
            _preloadedModel = (modelId, AssetBundleLoader.GetAsset<BushViewModel>(AssetBundleLoader.Common, modelId));
        // The package may be older than the tree.
        if (_preloadedModel.Template is not { } template) return null;

        var model = SceneObject.Copy(template, _sway.Object);
        model.TreeAnimator.Enabled = false;
        model.Pose.LocalPosition = Vector3.Zero;
        model.Pose.LocalAngles = new Vector3(0, Chance.Shared.Range(-MostTurn / TurnStep, MostTurn / TurnStep + 1) * TurnStep, 0);
        model.AnimationEvents.SetAnimationEventCallback(ShowNextState);
        _bushesGrowVariants[BerryBushState.NeedWatering] = model.NoBerry;
        _bushesGrowVariants[BerryBushState.WateredGrow1] = model.GreenBerry;
        _bushesGrowVariants[BerryBushState.WateredGrow2] = model.YellowBerry;
        _bushesGrowVariants[BerryBushState.Full] = model.RedBerry;
        return model;
    }

    private void ShowNextState()
    {
        if (_hasNextState) SetStateBushNoAnimation(_nextState);
    }

    /// <summary>Whatever ends the change early, the bush does not stay halfway.</summary>
    private IEnumerator EndChange(Animator animator)
    {
        try
        {
            yield return Wait.Seconds(ChangeTime);
        }
        finally
        {
            ShowNextState();
            if (animator.Exists()) animator.Enabled = false;
        }
    }
}
