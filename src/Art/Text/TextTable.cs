using Velmora.Engine;

namespace Velmora.Art;

/// <summary>All text styles of the interface: outlined ones stand on colours and pictures, plain ones on cards.</summary>
internal static class TextTable
{
    private static readonly Colour White = Colour.White, Plum = "5B2A52", Good = "2F8A1B";

    public static void Register()
    {
        foreach (var (theme, dress) in Dress.ByTheme) AddWindowTexts(theme, dress);
        foreach (var (name, tint) in Tint.ByName) AddTintedTexts(name, tint);
        foreach (var (name, rarity) in Rarity.ByName)
        {
            Add(new TextStyle($"rarity/{name}", 34, FontWeight.Black, rarity.Name));
            AddOutlined($"rarity/{name}.amount", 40, Medium, rarity.Frame.Lip);
        }
        foreach (var (name, backdrop) in Backdrop.ByName)
        {
            AddOutlined($"stage/{name}", 60, Large, backdrop.Outline);
            AddOutlined($"stage/{name}.small", 38, Small, backdrop.Outline);
        }
        AddCardTexts();
        AddOutlined("label", 32, Small, Plum);
        AddOutlined("dock", 31, Medium, Plum);
        AddOutlined("label/large", 50, Large, Plum);
        AddOutlined("unknown", 70, Medium, "5F3F86");
        AddOutlined("bar", 30, Small, "4A2145");
        Add(Outlined("gain", 38, Small, "17602F") with { Colour = "6BFF8C" });
        AddOutlined("loading/title", 176, (15, 0), "B52F5C");
        Add(Outlined("loading/title.drop", 176, (15, 0), "8E1F48") with { Colour = "8E1F48" });
        AddOutlined("loading/hint", 36, Small, "7E1B43");
        Add(new TextStyle("link", 38, FontWeight.Black, "176DB8"));
        Add(new TextStyle("good", 30, FontWeight.Black, Good));
        Add(new TextStyle("bad", 30, FontWeight.Black, "D8332E"));
        Add(new TextStyle("top", 38, FontWeight.Black, "C25A08"));
        Add(new TextStyle("amount", 46, FontWeight.Black, White));
        Add(new TextStyle("badge", 32, FontWeight.Black, White));
        Add(new TextStyle("tag", 30, FontWeight.Black, White));
        Add(new TextStyle("toast", 34, FontWeight.Black, White));
        Add(new TextStyle("toast/amount", 38, FontWeight.Black, "FFE27A"));
        Add(new TextStyle("sticker", 28, FontWeight.Black, White));
    }

    private static readonly (float Outline, float Drop) Small = (3.5f, 3), Medium = (4.5f, 4), Large = (6.5f, 6);

    private static void AddWindowTexts(string theme, Dress dress)
    {
        void AddOwn(TextStyle style) => Add(style with { Name = style.Name + Palettes.SuffixOf(theme) });

        AddOwn(Outlined("title", 60, Large, dress.Ribbon.Outline));
        AddOwn(Outlined("number", 118, Large, dress.Ribbon.Outline));
        AddOwn(Outlined("framed", 34, Small, dress.Frame.Lip));
        AddOwn(new TextStyle("heading", 38, FontWeight.Black, dress.Text));
        AddOwn(new TextStyle("description", 30, FontWeight.Bold, dress.SoftText));
        AddOwn(new TextStyle("tooltip", 30, FontWeight.Bold, dress.Text));
        AddOwn(new TextStyle("tab/on", 34, FontWeight.Black, dress.Text));
        AddOwn(new TextStyle("tab/off", 34, FontWeight.Black, dress.Frame.Outline));
    }

    /// <summary>On coloured cards, where the colours of the window would look pale.</summary>
    private static void AddCardTexts()
    {
        foreach (var (tint, heading, description) in new (string, Colour, Colour)[]
                 {
                     ("yellow", Plum, "86541F"), ("green", Plum, "4E7A33"), ("violet", "5F3F86", "7C5FA3"), ("blue", "23497D", "4A7399"),
                     ("pink", "8A2C4E", "A8587A"), ("teal", "0F5566", "3F7F7C"), ("red", "7D2B20", "A1604F"), ("grey", "6E5F66", "8E7F86"),
                 })
        {
            Add(new TextStyle($"heading/{tint}", 38, FontWeight.Black, heading));
            Add(new TextStyle($"description/{tint}", 30, FontWeight.Bold, description));
        }
    }

    private static void AddTintedTexts(string name, Tint tint)
    {
        var fill = tint == Tint.Grey ? "F7F1F4" : White;
        Add(Outlined($"button/{name}", 40, Medium, tint.Outline) with { Colour = fill });
        Add(Outlined($"button/{name}.small", 34, (4, 3.5f), tint.Outline) with { Colour = fill });
        Add(Outlined($"button/{name}.large", 52, Large, tint.Outline) with { Colour = fill });
    }

    private static void AddOutlined(string name, float size, (float, float) edge, Colour outline) => Add(Outlined(name, size, edge, outline));

    private static TextStyle Outlined(string name, float size, (float Outline, float Drop) edge, Colour colour) =>
        new(name, size, FontWeight.Black, White) { Outline = edge.Outline, Drop = edge.Drop, OutlineColour = colour };

    private static void Add(TextStyle style) => TextStyles.Add(style);
}
