using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Spreads where a click finds nothing that would answer it: the player sees that the game has noticed.</summary>
public sealed class TapRing : Component, ILayout
{
    private const float Size = 110;

    private static readonly AnimatorPlan Motion = new AnimatorPlan()
        .State("spread", new Clip("spread", .5).With(Ease.OutQuad).Scale(.25, 1).Alpha(1, .9, 0));

    private Image _ring = null!;

    public void Build(Area area)
    {
        _ring = area.Icon("hud/tap", Size).At(0, 0, from: Corner.Middle).Hidden();
        _ring.Object.Add(new Animator { Plan = Motion });
    }

    /// <param name="at">On the screen.</param>
    public void Spread(Vector2 at)
    {
        _ring.Rect.AnchoredPosition = Rect.FromScreen(at);
        _ring.Object.SetActive(false); // it begins anew
        _ring.Object.SetActive(true);
    }
}
