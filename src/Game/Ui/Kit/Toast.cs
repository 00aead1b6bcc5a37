using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Tells what has just happened, and goes by itself.</summary>
public sealed class Toast : Component
{
    private static readonly AnimatorPlan Motion = new AnimatorPlan()
        .State("say", new Clip("say", 2.24).Scale((0, .8), (.24, 1), (2.24, 1)).Alpha((0, 0), (.24, 1), (2.04, 1), (2.24, 0)).Call(nameof(Hide)));

    [field: SceneData] internal Image Icon { get; init; } = null!;
    [field: SceneData] internal TextLabel Text { get; init; } = null!;
    [field: SceneData] internal TextLabel Amount { get; init; } = null!;

    /// <param name="amount">As texts write money.</param>
    public void Say(Phrase text, string amount = "", string icon = "sign/tick")
    {
        Text.Say(text);
        Amount.Text = amount;
        Icon.Sprite = Sprites.Get(icon);
        Hide();
        if (Get<Animator>() is null) Object.Add(new Animator { Plan = Motion });
        Object.SetActive(true);
    }

    /// <summary>Whoever comes back to its window later has no use for it.</summary>
    protected override void OnDisable() => Hide();

    private void Hide() => Object.SetActive(false);
}
