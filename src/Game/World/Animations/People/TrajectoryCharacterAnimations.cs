using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// People on their way through the town. The first child knows the way, as the clips "normal" and "invert", and carries all who
/// take it: one after another, each in either direction.
/// </summary>
public sealed class TrajectoryCharacterAnimations : Component
{
    public const string Normal = "normal", Invert = "invert";

    private List<SceneObject> _characters = [];
    private ClipPlayer _anim_trajectory = null!;
    private int _current_char;

    /// <summary>1 is the speed of the clips.</summary>
    [field: SceneData] public float MoveSpeed { get; set; } = 1;

    protected override void OnCreate()
    {
        var trajectory = Object.Children[0];
        _anim_trajectory = trajectory.Get<ClipPlayer>()!;
        _characters = [.. trajectory.Children.Shuffle()];
        foreach (var character in _characters) character.SetActive(false);
    }

    protected override void OnFrame()
    {
        if (_anim_trajectory.IsPlaying) return;
        var last = _characters[_current_char];
        if (++_current_char >= _characters.Count)
        {
            _current_char = 0;
            _characters.Shuffle();
        }
        if (last != _characters[_current_char]) last.SetActive(false);
        _characters[_current_char].SetActive(true);
        string way = Chance.Shared.Value < .5f ? Normal : Invert;
        _anim_trajectory[way]!.Speed = MoveSpeed;
        _anim_trajectory.Play(way);
    }
}
