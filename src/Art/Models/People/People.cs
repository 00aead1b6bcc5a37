using Velmora.Engine;

namespace Velmora.Art;

/// <summary>Workers and visitors: one body in many dresses.</summary>
internal static class People
{
    public static void Register()
    {
        foreach (var (name, shirt) in new (string, Colour)[] { ("", "2E9BF0"), (".orange", "FF7A2B"), (".teal", "1FBFB3"), (".violet", "A478F0") })
            Catalogue.Add("people/worker" + name, p => Worker(p, shirt));
        foreach (var (name, shirt) in new (string, Colour)[] { ("", "F4577F"), (".violet", "A478F0"), (".teal", "38C7B8") })
            Catalogue.Add("people/visitor" + name, p => Body(p, shirt).Ball(.33, "6A4030", (-.05, 1.29, 0)));
    }

    public static Clay Worker(Palette p, Paint shirt) => Body(p, shirt)
        .Capsule(.09, .3, Arm, (.1, .7, .33), (-17, 0, 28), 6)
        .Capsule(.09, .3, Arm, (.1, .7, -.33), (17, 0, 28), 6)
        .Cylinder(.26, .34, .2, p.RoofC, (0, 1.32, 0), 14)
        .Cylinder(.5, .5, .06, p.RoofC, (0, 1.3, 0), 14);

    private static readonly Paint Skin = "FFCFA3", Arm = "FFC79A";

    private static Clay Body(Palette p, Paint shirt) => new Clay()
        .Cylinder(.13, .13, .3, p.Dark, (0, 0, -.13), 8)
        .Cylinder(.13, .13, .3, p.Dark, (0, 0, .13), 8)
        .Capsule(.3, .36, shirt, (0, .62, 0))
        .Ball(.3, Skin, (0, 1.2, 0), 2);
}
