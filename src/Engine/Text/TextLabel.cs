namespace Velmora.Engine;

public enum TextAlign
{
    Left,
    Middle,
    Right,
}

public enum TextHeight
{
    Top,
    Middle,
    Bottom,
}

/// <summary>Shows a text with tags for colour, size and small pictures.</summary>
public sealed class TextLabel : Graphic
{
    [field: SceneData] public string Text { get; set; } = "";
    [field: SceneData] public TextStyle Style { get; set; } = TextStyles.Plain;

    /// <summary>Replaces the style's size; 0 keeps it.</summary>
    [field: SceneData] public float Size { get; set; }

    /// <summary>Replaces the style's outline colour.</summary>
    [field: SceneData] public Colour? OutlineColour { get; set; }

    [field: SceneData] public TextAlign Align { get; set; } = TextAlign.Middle;
    [field: SceneData] public TextHeight Height { get; set; } = TextHeight.Middle;
    [field: SceneData] public bool Wrap { get; set; }

    /// <summary>Shows the text as it is, tags included.</summary>
    [field: SceneData] public bool Raw { get; set; }

    /// <summary>The sheet that sprite tags without a name count in.</summary>
    [field: SceneData] public string Sheet { get; set; } = "";

    internal override void Paint(IPainter painter, in UiSpot spot) { }
}
