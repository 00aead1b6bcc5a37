using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Shows over a manager in the world that there is something to fetch, and how much it was.</summary>
public sealed class ManagerModelEffect : Component
{
    private const float Scale = .085f;

    private static readonly int Active = Animator.Id("Active"), End = Animator.Id("End");

    private static readonly AnimatorPlan Motion = new AnimatorPlan()
        .State("idle", new Clip("idle", 1).On("row").Alpha(0)).To("wait", "Active")
        .State("wait", new Clip("wait", 1.2).On("row").With(Ease.InOut).Y(0, 14, 0), loops: true).To("idle", "!Active")
        .State("end", new Clip("end", .8).On("row").Y(0, 110).Alpha((0, 1), (.5, 1), (.8, 0))).FromAny("End").To("idle");

    [SceneData] private TextLabel _amountText = null!;

    public static ManagerModelEffect Build(SceneObject at, string icon)
    {
        var canvas = Canvas.InWorld("reward", at, Scale);
        canvas.Pose.Angles = MainCameraView.Angles;
        var row = Area.On(canvas, Theme.Factory).Gain(icon, "").At(0, 0, from: Corner.Middle);
        row.Object.Add<CanvasGroup>();
        canvas.Add(new Animator { Plan = Motion });
        return canvas.Add(new ManagerModelEffect { _amountText = row.Object.GetBelow<TextLabel>()! });
    }

    public void SetActive(bool value) => Get<Animator>()!.Set(Active, value);

    public void OnClaim(int amount)
    {
        _amountText.Text = $"+{amount}";
        Get<Animator>()!.SetTrigger(End);
    }
}
