namespace Velmora.Art;

/// <summary>A person before the dressing: colours, hair and what is worn above them. All share one body, so any can take any job.</summary>
internal sealed record Figure(Paint Shirt)
{
    public Paint Skin { get; init; } = "FFCFA3";
    public Paint? Sleeves { get; init; }
    public Paint? Legs { get; init; }
    public Paint? Hair { get; init; }
    public bool Bun { get; init; }
    public bool Skirt { get; init; }
    public bool Cheers { get; init; }

    /// <summary>A tool in the right hand, made around the point where it is held.</summary>
    public Func<Palette, Clay>? Holds { get; init; }

    /// <summary>Adds hat, tools and whatever else belongs to the job.</summary>
    public Func<Clay, Palette, Clay> Dress { get; init; } = (body, _) => body;

    /// <summary>Registers one person for each theme, whose arms and legs can swing.</summary>
    public static void Add(string name, Func<Palette, Figure> who) => Catalogue.Add(name, p => who(p)
        .Body(p), LeftArm(who), RightArm(who), LeftLeg(who), RightLeg(who));

    public static void Replace(string theme, string name, Func<Palette, Figure> who) => Catalogue.Replace(theme, name, p => who(p).Body(p),
        [.. new[] { LeftArm(who), RightArm(who), LeftLeg(who), RightLeg(who) }.Select(part => (part.Name, part.Build))]);

    public Clay Whole(Palette p) => Body(p).Add(Arm(p, -1)).Add(Arm(p, 1)).Add(Leg(p, -1)).Add(Leg(p, 1));

    private static Part LeftArm(Func<Palette, Figure> who) => new("left_arm", (0, .86, -.28), p => who(p).Arm(p, -1));
    private static Part RightArm(Func<Palette, Figure> who) => new("right_arm", (0, .86, .28), p => who(p).Arm(p, 1));
    private static Part LeftLeg(Func<Palette, Figure> who) => new("left_leg", (0, .32, -.13), p => who(p).Leg(p, -1));
    private static Part RightLeg(Func<Palette, Figure> who) => new("right_leg", (0, .32, .13), p => who(p).Leg(p, 1));

    private Clay Body(Palette p)
    {
        var body = new Clay().Capsule(.3, .36, Shirt, (0, .62, 0)).Ball(.3, Skin, (0, 1.2, 0), 2);
        if (Skirt) body.Cone(.46, .8, Shirt, (0, .24, 0), 12);
        if (Hair is { } hair) body.Ball(.325, hair, (-.1, 1.3, 0), 1);
        if (Bun) body.Ball(.16, Hair ?? Skin, (-.16, 1.58, 0));
        foreach (int side in Sides) body.Ball(.045, "4A2A3C", (.28, 1.2, side * .11), 0).Ball(.05, "FF9C8A", (.22, 1.1, side * .19), 0);
        return Dress(body, p);
    }

    private Clay Arm(Palette p, int side)
    {
        var arm = BareArm(side);
        return side > 0 && Holds is { } tool ? arm.Add(tool(p), Hand) : arm;
    }

    private Clay BareArm(int side) => Cheers
        ? new Clay().Capsule(.09, .32, Sleeves ?? Skin, (.08, 1.02, side * .42), (side * 34, 0, 0), 6)
        : new Clay().Capsule(.09, .3, Sleeves ?? Skin, (.1, .7, side * .33), (side * -17, 0, 28), 6);

    private Clay Leg(Palette p, int side) => new Clay().Cylinder(.13, .13, .3, Legs ?? p.Dark, (0, 0, side * .13), 8);

    private static readonly Point Hand = (.24, .53, .39);

    private static readonly int[] Sides = [-1, 1];
}
