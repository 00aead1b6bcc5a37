using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class Area
{
    /// <summary>A few words that stick on a card or an icon: green NEW, blue +1, red discounts.</summary>
    public Sign Sticker(string text, Tint tint = Tint.Red, float textSize = 0)
    {
        const float Large = 36;
        var sticker = Sign($"sticker/{tint.Name()}{(textSize < Large ? "" : ".large")}", "sticker", text, textSize, textSize < Large ? new Padding(20, 20, 4, 6) : new Padding(27, 27, 8, 12));
        return textSize > 0 ? sticker.Sized(height: textSize * (textSize < Large ? 1.65f : 1.77f)) : sticker;
    }

    /// <summary>A short fact on a dark ground.</summary>
    public Sign Tag(string text, Tint tint = Tint.White, float textSize = 0) => Sign($"tag/{tint.Name()}", "tag", text, textSize, new Padding(18, 18, 0, 2));

    /// <summary>A time as texts write it, such as "&lt;sprite=0&gt; 2h 14m".</summary>
    public Sign Timer(string text, Tint tint = Tint.White, float textSize = 0)
    {
        var timer = Tag(text, tint, textSize);
        (timer.Label.Sheet, timer.Label.PictureSize) = ("timer", 1);
        return timer;
    }

    internal Sign Sign(string plate, string style, string text, float textSize, Padding padding)
    {
        var sign = Plate(plate).AsRow(0, padding, TextAlign.Middle);
        sign.Object.Add(new SizeFitter { Width = true, LeastWidth = sign.Rect.Size.Y });
        sign.Object.SetActive(text.Length > 0);
        return sign.Object.Add(new Sign { Label = sign.Text(style, text, textSize) });
    }
}
