using System.Collections;
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Shows one of its children, or none, and lets it do one thing after another at random.</summary>
public sealed class RandomAnimatorClipAnimations : Component
{
    /// <summary>Seconds from a figure's appearance until it is busy again.</summary>
    private const float AppearTime = 2;

    private Routine? _play;
    private List<Clip> _clips = [];
    private Animator? _animator;

    /// <summary>Seconds in which one pose turns into the next.</summary>
    [field: SceneData] public float BlendDuration { get; set; } = .2f;

    [field: SceneData] public float SpeedMult { get; set; } = 1;

    /// <summary>How likely a figure is there at all.</summary>
    [field: SceneData] public float Chanse { get; set; } = 1;

    /// <param name="people">Their models; one of them will be there.</param>
    public static SceneObject Build(SceneObject parent, Vector3 at, float yaw, params string[] people)
    {
        var place = new SceneObject("busy", parent);
        (place.Pose.LocalPosition, place.Pose.LocalAngles) = (at, new Vector3(0, yaw, 0));
        foreach (string person in people) Figure.Build(person, FigurePlans.Random, place);
        place.Add<RandomAnimatorClipAnimations>();
        return place;
    }

    public void PlayAppear()
    {
        if (_animator is null) return;
        Stop(_play);
        _animator.Play(FigureClips.AppearFromAir);
        _play = Run(PlayOn(AppearTime));
    }

    public void PlayRemove()
    {
        Stop(_play);
        _animator?.Play(FigureClips.RemoveToAir);
    }

    protected override void OnCreate()
    {
        var shown = Chance.Shared.Value <= Chanse ? Object.Children.RandomElement() : null;
        foreach (var child in Object.Children)
        {
            child.SetActive(child == shown);
            if (child.Get<Animator>() is { } animator) animator.CallsEvents = false;
        }
        _animator = shown?.Get<Animator>();
        if (_animator is null) return;
        _animator.Speed = SpeedMult;
        _clips = [.. _animator.Clips.Where(static clip => clip.Name is not (FigureClips.AppearFromAir or FigureClips.RemoveToAir))];
    }

    /// <summary>A figure that is shown again goes on with its animations.</summary>
    protected override void OnEnable()
    {
        if (_animator is not null) _play = Run(PlayOn(0));
    }

    protected override void OnDisable() => Stop(_play);

    private IEnumerator PlayOn(float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        while (true)
        {
            var clip = _clips.RandomElement();
            _animator!.CrossFade(clip.Name, BlendDuration);
            yield return Wait.Seconds((float)clip.Length / SpeedMult);
        }
    }
}
