/*
 * Models single coins, piles of them, and a gift both closed and open. Coin is the unit for the
 * piles and for the loose coins of the open gift. Walls, GiftBox and Lid build the gift in layers,
 * so the closed one with its separate lid and the open one with the lid thrown aside share their
 * shapes. Coins and Bow are open to other model classes as well.
 */
namespace Velmora.Art;

/// <summary>What a player wins: coins and gifts.</summary>
internal static class Rewards
{
    public static void Register()
    {
        Catalogue.Add("reward/coin", _ => Coin());
        // The loop variable is new in each round, so each lambda keeps its own count.
        foreach (int count in new[] { 3, 5, 8 }) Catalogue.Add($"reward/coins.{count}", _ => Coins(count));
        // The lid's point lies at 2.7, the height of the walls, and GiftLid builds the lid at that
        // same point.
        Catalogue.Add("reward/gift", GiftBox, new Part("lid", (0, 2.7, 0), GiftLid));
        Catalogue.Add("reward/gift.open", OpenGift);
    }

    private static Clay Coin() => new Clay()
        .Cylinder(.46, .46, .15, new Paint("FFC02E").Shaded(.9).Lit("7A4A00", .25), default, 22)
        .Cylinder(.34, .34, .03, new Paint("FFE27A").Even, (0, .14, 0), 22);

    /// <summary>A pile that was counted in a hurry.</summary>
    public static Clay Coins(int count, double lean = 0)
    {
        var pile = new Clay();
        // A step of .165 is slightly less than a coin's full height of .14 + .03 = .17, so no gap
        // opens. The waves move a coin by at most .05 each way, and equal count and lean give an
        // equal pile. A count of 0 gives an empty Clay.
        for (int i = 0; i < count; i++) pile.Add(Coin(), Math.Sin(i * 2.1 + lean) * .05, i * .165, Math.Cos(i * 1.7 + lean) * .05);
        return pile;
    }

    private static readonly Paint Ribbon = "FFC23A", Paper = "F0507F";

    private static Clay Walls(Palette p)
    {
        var box = new Clay().Box(4, .3, 4, Paper, default, .1);
        foreach (int side in new[] { -1, 1 })
            box.Box(4, 2.7, .3, Paper.Shaded(.86), (0, 0, side * 1.9), .12).Box(.3, 2.7, 4, Paper.Shaded(.86), (side * 1.9, 0, 0), .12)
                .Box(.9, 2.74, .12, Ribbon, (0, 0, side * 2.06), .04).Box(.12, 2.74, .9, Ribbon, (side * 2.06, 0, 0), .04);
        return box;
    }

    /// <summary>
    /// The bright sheet just fills the space between the walls: they are centred at 1.9 and .3
    /// thick, which leaves 2 * (1.9 - .15) = 3.5.
    /// </summary>
    private static Clay GiftBox(Palette p) => Walls(p).Box(3.5, .1, 3.5, new Paint("FFF3B0").Even.Lit("FFC030", .9), (0, 2, 0), .04);

    private static Clay GiftLid(Palette p) => Lid(p, (0, 2.7, 0), default);

    private static Clay Lid(Palette p, Point at, Point turn)
    {
        var lid = new Clay()
            .Box(4.5, .9, 4.5, Paper.Shaded(.86), default, .18)
            .Box(.95, .96, 4.56, Ribbon, (0, -.02, 0), .06)
            .Box(4.56, .96, .95, Ribbon, (0, -.02, 0), .06)
            .Add(Bow(Ribbon), 0, .95, 0, scale: 1.25);
        // The finished lid is placed as a whole, so the turn tips ribbons and bow along with it.
        return new Clay().Add(lid, at, turn);
    }

    public static Clay Bow(Paint colour)
    {
        var bow = new Clay().Ball(.34, colour, (0, .2, 0), 2);
        foreach (int side in new[] { -1, 1 })
            bow.Ring(.5, .2, colour, (side * .62, .4, 0), (90, 0, 0), 18)
                .Box(.3, .1, .9, colour, (side * .3, 0, .5), .04, (29, side * 23, 0));
        return bow;
    }

    private static Clay OpenGift(Palette p)
    {
        // The platform ends at .54 + .5 = 1.04, hence the coins lying on it at 1.06. The sheet in
        // the box ends at 1.1 + 2.1 = 3.2, below the coins that start at 3.35.
        var stage = new Clay()
            .Cylinder(4.3, 4.6, .5, "8F5CF2", default, 36)
            .Cylinder(4.1, 4.1, .16, Ribbon, (0, .44, 0), 36)
            .Cylinder(3.7, 3.8, .5, "CBA2FF", (0, .54, 0), 36)
            .Add(GiftBox(p), 0, 1.1, 0)
            .Add(Lid(p, default, default), (-2.6, 3, -2.4), (-31, 0, 43));
        foreach (var (at, tilt) in new (Point, Point)[]
                 {
                     ((-.9, 3.35, 1), (69, 0, 17)), ((0, 3.45, 1.2), (80, 0, -11)), ((.9, 3.4, .8), (63, 0, 29)), ((.3, 3.5, .2), (69, 0, 11)),
                     ((-1.1, 3.45, 0), (74, 0, -23)), ((1.2, 3.45, -.3), (57, 0, 11)), ((-2.9, 1.06, 2.2), default), ((-2.1, 1.06, 2.8), default),
                     ((-2.6, 1.2, 2.4), (6, 0, 0)), ((2.6, 1.06, 2.3), default), ((3.1, 1.06, 1.4), default), ((1.8, 1.06, 2.9), default),
                 })
            stage.Add(Coin(), at, tilt, 1.05);
        return new Clay().Add(stage, 0, 0, 0, 45);
    }
}
