using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Calls for attention from the upper right corner of any part.</summary>
public static class Badges
{
    private const int Height = 52;

    /// <summary>Hops every few seconds.</summary>
    private static readonly AnimatorPlan Hop = new AnimatorPlan().State("hop", new Clip("hop", 3).With(Ease.InOut).Y((0, 0), (2.6, 0), (2.8, 12), (3, 0)), loops: true);

    /// <summary>A number of things to do, or "!"; an empty text hides it.</summary>
    public static Sign Badge(this Component part, string text = "!")
    {
        var area = part.Get<Area>() ?? Area.On(part.Object, part.Object.GetAbove<Area>()?.Theme ?? Theme.Factory);
        var badge = area.Sign("badge", "badge", text, 0, new Padding(15, 15, 0, 2)).At(-10, -14, height: Height, from: Corner.TopRight);
        badge.Object.Add(new Animator { Plan = Hop });
        return badge;
    }
}
