using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Tells what has just happened, and goes by itself.</summary>
public sealed class Toast : Component
{
    /// <summary>Seconds.</summary>
    public const double Length = 2.24;

    /// <summary>It may lie over other words, which would show through while it faded.</summary>
    private static readonly AnimatorPlan Motion = new AnimatorPlan()
        .State("say", new Clip("say", Length)
            .Scale((0, .6), (.24, 1), (2.04, 1), (Length, .4)).Alpha((0, 0), (.06, 1), (Length - .06, 1), (Length, 0)).Call(nameof(Hide)));

    [field: SceneData] internal Image Icon { get; init; } = null!;
    [field: SceneData] internal TextLabel Text { get; init; } = null!;
    [field: SceneData] internal TextLabel Amount { get; init; } = null!;

    /// <param name="amount">As texts write money.</param>
    /// <param name="seconds">How long it is seen.</param>
    public void Say(Phrase text, string amount = "", string icon = "sign/tick", double seconds = Length)
    {
        Text.Say(text);
        Amount.Text = amount;
        Icon.Sprite = Sprites.Get(icon);
        Hide();
        var motion = Get<Animator>() ?? Object.Add(new Animator { Plan = Motion });
        motion.Speed = Length / seconds;
        Object.SetActive(true);
    }

    /// <summary>It is gone when the player comes back to its window later.</summary>
    protected override void OnDisable() => Hide();

    private void Hide() => Object.SetActive(false);
}
