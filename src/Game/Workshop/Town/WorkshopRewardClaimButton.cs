/*
 * Builds a pulsing sign with a button and a bubble above the blueprint's place, and shows in the
 * bubble the picture of the blueprint whose reward waits. Show both switches the sign on or off
 * and picks the picture.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Hovers over a finished blueprint until its reward is taken.</summary>
public sealed class WorkshopRewardClaimButton : Component
{
    private static readonly AnimatorPlan Hovering = new AnimatorPlan()
        .State("hover", new Clip("hover", 1.4).With(Ease.InOut).Scale(1, 1.07, 1), loops: true);

    [SceneData] private Image _image = null!;

    public static WorkshopRewardClaimButton Build(SceneObject place) => TownSign.Build(place, height: 20, new(320, 220), static area =>
    {
        // Only the look of a button: TownSign turns off hits on its graphics and puts a collider
        // around the sign instead.
        area.Button("collect.rewards.workshop", Tint.Yellow).Across(0, 0, 0, from: Corner.Bottom);
        area.Object.Add(new Animator { Plan = Hovering });
        var bubble = area.Plate("hud/bubble").At(0, 0, from: Corner.Top);
        return new WorkshopRewardClaimButton { _image = bubble.Icon("reward/blueprint", 96).At(0, 6, from: Corner.Top) };
    });

    /// <summary>Null hides it.</summary>
    public void Show(string? blueprintID)
    {
        this.SetActiveOptimize(blueprintID is not null);
        // The picture is left as it was when the sign is hidden, since there is no ID to look up.
        if (blueprintID is not null) _image.Sprite = Sprites.Get(BlueprintLooks.Of(blueprintID).Model);
    }
}
