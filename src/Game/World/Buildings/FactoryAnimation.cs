using System.Globalization;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// The life of a building: it idles, and while something is made, it goes through the steps of its work, which together take just as
/// long as the production. The steps go by the clock, so neither a long frame nor a build effect puts them behind.
/// </summary>
public sealed class FactoryAnimation : Component
{
    private const string Idle = "idle", Building = "building", Remove = "remove";

    private readonly HashSet<Animator> _allUsedCharacters = [];
    private List<ShaderAnimation> _shaderAnimations = [];
    private IList<ShaderColorAnimation> _colors = [];
    private ClipPlayer _animation = null!;
    private Action? _clipEndCallback;
    private int _currentAnimIndex, _current_color;
    private double _stepEnd;
    private bool _isInitialized, _isWorking, _isShaderReseted, _inRemoving, _isRising;
    [SceneData] private int _current_manager;

    /// <summary>The steps of its work, in their order.</summary>
    [SceneData] public List<AnimationClipWeighted> _animations = [];

    [SceneData] public Clip? _idleClip, _buildingClip, _removingClip;

    /// <summary>Parts that fill again and again, whatever the building does.</summary>
    [SceneData] public List<ShaderAnimation> _shaderIdleAnimationList = [];

    /// <summary>Their fillings a second.</summary>
    [SceneData] public float _shaderIdleAnimationSpeed = 1;

    /// <summary>Seconds that the last production was to take at its usual speed.</summary>
    public float LastUsedDuration { get; private set; }

    public float LastUsedBoosterMultiplier { get; private set; }

    public ShaderColorAnimation CurrentColor => _colors.Count > 0 ? _colors[_current_color] : default;

    /// <summary>Is called when a step that tells of its end is followed by another.</summary>
    public void SetClipEndCallback(Action callback) => _clipEndCallback = callback;

    /// <summary>The colours that products come in; the list is shared with the caller.</summary>
    public void SetColors(IList<ShaderColorAnimation> colors) => (_colors, _current_color) = (colors, 0);

    public void PlayAnimation(float duration, float boosterMultiplier) => PlayAnimationAtProgress(duration, boosterMultiplier, 0);

    /// <summary>Starts in the midst of a production that has come so far, from 0 to 1.</summary>
    public void PlayAnimationAtProgress(float duration, float boosterMultiplier, float progress)
    {
        Initialize();
        if (_animations.Count == 0) return;
        (LastUsedDuration, LastUsedBoosterMultiplier) = (duration, boosterMultiplier);
        FitLengths(duration, boosterMultiplier);
        ResetShaders();
        double done = progress * Enumerable.Range(0, _animations.Count).Sum(PlayingTime);
        for (_currentAnimIndex = 0; _currentAnimIndex < _animations.Count - 1 && done >= PlayingTime(_currentAnimIndex);)
            done -= PlayingTime(_currentAnimIndex++);
        _isWorking = true;
        _stepEnd = Clock.Time - done;
        StartStep();
    }

    /// <summary>Once is enough; whatever needs it sees to it.</summary>
    public void Initialize()
    {
        if (_isInitialized) return;
        _isInitialized = true;
        _animation = Get<ClipPlayer>()!;
        foreach (var (name, clip) in new[] { (Idle, _idleClip), (Building, _buildingClip), (Remove, _removingClip) })
            if (clip is not null) _animation.Add(clip, name);
        foreach (var (i, step) in _animations.Index()) _animation.Add(step.clip, NameOf(i));
        _shaderAnimations = [.. _animations.SelectMany(static step => step.shader_animation_objects)
            .Select(static part => part._object.Get<ShaderAnimation>()!)];
        SetActiveManager(_current_manager);
    }

    protected override void OnFrame()
    {
        Initialize();
        foreach (var part in _shaderIdleAnimationList)
            if (!part.IsIdle) part.PlayIdle(_shaderIdleAnimationSpeed);
        if (_inRemoving) return;
        _isRising &= _animation.IsPlaying;
        while (_isWorking && Clock.Time >= _stepEnd) StartNextAnimation();
        if (_animation.IsPlaying) return;
        if (_isWorking) PlayStep();
        else if (_idleClip is not null)
        {
            if (!_isShaderReseted) ResetShaders();
            _animation.Play(Idle);
        }
    }

    /// <summary>Steps of a fixed length keep it and the others share the rest; when no time is left for those, all are sped up alike.</summary>
    private void FitLengths(double duration, double boosterMultiplier)
    {
        double fix = _animations.Where(static step => !step.scaling).Sum(static step => step.clip.Length);
        double scaled = _animations.Where(static step => step.scaling).Sum(static step => step.clip.Length);
        bool fits = duration > fix;
        double speed = fits ? scaled / (duration - fix) : (fix + scaled) / duration;
        foreach (var (i, step) in _animations.Index()) StateOf(i).Speed = (fits && !step.scaling ? 1 : speed) * boosterMultiplier;
    }

    private void StartNextAnimation()
    {
        if (_currentAnimIndex == _animations.Count - 1)
        {
            EndAnimation();
            return;
        }
        if (Step.trigger_callback_on_end) _clipEndCallback?.Invoke();
        _currentAnimIndex++;
        StartStep();
    }

    private void StartStep()
    {
        var step = Step;
        _stepEnd += PlayingTime(_currentAnimIndex);
        if (!_isRising) PlayStep();
        foreach (var (part, shown) in step.disable_objects) part.SetActive(shown);
        if (step.color_anim)
            foreach (var (part, _) in step.shader_animation_objects)
            {
                var (colour, hue) = NextColour();
                part.Get<ShaderAnimation>()!.SetColor(colour, hue);
            }
        StartFills();
        foreach (var character in step.character_animation_objects)
        {
            var animator = character.Get<Animator>()!;
            _allUsedCharacters.Add(animator);
            animator.Set("speed", StateOf(_currentAnimIndex).Speed);
            animator.SetTrigger(step.clip.Name);
        }
        foreach (var (effect, emission) in step.vfx_objects)
        {
            var emitter = effect.Get<ParticleEmitter>()!;
            if (emission && step.color_anim) emitter.Colour = CurrentColor.col;
            emitter.Emits = emission;
        }
    }

    private void PlayStep()
    {
        _animation.Play(NameOf(_currentAnimIndex));
        _animation.Progress = StepProgress;
    }

    /// <summary>A part always fills from its start: it gets the time that is left, so that it ends with its step.</summary>
    private void StartFills()
    {
        foreach (var (part, filling) in Step.shader_animation_objects)
            part.Get<ShaderAnimation>()!.PlayAnim((float)(_stepEnd - Clock.Time), (float)StepProgress, filling);
    }

    private ShaderColorAnimation NextColour()
    {
        if (_colors.Count == 0) _colors.Add(new ShaderColorAnimation(Colour.White, 0));
        _colors.Shuffle();
        if (++_current_color >= _colors.Count) _current_color = 0;
        return CurrentColor;
    }

    private void EndAnimation()
    {
        _isWorking = false;
        _isShaderReseted = false;
        foreach (var character in _allUsedCharacters) character.SetTrigger(Idle);
    }

    private void ResetShaders()
    {
        foreach (var part in _shaderAnimations)
        {
            part.EndAnimation();
            part.ResetFill();
        }
        _isShaderReseted = true;
    }

    private AnimationClipWeighted Step => _animations[_currentAnimIndex];

    private double StepProgress => Math.Clamp(1 - (_stepEnd - Clock.Time) / PlayingTime(_currentAnimIndex), 0, 1);

    private double PlayingTime(int step) => StateOf(step).Length / StateOf(step).Speed;

    private NamedClip StateOf(int step) => _animation[NameOf(step)]!;

    private static string NameOf(int step) => step.ToString(CultureInfo.InvariantCulture);

    // ---------- models ----------

    [SceneData] public List<SceneObject> _managers_list = [];

    /// <summary>The people who are shown and hidden with the building.</summary>
    [SceneData] public List<SceneObject> _buildingNPC = [];

    /// <summary>Is built at the same time, and has its own way to help.</summary>
    [SceneData] public SceneObject? _cranePrefab;

    /// <summary>Lets the building rise on its site.</summary>
    public void PlayBuild(Action? callback = null)
    {
        Effect?.StartBuildingAnimation(callback);
        _cranePrefab?.Get<BuildingAnimation>()?.StartBuildingAnimation();
    }

    /// <summary>Takes it down; it rests until it is built again.</summary>
    public void PlayRemove(Action? callback = null)
    {
        if (Effect is not { } effect) return;
        _inRemoving = true;
        effect.StartRemoveAnimation(callback);
    }

    /// <summary>The building itself appears; work that is under way shows when it stands.</summary>
    public void PlayBuildAnimation()
    {
        _isRising = Play(Building);
        if (_isWorking) StartFills();
        foreach (var character in _buildingNPC)
        {
            character.Get<Animator>()?.SetTrigger(Building);
            character.Get<RandomAnimatorClipAnimations>()?.PlayAppear();
        }
        _inRemoving = false;
    }

    /// <summary>The building itself vanishes.</summary>
    public void PlayRemoveAnimation()
    {
        Play(Remove);
        foreach (var character in _buildingNPC)
        {
            character.Get<Animator>()?.SetTrigger(Remove);
            character.Get<RandomAnimatorClipAnimations>()?.PlayRemove();
        }
    }

    /// <summary>Shows one of the managers, counted from 1, or with 0 none.</summary>
    public void SetActiveManager(int value)
    {
        _current_manager = value;
        _managers_list.ShowOnly(value, Object);
    }

    /// <summary>The present manager comes or goes.</summary>
    public void PlayManagerActive(bool value)
    {
        if (value) Manager?.Appear();
        else Manager?.Disappear();
    }

    private ManagerAnimations? Manager => _managers_list.ElementAtOrDefault(_current_manager - 1)?.Get<ManagerAnimations>();

    private BuildingAnimation? Effect
    {
        get
        {
            var effect = Get<BuildingAnimation>();
            if (effect is null) Journal.Log($"BuildingAnimation component doesn't exist on {Object.Name}");
            return effect;
        }
    }

    /// <summary>False when the building has no such clip.</summary>
    private bool Play(string clip)
    {
        Initialize();
        if (_animation[clip] is null) return false;
        _animation.Play(clip);
        return true;
    }
}
