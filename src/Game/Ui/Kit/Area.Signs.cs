using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class Area
{
    /// <summary>A few words that stick on a card or an icon: green NEW, blue +1, red discounts.</summary>
    public Sign Sticker(Phrase text, Tint tint = Tint.Red, float textSize = 0)
    {
        const float Large = 36;
        var (suffix, padding, height) = textSize < Large ? ("", new Padding(20, 20, 4, 6), 1.65f) : (".large", new Padding(27, 27, 8, 12), 1.77f);
        var sticker = Sign($"sticker/{tint.Name()}{suffix}", "sticker", text, textSize, padding);
        return textSize > 0 ? sticker.Sized(height: textSize * height) : sticker;
    }

    /// <summary>A short fact on a dark ground.</summary>
    public Sign Tag(Phrase text, Tint tint = Tint.White, float textSize = 0) =>
        Sign($"tag/{tint.Name()}", "tag", text, textSize, new Padding(18, 18, 0, 2));

    /// <summary>A time as texts write it, such as "&lt;sprite=0&gt; 2h 14m".</summary>
    public Sign Timer(Phrase text, Tint tint = Tint.White, float textSize = 0)
    {
        var timer = Tag(text, tint, textSize);
        timer.Label.Sheet = "timer";
        timer.Label.PictureSize = 1;
        return timer;
    }

    /// <summary>A short fact in a white rim that lies on the edge of a picture, such as its level.</summary>
    public Sign Plaque(Phrase text = default, Tint tint = Tint.White, float textSize = TextSize.Body)
    {
        int edge = (int)(textSize * .7f);
        return Sign($"plaque/{tint.Name()}", "tag", text, textSize, new Padding(edge, edge, 0, 2)).Sized(height: textSize * 1.7f);
    }

    /// <summary>A clock and the time that is left, in a white rim.</summary>
    /// <param name="key">A text with a place for the time, such as "Ends in {0}".</param>
    public TimerTag TimerTag(string? key = null, Tint tint = Tint.White, float textSize = TextSize.Medium)
    {
        int edge = (int)(textSize * .8f);
        var tag = Plate($"plaque/{tint.Name()}")
            .AsRow(textSize * .3f, new Padding(edge, edge, 0, 2), TextAlign.Middle).Sized(height: textSize * 1.9f);
        tag.Object.Add(new SizeFitter { Width = true });
        tag.Icon("line/clock", textSize).Colour = Colour.White;
        return tag.Object.Add(new TimerTag { Key = key, Label = tag.Text("tag", default, textSize) });
    }

    /// <summary>The usual price during a sale, struck out on red.</summary>
    public Sign OldPrice()
    {
        var price = Sign("tag/red", "tag", default, TextSize.Heading, new Padding(Gap.Large, Gap.Large, 0, 2)).Sized(height: 62);
        price.Get<Area>()!.Plate("strike").Across(Gap.Small, 0, Gap.Small, from: Corner.Middle).Turned(-10);
        return price;
    }

    internal Sign Sign(string plate, string style, Phrase text, float textSize, Padding padding)
    {
        var sign = Plate(plate).AsRow(0, padding, TextAlign.Middle);
        sign.Object.Add(new SizeFitter { Width = true, LeastWidth = sign.Rect.Size.Y });
        sign.Object.SetActive(!text.IsEmpty);
        return sign.Object.Add(new Sign { Label = sign.Text(style, text, textSize) });
    }
}
