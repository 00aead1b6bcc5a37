namespace Velmora.Art;

/// <summary>What a set puts into the six slots of the office. Things face to the right, cars and people forward.</summary>
internal abstract class OfficeSet(string name)
{
    protected static readonly double[] Both = [-1, 1];

    /// <summary>Turns what lies flat towards the room.</summary>
    protected static readonly Point Upright = (90, 0, 0);

    protected static readonly Paint Gold = new Paint("FFC23A").Lit("7A4A00", .25), White = "FFFBF2", Night = "3A2A52";

    public string Name => name;

    public abstract Paint Wallpaper { get; }

    public abstract (Paint Rim, Paint Middle) Rug { get; }

    public abstract Figure Character { get; }

    /// <summary>On a bed of 4.6 by 2.</summary>
    public abstract Clay Garden(Palette p);

    /// <summary>A desk with its seat behind it.</summary>
    public abstract Clay Furniture(Palette p);

    /// <summary>About 3 wide and 2 high, from its lower edge up.</summary>
    public abstract Clay Wall(Palette p);

    public abstract Clay Car(Palette p);

    /// <summary>About 2 across, around its middle.</summary>
    public abstract Clay Logo(Palette p);

    /// <summary>Its top is at .56.</summary>
    protected static Clay Bed(Paint rim, Paint ground) => new Clay().Box(4.6, .5, 2, rim, default, .1).Box(4.2, .5, 1.6, ground, (0, .06, 0), .06);

    /// <summary>Its top is at 1.37.</summary>
    protected static Clay Desk(Paint top, Paint legs)
    {
        var desk = new Clay().Box(4, .22, 1.7, top, (0, 1.15, 0), .08);
        foreach (double side in Both) desk.Box(.9, 1.15, 1.5, legs, (side * 1.4, 0, 0), .08);
        return desk;
    }

    protected static Clay Chair(Paint cover, Paint foot, double back = 1.8) => new Clay()
        .Box(1.3, back, .3, cover, (0, .7, -2.1), .13).Box(1.2, .3, 1, cover, (0, .7, -1.6), .1).Cylinder(.12, .4, .7, foot, (0, 0, -1.7), 10);

    /// <summary>Its canvas lies .13 before the wall.</summary>
    protected static Clay Frame(Paint frame, Paint canvas) =>
        new Clay().Box(3, 2.1, .2, frame, default, .08).Box(2.6, 1.7, .26, canvas.Even, (0, .2, 0), .05);

    protected static Clay Badge(Paint rim, Paint face) =>
        new Clay().Ring(.95, .13, rim, default, Upright).Disc(.92, .12, face.Even, default, Upright, 24);

    protected static Clay Wheels(Palette p, double radius, double apart, double track = .78)
    {
        var wheels = new Clay();
        foreach (double x in Both)
            foreach (double z in Both) wheels.Add(Vehicles.Wheel(p, radius), (x * apart, radius, z * track));
        return wheels;
    }

    /// <summary>The lower half of a car with its lamps; its top is at 1.05.</summary>
    protected static Clay Chassis(Palette p, Paint colour, double length = 3.4)
    {
        var car = Wheels(p, .38, length / 2 - .7).Box(length, .72, 1.6, colour, (0, .33, 0), .24);
        foreach (double z in Both) car.Ball(.16, p.Lamp, (length / 2 - .04, .76, z * .48));
        return car;
    }

    protected static Clay Cabin(Palette p, Paint roof, double length, double x) =>
        new Clay().Box(length, .66, 1.4, p.Glass, (x, 1, 0), .16).Box(length - .1, .16, 1.46, roof, (x, 1.6, 0), .07);

    protected static Clay Star(double radius, Paint paint)
    {
        var corners = Enumerable.Range(0, 10).Select(i => (Reach: i % 2 == 0 ? radius : radius * .45, Way: Math.SinCos(i * Math.PI / 5)));
        return new Clay()
            .Add(new Clay().Plate([.. corners.Select(c => (c.Way.Sin * c.Reach, -c.Way.Cos * c.Reach))], .1, .2, paint.Even, 0), default, Upright);
    }

    protected static Clay Gear(double radius, Paint paint)
    {
        var gear = new Clay().Disc(radius * .8, .2, paint, default, Upright, 16).Disc(radius * .3, .26, Night, default, Upright);
        for (int i = 0; i < 4; i++) gear.Box(radius * 2, radius * .36, .18, paint, (0, -radius * .18, 0), .03, (0, 0, i * 45));
        return gear;
    }
}
