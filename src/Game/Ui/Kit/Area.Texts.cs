using Velmora.Engine;

namespace Velmora.Game;

// Texts are as large as they need to be until they are given a size; then they shrink to fit into it.
public sealed partial class Area
{
    /// <summary>How far a text may shrink before it reaches out of its box.</summary>
    private const float SmallestShare = .6f;

    /// <summary>A name or a number on a card of a tint.</summary>
    public TextLabel Heading(string text = "", float size = 0, TextAlign align = TextAlign.Left, Tint on = Tint.White) => Text(StyleOn("heading", on), text, size, align);

    /// <summary>A sentence below a heading; it breaks into lines.</summary>
    public TextLabel Description(string text = "", float size = 0, TextAlign align = TextAlign.Left, Tint on = Tint.White)
    {
        var label = Text(StyleOn("description", on), text, size, align);
        label.Wrap = true;
        return label;
    }

    /// <summary>White with an outline, for pictures, the location and everything coloured.</summary>
    public TextLabel Label(string text = "", float size = 0, TextAlign align = TextAlign.Middle) => Text(size < 48 ? "label" : "label/large", text, size, align);

    /// <summary>The one large number of a window.</summary>
    public TextLabel Number(string text = "", float size = 0) => Text("number", text, size, TextAlign.Middle);

    /// <summary>A text in a style of the art by name; a key of the game's texts shows in the player's language.</summary>
    public TextLabel Text(string style, string text, float size = 0, TextAlign align = TextAlign.Middle)
    {
        var shown = Make("text");
        var label = shown.Add(new TextLabel { Style = Theme.Text(style), Text = text, Size = size, Align = align });
        label.SmallestSize = (size > 0 ? size : label.Style.Size) * SmallestShare;
        shown.Add(new SizeFitter { Width = true, Height = true });
        if (LocalizationController.Knows(text)) shown.Add(new TextLocalizationComponent { LocalizationKey = text });
        return label;
    }

    private static string StyleOn(string style, Tint card) => card == Tint.White ? style : $"{style}/{card.Name()}";
}
