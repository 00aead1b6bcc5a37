using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Calls for attention from the upper right corner of any part.</summary>
public static class Badges
{
    internal const float Tilt = 5;
    internal const int Height = 52;

    /// <summary>Hops every few seconds.</summary>
    private static readonly AnimatorPlan Hop = new AnimatorPlan()
        .State("hop", new Clip("hop", 3).With(Ease.InOut).Y((0, 0), (2.6, 0), (2.8, 12), (3, 0)), loops: true);

    /// <summary>A number of things to do, or "!"; an empty text hides it.</summary>
    public static Sign Badge(this Component part, string text = "!")
    {
        var badge = part.AsArea().Sign("badge", "badge", Phrase.Plain(text), 0, new Padding(15, 15, 0, 2))
            .At(-10, -14, height: Height, from: Corner.TopRight);
        badge.Object.Add(new Animator { Plan = Hop });
        return badge;
    }

    /// <summary>A tilted sticker, such as "Best" or "−50%"; without a text it is hidden.</summary>
    public static Sign Deal(this Component part, Phrase text = default, Tint tint = Tint.Red) =>
        part.AsArea().Sticker(text, tint, TextSize.Large).At(-10, -30, from: Corner.TopRight).Turned(Tilt);

    /// <summary>A blue dot that explains the part in a bubble.</summary>
    public static TooltipButton InfoDot(this Component part, Phrase text = default) => part.AsArea().Info(text).At(-14, -14, from: Corner.TopRight);

    /// <summary>Tells a mouse that rests on the part what it is for.</summary>
    /// <param name="name">Stands above the text; left out where the part shows it.</param>
    public static T Hint<T>(this T part, Phrase text, Phrase name = default) where T : Component
    {
        part.Object.Add(new PartHint { Text = text, Name = name });
        return part;
    }

    /// <summary>Tells a mouse that rests on an icon of money, or on a text with some, what it is for.</summary>
    /// <param name="on">What the mouse meets; the icon or the text itself when it is left out.</param>
    public static T ExplainMoney<T>(this T money, Graphic? on = null, bool below = false) where T : Graphic
    {
        on ??= money;
        on.TakesHits = true;
        on.Object.Add(new MoneyHint { Money = money, IsBelow = below });
        return money;
    }

    /// <summary>A lock: the part cannot be used yet.</summary>
    public static Image Padlock(this Component part) => part.AsArea().RaisedIcon("sign/lock", 78).At(-18, -34, from: Corner.TopRight);

    internal static Area AsArea(this Component part) =>
        part.Get<Area>() ?? Area.On(part.Object, part.Object.GetAbove<Area>()?.Theme ?? Theme.Factory);

    /// <summary>Lets any part, such as a card, be clicked.</summary>
    public static Button AsButton(this Component part)
    {
        (part.Get<Image>() ?? part.Object.Add<Image>()).TakesHits = true;
        var button = part.Object.Add<Button>();
        part.Object.Add<ClickSound>();
        return button;
    }
}
