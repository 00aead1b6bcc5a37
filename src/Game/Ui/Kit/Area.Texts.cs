using Velmora.Engine;

namespace Velmora.Game;

// Texts are as large as they need to be until they are given a size; then they shrink to fit into it.
public sealed partial class Area
{
    /// <summary>How far a text may shrink before it reaches out of its box.</summary>
    private const float SmallestShare = .6f;

    /// <summary>A name or a number on a card of a tint.</summary>
    public TextLabel Heading(Phrase text = default, float size = 0, TextAlign align = TextAlign.Left, Tint on = Tint.White) =>
        Text(StyleOn("heading", on), text, size, align);

    /// <summary>A sentence below a heading; it breaks into lines.</summary>
    public TextLabel Description(Phrase text = default, float size = 0, TextAlign align = TextAlign.Left, Tint on = Tint.White)
    {
        var label = Text(StyleOn("description", on), text, size, align);
        label.Wrap = true;
        return label;
    }

    /// <summary>White with an outline, for pictures, the location and everything coloured.</summary>
    public TextLabel Label(Phrase text = default, float size = 0, TextAlign align = TextAlign.Middle) =>
        Text(size < 48 ? "label" : "label/large", text, size, align);

    /// <summary>The one large number of a window.</summary>
    public TextLabel Number(Phrase text = default, float size = 0) => Text("number", text, size, TextAlign.Middle);

    /// <summary>A text in a style of the art by name.</summary>
    public TextLabel Text(string style, Phrase text, float size = 0, TextAlign align = TextAlign.Middle)
    {
        var shown = Make("text");
        var label = shown.Add(new TextLabel { Style = Theme.Text(style), Size = size, Align = align });
        label.SmallestSize = (size > 0 ? size : label.Style.Size) * SmallestShare;
        shown.Add(new SizeFitter { Width = true, Height = true });
        return text.IsEmpty ? label : label.Say(text);
    }

    /// <summary>One or two lines in the middle of a dialog that say what it is about.</summary>
    public TextLabel Message(Phrase text = default, float size = TextSize.Heading)
    {
        var label = Text("tooltip", text, size);
        label.Wrap = true;
        return label;
    }

    /// <summary>Green: something is better, ready or done.</summary>
    public TextLabel Good(Phrase text = default, float size = 0, TextAlign align = TextAlign.Left) => Text("good", text, size, align);

    /// <summary>Red: something is missing or switched off.</summary>
    public TextLabel Bad(Phrase text = default, float size = 0, TextAlign align = TextAlign.Left) => Text("bad", text, size, align);

    /// <summary>A value, an arrow and the value after an upgrade.</summary>
    public NextValue NextValue(float size = TextSize.Large)
    {
        var row = Row(size * .26f, align: TextAlign.Right);
        return row.Object
            .Add(new NextValue { Now = row.Heading(size: size), Arrow = row.Icon("sign/next", size * .76f), Next = row.Good(size: size) });
    }

    private static string StyleOn(string style, Tint card) => card == Tint.White ? style : $"{style}/{card.Name()}";
}
