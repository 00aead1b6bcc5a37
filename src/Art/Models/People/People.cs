/*
 * Registers the workers, managers, visitors and special characters, and gives many of them to
 * CityFolk as well, under the same key and with a number. Register is the way in; Worker, Visitor,
 * Manager and Suit make the figures. The hat, tie and goggle helpers take a body, add to it and
 * return it, so they can be nested, as in TopHat(Tie(body, colour)). The number given to a figure
 * picks its colours and features by index or remainder, so the same number gives the same person.
 */
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>Everybody who works at the factory or comes to see it.</summary>
internal static class People
{
    /// <summary>
    /// Shirts and Names are read with the same index and must stay equally long. That index also
    /// numbers the managers, so a fifth entry here needs a fifth suit, tie and hair colour in
    /// Manager, or the lookup runs out of range.
    /// </summary>
    private static readonly Colour[] Shirts = ["2E9BF0", "FF7A2B", "1FBFB3", "A478F0"];
    private static readonly string[] Names = ["", ".orange", ".teal", ".violet"];

    public static void Register()
    {
        // Each turn of a foreach has its own i, so the functions stored here keep the right
        // number. Index 1 gives people/worker.orange and people/manager.1; the empty first name
        // gives plain people/worker.
        foreach (var (i, name) in Names.Index())
        {
            Figure.Add("people/worker" + name, p => Worker(p, Shirts[i]));
            CityFolk.Replace("people/worker" + name, i);
            Figure.Add($"people/manager.{i}", _ => Manager(i));
            CityFolk.ReplaceManager($"people/manager.{i}", i, _ => Manager(i));
        }
        for (int i = 0; i < 10; i++)
        {
            // A for loop shares one i between all its turns, so a stored function that ran after
            // the loop would see 10. The copy keeps each visitor's own number.
            int number = i;
            Figure.Add($"people/visitor.{i}", _ => Visitor(number));
            CityFolk.Replace($"people/visitor.{i}", i);
        }
        Figure.Add("people/builder", p => new Figure("FF8A2B") { Dress = (body, _) => Helmet(body, p.RoofC)
            .Box(.08, .44, .3, "FFE36B", (.27, .5, 0), .03) });
        CityFolk.Replace("people/builder", 1);
        Figure.Add("people/pilot", _ => new Figure("38C7B8")
        {
            Sleeves = "38C7B8", Dress = (body, _) => Goggles(body.Dome(.35, "45A8F2", (-.03, 1.26, 0), sides: 12), "FFC03A"),
        });
        Figure.Add("people/pilot.woman", _ => new Figure("F4577F")
        {
            Sleeves = "F4577F", Hair = "C9573B", Bun = true,
            Dress = (body, _) => Goggles(body.Dome(.35, "FFB629", (-.03, 1.26, 0), sides: 12), "FFFFFF"),
        });
        Figure.Add("people/astronaut", _ => CityFolk.Astronaut("45A8F2"));
        Figure.Add("people/astronaut.orange", _ => CityFolk.Astronaut("FF8A4C"));
        // Setting Dress in the "with" replaces the Dress that Suit made, tie included. Tie is
        // therefore called again inside TopHat; without it the figure would have a hat and no tie.
        Figure.Add("people/banker",
            _ => Suit("2F7F78", "FFC03A") with { Skin = "C98A5C", Hair = "3B2A3F", Dress = (body, _) => TopHat(Tie(body, "FFC03A")) });
        Figure.Add("people/investor", _ => Suit("3B4A7A", "FFC03A") with { Hair = "6A4030", Dress = (body, _) => TopHat(Tie(body, "FFC03A")) });
    }

    public static Figure Worker(Palette p, Paint shirt) => new(shirt) { Sleeves = "FFC79A", Dress = (body, _) => StrawHat(body, p.RoofC) };

    /// <summary>Someone of the crowd; numbers far apart look different in everything.</summary>
    public static Figure Visitor(int number)
    {
        Paint[] shirts = ["F4577F", "A478F0", "38C7B8", "45A8F2", "FFB629", "FF8A4C"], skins = ["FFCFA3", "F0B183", "C98A5C", "8A5A3C"];
        Paint[] hair = ["6A4030", "3B2A3F", "E8A24A", "C9573B", "F2D27A"];
        // Remainders of different sizes mix the features, and the whole combination repeats after
        // 420 numbers. Number 3 gets shirt 3, skin 3 and hair 3, has bun and skirt, and cheers;
        // number 9 has shirt 3 again but skin 1 and hair 4, and does not cheer. A negative number
        // would give a negative index and throw.
        return new Figure(shirts[number % 6])
        {
            Skin = skins[number % 4], Hair = hair[number % 5], Bun = number % 3 == 0, Skirt = number % 3 == 0, Cheers = number % 7 == 3,
        };
    }

    private static Clay StrawHat(Clay body, Paint colour) => body.Cylinder(.26, .34, .2, colour, (0, 1.32, 0), 14)
        .Cylinder(.5, .5, .06, colour, (0, 1.3, 0), 14);

    /// <summary>
    /// The brim is centred .05 further forward than the dome and is .05 wider. At the back both end
    /// at x -.37, while in front the brim reaches .43 and the dome .33, which makes a peak.
    /// </summary>
    private static Clay Helmet(Clay body, Paint colour) => body.Dome(.35, colour, (-.02, 1.26, 0), sides: 12)
        .Cylinder(.4, .4, .05, colour, (.03, 1.25, 0), 12);

    private static Clay TopHat(Clay body) => body.Cylinder(.25, .23, .34, "3B2A4F", (-.03, 1.44, 0), 12)
        .Cylinder(.4, .4, .05, "3B2A4F", (-.03, 1.43, 0), 12);

    private static Clay Tie(Clay body, Paint colour) => body.Box(.06, .4, .14, colour, (.29, .56, 0), .02)
        .Box(.08, .1, .26, "FFFFFF", (.24, .9, 0), .03);

    private static Figure Suit(Paint suit, Paint tie) => new(suit) { Sleeves = suit, Legs = suit, Dress = (body, _) => Tie(body, tie) };

    /// <summary>
    /// Takes 0 to 3, the length of the three lists. Number 1 gets the second suit, tie and hair
    /// colour, and a bun because it is odd.
    /// </summary>
    private static Figure Manager(int number)
    {
        Paint[] suits = ["4A5AA8", "8A3F6B", "2F7F78", "5B3A66"], ties = ["F0507F", "FFC03A", "FF8A4C", "45A8F2"],
            hair = ["6A4030", "E8A24A", "3B2A3F", "C9573B"];
        return Suit(suits[number], ties[number]) with { Skin = number == 2 ? "8A5A3C" : "FFCFA3", Hair = hair[number], Bun = number % 2 == 1 };
    }

    /// <summary>With the scarf of all who fly.</summary>
    public static Clay Goggles(Clay body, Paint scarf)
    {
        // The result of Ring is dropped here, so the loop relies on Ring changing the body itself.
        // Multiplying z by side puts one ring before each eye.
        foreach (int side in CityKit.Sides) body.Ring(.12, .045, "FFD95E", (.27, 1.34, side * .12), (0, 0, 65), 10);
        return body.Ring(.24, .09, scarf, (.02, .98, 0), steps: 12);
    }
}
