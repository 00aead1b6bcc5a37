using System.Globalization;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// The life of a building: it idles, and while something is made, it goes through the steps of its work, which together take just as
/// long as the production.
/// </summary>
public sealed partial class FactoryAnimation : Component
{
    private const string Idle = "idle", Building = "building", Remove = "remove";

    /// <summary>The steps of its work, in their order.</summary>
    [SceneData] public List<AnimationClipWeighted> _animations = [];

    [SceneData] public Clip? _idleClip, _buildingClip, _removingClip;

    private readonly HashSet<Animator> _allUsedCharacters = [];
    private List<ShaderAnimation> _shaderAnimations = [];
    private IList<ShaderColorAnimation> _colors = [];
    private ClipPlayer _animation = null!;
    private Action? _clipEndCallback;
    private int _currentAnimIndex, _current_color;
    private bool _isInitialized, _isWorking, _isShaderReseted, _inRemoving;

    /// <summary>Seconds that the last production was to take at its usual speed.</summary>
    public float LastUsedDuration { get; private set; }

    public float LastUsedBoosterMultiplier { get; private set; }

    public ShaderColorAnimation CurrentColor => _colors.Count > 0 ? _colors[_current_color] : default;

    /// <summary>Is called when a step that tells of its end is followed by another.</summary>
    public void SetClipEndCallback(Action callback) => _clipEndCallback = callback;

    /// <summary>The colours that products come in; the list is shared with whoever gives it.</summary>
    public void SetColors(IList<ShaderColorAnimation> colors) => (_colors, _current_color) = (colors, 0);

    public void PlayAnimation(float duration, float boosterMultiplier)
    {
        if (Prepare(duration, boosterMultiplier)) StartNextAnimation(0);
    }

    /// <summary>Starts in the midst of a production that has come so far, from 0 to 1.</summary>
    public void PlayAnimationAtProgress(float duration, float boosterMultiplier, float progress)
    {
        if (!Prepare(duration, boosterMultiplier)) return;
        double left = progress * Enumerable.Range(0, _animations.Count).Sum(PlayingTime);
        for (int i = 0; i < _animations.Count; left -= PlayingTime(i++))
        {
            if (left >= PlayingTime(i)) continue;
            _currentAnimIndex = i;
            StartNextAnimation(left / PlayingTime(i));
            return;
        }
    }

    protected override void OnFrame()
    {
        Initialize();
        if (_inRemoving || _animation.IsPlaying) return;
        if (_isWorking) StartNextAnimation(0);
        else if (_idleClip is not null)
        {
            if (!_isShaderReseted) ResetShaders();
            _animation.Play(Idle);
        }
    }

    private void Initialize()
    {
        if (_isInitialized) return;
        _isInitialized = true;
        _animation = Get<ClipPlayer>()!;
        foreach (var (name, clip) in new[] { (Idle, _idleClip), (Building, _buildingClip), (Remove, _removingClip) })
            if (clip is not null) _animation.Add(clip, name);
        foreach (var (i, step) in _animations.Index()) _animation.Add(step.clip, NameOf(i));
        _shaderAnimations = [.. _animations.SelectMany(static step => step.shader_animation_objects).Select(static part => part._object.Get<ShaderAnimation>()!)];
        SetActiveManager(_current_manager);
    }

    private bool Prepare(float duration, float boosterMultiplier)
    {
        Initialize();
        if (_animations.Count == 0) return false;
        (LastUsedDuration, LastUsedBoosterMultiplier) = (duration, boosterMultiplier);
        FitLengths(duration, boosterMultiplier);
        ResetShaders();
        (_currentAnimIndex, _isWorking) = (0, true);
        _animation.Stop();
        return true;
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

    private void StartNextAnimation(double progress)
    {
        if (_currentAnimIndex == _animations.Count)
        {
            EndAnimation();
            return;
        }
        int index = _currentAnimIndex++;
        if (index > 0 && _animations[index - 1].trigger_callback_on_end) _clipEndCallback?.Invoke();
        _animation.Play(NameOf(index));
        _animation.Progress = progress;
        StartParts(_animations[index], StateOf(index).Speed, progress);
    }

    private void StartParts(AnimationClipWeighted step, double speed, double progress)
    {
        foreach (var (part, shown) in step.disable_objects) part.SetActive(shown);
        foreach (var (part, filling) in step.shader_animation_objects)
        {
            var shader = part.Get<ShaderAnimation>()!;
            if (step.color_anim)
            {
                var (colour, hue) = NextColour();
                shader.SetColor(colour, hue);
            }
            shader.PlayAnim((float)(step.clip.Length / speed), (float)progress, filling);
        }
        foreach (var character in step.character_animation_objects)
        {
            var animator = character.Get<Animator>()!;
            _allUsedCharacters.Add(animator);
            animator.Set("speed", speed);
            animator.SetTrigger(step.clip.Name);
        }
        foreach (var (effect, emission) in step.vfx_objects)
        {
            var emitter = effect.Get<ParticleEmitter>()!;
            if (emission && step.color_anim) emitter.Colour = CurrentColor.col;
            emitter.Emits = emission;
        }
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
        (_isWorking, _currentAnimIndex, _isShaderReseted) = (false, 0, false);
        foreach (var character in _allUsedCharacters) character.SetTrigger(Idle);
    }

    private void ResetShaders()
    {
        foreach (var part in _shaderAnimations) part.ResetFill();
        _isShaderReseted = true;
    }

    private double PlayingTime(int step) => StateOf(step).Length / StateOf(step).Speed;

    private NamedClip StateOf(int step) => _animation[NameOf(step)]!;

    private static string NameOf(int step) => step.ToString(CultureInfo.InvariantCulture);
}
