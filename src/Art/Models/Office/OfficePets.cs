/*
 * Builds the office animals from balls, cones and pipes. Register puts each one into the catalogue
 * under its full name, and OfficeRoom calls it and uses Names to give the same animals their
 * pictures. FourLegged and Bird make the common bodies, looking along +x, and each animal adds its
 * own marks. Twice mirrors a part across z.
 */
namespace Velmora.Art;

/// <summary>The animals that come to live in the office.</summary>
internal static class OfficePets
{
    private static readonly Paint Eye = "4A2A3C", Cream = "FFF3DC", Beak = "FF9A2E";

    /// <summary>
    /// Holds builders rather than finished models, so each call sculpts a new Clay. The names are
    /// used as they stand, and the office scene asks for "office/DogPet" by its text, so rename
    /// there too.
    /// </summary>
    private static readonly (string Name, Func<Clay> Build)[] All =
    [
        ("office/DogPet", Dog), ("office/CatPet", Cat), ("office/ParrotPet", Parrot), ("office/PenguinPet", Penguin), ("office/RaccoonPet", Raccoon),
        ("office/LionPet", Lion),
    ];

    public static IEnumerable<string> Names => All.Select(static pet => pet.Name);

    public static void Register()
    {
        foreach (var (name, build) in All) Catalogue.AddOnly("factory", name, _ => build());
    }

    /// <summary>
    /// In Twice, a place along z and a turn about x must be multiplied by side to mirror; a turn
    /// about z, like the 8 of the ears, stays the same on both sides.
    /// </summary>
    private static Clay Dog() => FourLegged("F2C184").Ring(.3, .07, "F0507F", (.4, .84, 0), (0, 0, -60), 16)
        .Ball(.3, "B5673A", (-.74, 1, 0), 2, (.32, 1, .32), smooth: true, turn: (0, 0, 38))
        .Twice((dog, side) => dog.Ball(.28, "B5673A", (.54, 1.08, side * .4), 2, (.62, 1, .36), smooth: true, turn: (side * -16, 0, 8)));

    private static Clay Cat() => FourLegged("FF9A45").Pipe((-.55, .7, 0), (-.8, 1.5, 0), .08, "FF9A45").Ball(.12, Cream, (-.8, 1.5, 0))
        .Twice((cat, side) => cat.Cone(.17, .34, "E0702E", (.6, 1.3, side * .22), 4).Pipe((.98, .96, side * .1), (1, 1, side * .5), .015, Cream));

    private static Clay Raccoon()
    {
        // The dark patches swallow nearly all of FourLegged's eyes and have their colour, so the
        // small Cream balls are set further forward to keep a glint in them.
        var raccoon = FourLegged("A3A0B8").Twice((head, side) => head.Ball(.14, Eye, (.58, 1.42, side * .26)).Ball(.15, Eye, (.85, 1.14, side * .19))
            .Ball(.05, Cream, (.98, 1.17, side * .2)));
        // The balls are about .18 apart with a radius of .2, so the tail has no gaps. Even steps
        // are dark, which makes both ends dark.
        for (int i = 0; i < 5; i++) raccoon.Ball(.2, i % 2 == 0 ? Eye : "CBC8DA", (-.65 - i * .09, .75 + i * .16, 0));
        return raccoon;
    }

    private static Clay Lion()
    {
        var lion = FourLegged("FFC24F").Pipe((-.6, .7, 0), (-1, 1.1, 0), .05, "FFC24F")
            .Ball(.14, "B5562A", (-1, 1.12, 0)).Cylinder(.2, .14, .2, "FFE27A", (.62, 1.62, 0), 6);
        // Ten steps of .63 radians come close to a full turn (6.28), so the mane closes. It
        // circles the head's height of 1.05, a little behind its middle at x = .62.
        for (int i = 0; i < 10; i++) lion.Ball(.24, "B5562A", (.52, 1.05 + Math.Sin(i * .63) * .43, Math.Cos(i * .63) * .43));
        return lion;
    }

    private static Clay Penguin() => Bird("3A3A66", "3A3A66", Cream).Ring(.32, .08, "F0507F", (0, 1.02, 0), default, 14);

    private static Clay Parrot() => Bird("F0384F", "3D8BFF", "FFD83D").Box(.9, .1, .3, "3FC25A", (-.6, .3, 0), .04, (0, 0, 25))
        .Cone(.1, .4, "FFD83D", (0, 1.55, 0), 5, (0, 0, 20));

    private static Clay FourLegged(Paint coat) => new Clay()
        .Ball(.4, coat, (0, .62, 0), 3, (1.65, 1, 1), smooth: true, turn: (0, 0, 10)).Ball(.42, coat, (.62, 1.05, 0), 3, smooth: true)
        .Ball(.2, Cream, (.92, .94, 0), 2, smooth: true).Ball(.08, Eye, (1.08, 1, 0), smooth: true)
        .Twice((animal, side) => animal.Ball(.06, Eye, (.95, 1.17, side * .16), smooth: true).Leg(coat, -.35, side).Leg(coat, .36, side));

    /// <summary>
    /// Both balls end close to y = 0: .28 - .3 * .95 and .1 - .15 * .68. That puts the animal's
    /// feet at its origin.
    /// </summary>
    private static Clay Leg(this Clay animal, Paint coat, double x, int side) => animal
        .Ball(.3, coat, (x, .28, side * .2), 1, (.46, .95, .46), smooth: true)
        .Ball(.15, coat, (x + .05, .1, side * .2), 1, (1.1, .68, .95), smooth: true);

    private static Clay Bird(Paint coat, Paint wings, Paint breast) => new Clay()
        .Ball(.46, coat, (0, .6, 0), 2, (1, 1.2, 1)).Ball(.36, breast, (.16, .56, 0), 2, (1, 1.2, 1)).Ball(.35, coat, (.04, 1.28, 0), 2)
        .Cone(.12, .3, Beak, (.46, 1.06, 0), 6, (0, 0, -100))
        .Twice((bird, side) => bird.Ball(.11, Cream, (.28, 1.35, side * .15)).Ball(.05, Eye, (.37, 1.36, side * .17))
            .Ball(.36, wings, (0, .66, side * .48), 1, (.6, 1, .25), turn: (side * -20, 0, 0)).Box(.36, .08, .22, Beak, (.2, 0, side * .18), .03));

    /// <summary>For the left and for the right.</summary>
    private static Clay Twice(this Clay animal, Func<Clay, int, Clay> add) => add(add(animal, -1), 1);
}
