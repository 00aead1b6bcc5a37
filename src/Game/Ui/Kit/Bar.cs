using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Shows how far something has come; its fill glides to a new share, and goes on to a newer one that comes meanwhile.</summary>
public sealed class Bar : Component
{
    private const double GlideTime = .3;

    /// <summary>Smaller steps, such as those of a running timer, need no gliding.</summary>
    private const float SmallStep = .02f;

    private Tween? _gliding;
    private float _goal;

    [field: SceneData] public TextLabel Label { get; internal init; } = null!;
    [field: SceneData] internal Image Fill { get; init; } = null!;

    /// <summary>Off for a bar whose text must always say what the fill shows.</summary>
    [field: SceneData] public bool Glides { get; set; } = true;

    public Tint Tint { set => Fill.Sprite = Sprites.Get($"bar/{value.Name()}"); }

    public void Show(float share, string? text = null)
    {
        if (text is not null) Label.Text = text;
        _goal = share;
        if (_gliding is { IsDone: false }) return;
        float from = Fill.Fill;
        if (Glides && Running && MathF.Abs(share - from) > SmallStep)
            _gliding = this.Over(GlideTime, way => Fill.Fill = float.Lerp(from, _goal, way)).With(Ease.OutCubic);
        else Fill.Fill = share;
    }
}
