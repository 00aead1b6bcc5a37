using Velmora.Engine;

namespace Velmora.Art;

/// <summary>Signs drawn by hand. Those made of lines are white and take the colour of the texts around them.</summary>
internal static class Signs
{
    public static void Register()
    {
        IconTable.Add("sign/tick", new Drawing(
            new(DrawnShape.Circle(50, 54, 45), "2F8A1B"), new(DrawnShape.Circle(50, 48, 45), "6BD138"),
            Line("M16 36a38 38 0 0 1 30-24", "D4F8A8", 6), Line("M28 50l16 16 29-31", "FFFFFF", 13)));
        IconTable.Add("sign/advert", new Drawing(
            new("M14 2h32a12 12 0 0 1 12 12v20a12 12 0 0 1-12 12h-32a12 12 0 0 1-12-12v-20a12 12 0 0 1 12-12z", "FFFFFF"),
            new("M23 13.500v21a3 3 0 0 0 4.600 2.500l16-10.500a3 3 0 0 0 0-5L27.600 11A3 3 0 0 0 23 13.500z", "7C46E0")) { Size = new(60, 48) });
        IconTable.Add("sign/noadverts", new Drawing(
            new(DrawnShape.Circle(50, 50, 50), "FFFFFF"), new(DrawnShape.Circle(50, 50, 46), "F5503F"), new(DrawnShape.Circle(50, 50, 37), "8F5CF2"),
            new("M35 30h30a10 10 0 0 1 10 10v20a10 10 0 0 1-10 10h-30a10 10 0 0 1-10-10v-20a10 10 0 0 1 10-10z", "FFFFFF"),
            new("M42 39v22l19-11z", "7C46E0"), new("M75 19l6 6-56 56-6-6z", "F5503F")));
        IconTable.Add("adverts/mark", new Drawing(new(DrawnShape.Circle(50, 50, 45), "FFFFFF"), new(DrawnShape.Circle(50, 50, 35), "B9A2CC")));
        IconTable.Add("sign/loading", new Drawing(Line("M30 7a23 23 0 1 1-23 23", "7C46E0", 10)) { Size = new(60, 60) });
        AddLine("line/close", "M13 11l30 30M43 11L13 41", 12, 56, 52);
        AddLine("line/plus", "M25 8v34M8 25h34", 11, 50, 50);
        AddLine("line/clock", "M3 15a12 12 0 1 0 24 0a12 12 0 1 0-24 0zM15 8.500V15l4.500 3", 4.2f, 30, 30);
        AddLine("line/down", "M7 7l16 16L39 7", 10, 46, 30);
        AddLine("line/next", "M8 8l18 17L8 42", 11, 34, 50);
        IconTable.Add("sign/arrow", new Drawing(Line("M10 32h82M66 10l30 22-30 22", "E3B277", 15)) { Size = new(120, 64) });
        IconTable.Add("sign/experience", new Drawing(
            new("M50 5 90 28v46L50 97 10 74V28z", "12877D"), new("M50 3 90 26v44L50 91 10 70V26z", "3BCDBC"),
            new("M50 12 82 30v36L50 82 18 66V30z", "27BFAE"),
            Line("M30 36l16 24M46 36L30 60M56 61V36h8a7.500 7.500 0 0 1 0 15h-8", "FFFFFF", 7)));
        IconTable.Add("sign/wifi", new Drawing(
            Line("M12 42a54 54 0 0 1 76 0M27 58a33 33 0 0 1 46 0", "2FA2F3", 12), new(DrawnShape.Circle(50, 78, 10), "2FA2F3")));
        IconTable.Add("sign/spark", new Drawing(new DrawnShape("M50 0Q57 43 100 50 57 57 50 100 43 57 0 50 43 43 50 0z", "FFFFFF")));
        IconTable.Add("sign/info", new Drawing(new(DrawnShape.Circle(50, 31, 7), "FFFFFF"), Line("M50 48v22", "FFFFFF", 12)));
        AddArrows();
        foreach (var (name, rarity) in Rarity.ByName) AddCard($"rarity/{name}.card", rarity.Frame.Bottom);
        AddSlab("product/panel", "FFC48A", "FF9A45", "C9661A");
        AddSlab("product/slice", "8CEBDD", "38C7B8", "1B8C80");
        AddSlab("product/tempered", "CFB0FF", "A478F0", "6C40BF");
        AddSlab("product/any", "CFB0FF", "38C7B8", "FF9A45");
    }

    /// <summary>The green one leads to a better value, the golden one points down at a building or at the next step.</summary>
    private static void AddArrows()
    {
        const string Right = "M12 38h35V18l41 32-41 32V62H12z", Down = "M38 14v33H20l30 39 30-39H62V14z";
        IconTable.Add("sign/next", new Drawing(new(Right, "55C42B"), Line(Right, "55C42B", 15)));
        IconTable.Add("dice/forward", new Drawing(Line(Right, "FFFFFF", 22), new(Right, "55C42B"), Line(Right, "55C42B", 8)));
        IconTable.Add("dice/back", new Drawing(Line(Right, "FFFFFF", 22), new(Right, "F4523E"), Line(Right, "F4523E", 8)));
        foreach (var (name, sign) in new[] { ("dice/more", "M60 28v44M38 50h44"), ("dice/less", "M38 50h44") })
            IconTable.Add(name, new Drawing(Line(sign, "4A2A6C", 30), Line(sign, "FFFFFF", 14)));
        IconTable.Add("sign/pointer", new Drawing(Line(Down, "FFFFFF", 24), new(Down, "FFC02E"), Line(Down, "FFC02E", 13)));
    }

    /// <summary>The card of a manager, small enough to stand in a text.</summary>
    private static void AddCard(string name, Colour colour)
    {
        const string Card = "M27 22 65 17 73 78 35 83z";
        IconTable.Add(name, new Drawing(Line(Card, "FFFFFF", 32), new(Card, colour), Line(Card, colour, 21),
            new(DrawnShape.Circle(48, 39, 13), "FFFFFF"), new("M32 79c-2-14 6-21 19-23s23 3 25 17z", "FFFFFF")));
    }

    private static void AddLine(string name, string path, float width, float across, float down) =>
        IconTable.Add(name, new Drawing(Line(path, "FFFFFF", width)) { Size = new(across, down) });

    private static DrawnShape Line(string path, Colour colour, float width) => new(path, colour) { Stroke = width };

    /// <summary>A piece of finished work.</summary>
    private static void AddSlab(string name, Colour top, Colour left, Colour right) => IconTable.Add(name, new Drawing(
        new("M50 16 92 38v24L50 86 8 62V38z", right), new("M50 62 8 38v24l42 24z", left), new("M50 14 92 37 50 61 8 37z", top),
        Line("M29 25.500 71 49M71 25.500 29 49", left, 5), Line("M50 18 16 37", Colour.White.WithAlpha(.7f), 5)));
}
