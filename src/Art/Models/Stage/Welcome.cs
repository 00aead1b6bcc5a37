/*
 * Builds two scenes, cheering workers before a truck and an investor among coins, along with a
 * bust of the investor, and registers pictures of them. People are put together in steps: Face
 * takes a hat, Person adds body, legs and arms, and Cheerer chooses a straw hat. They are modelled
 * facing along x, and Stand then places them by what the viewer sees. Register names the models
 * and RegisterPictures refers to those names, so the two have to agree.
 */
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>The pictures of windows that hand out money: workers cheering before a full truck, and the investor between piles of coins.</summary>
internal static class Welcome
{
    private const string Bust = "booster/investor";

    private static readonly Paint Suit = "4F63B0", Gold = "FFC03A", Skin = "FFCFA3", White = "FFF3DC";

    public static void Register()
    {
        Catalogue.Add("people/cheerer", p => Cheerer(p, "45A8F2", p.RoofC, true, true));
        Catalogue.Add("stage/welcome", Scene);
        Catalogue.Add("stage/investor", Investor);
        Catalogue.AddOnly("factory", Bust, static _ => InvestorsBust());
    }

    /// <summary>Seen from the front, as the windows show them.</summary>
    public static void RegisterPictures()
    {
        // The bust is built without a palette, so its one picture carries no theme suffix, unlike
        // the scenes below.
        IconTable.Add(Bust, new ModelPicture(Bust) { Pitch = 10, Light = "stage/bright" });
        foreach (string theme in Palettes.WithFactory)
        foreach (string scene in (string[])["stage/welcome", "stage/investor"])
        {
            string model = scene + Palettes.SuffixOf(theme);
            // The sprite's size and the picture's size have nearly the same proportions, 895 / 338
            // and 1000 / 378 both being about 2.65. Changing only one would stretch or crop the
            // scene.
            Sprites.Add(new Sprite(model, new(895, 338), new ModelPicture(model) { Pitch = 20, Light = "stage/bright", Width = 1000, Height = 378 }));
        }
    }

    /// <summary>Puts a thing by what the viewer sees: so far to the right and so far towards the front.</summary>
    public static Clay Stand(this Clay scene, Clay thing, double right, double front, double yaw = 0, double scale = 1, double height = 0) =>
        scene.Add(thing, (right + front) * Math.Sqrt(.5), height, (front - right) * Math.Sqrt(.5), yaw, scale);

    private static Clay Scene(Palette p)
    {
        // The workers at the sides get -56 and -35 instead of -45, which turns both a little
        // towards the middle. The second box shares its place with the first and stands on it at
        // height .88.
        var scene = new Clay()
            .Stand(p.Make("transport/truck.full"), -.5, -2.6, 0, 1.22)
            .Stand(Cheerer(p, "45A8F2", p.RoofC, true, true), 0, 1.7, -45, 1.3)
            .Stand(Cheerer(p, "38C7B8", "FF9A45", true, false), 2.35, .9, -56, 1.14)
            .Stand(Cheerer(p, "A478F0", p.RoofC, false, true), -2.35, .9, -35, 1.14)
            .Stand(p.Make("produce/box.fine"), -4.2, .1, 6, 1.2)
            .Stand(p.Make("produce/box.fine"), -4.2, .1, -6, 1.05, .88)
            .Stand(p.Make("produce/box.fine"), 4.2, .1, -6, 1.2);
        // Piles stand in mirrored pairs with different counts. The value for right also serves as
        // the lean, so each pile is crooked in its own way.
        foreach (var (right, front, count) in new[]
                 { (-1.25, 2.9, 3), (-3.5, 2.4, 7), (-4.6, 2.2, 4), (1.25, 2.9, 4), (3.5, 2.4, 5), (4.6, 2.2, 8), (-5.5, 1.6, 2),
                     (5.5, 1.6, 3), (-2.4, 3.2, 2), (2.4, 3.2, 3) })
            scene.Stand(Rewards.Coins(count, right), right, front);
        return scene;
    }

    private static Clay Investor(Palette p)
    {
        // The gold strip is centred at x = .35, where the white shirt front of Person ends, so
        // half of its depth shows.
        var investor = Person(p, Suit, TopHat(), leftUp: false, rightUp: true).Box(.06, .34, .13, Gold, (.35, .64, 0), .02);
        var scene = new Clay().Stand(investor, 0, 0, -45, 1.75).Stand(Sack(), -2.2, -.4, -35, 1.25).Stand(Sack(), 2.3, -.4, -55, 1.1);
        foreach (var (right, front, count) in new[]
        {
            (-3.7, -.4, 10), (-4.7, .2, 6), (-5.5, .9, 3), (-3.5, 1.2, 3), (3.7, -.4, 12), (4.7, .2, 7), (5.5, .9, 4), (3.5, 1.2, 2),
        })
            scene.Stand(Rewards.Coins(count, right), right, front);
        return scene;
    }

    /// <summary>The investor on the button that calls the player.</summary>
    private static Clay InvestorsBust() => new Clay().Stand(new Clay()
        .Dome(.56, Suit.Shaded(.92, 1.1), (-.04, .54, 0), sides: 18).Box(.1, .4, .34, White, (.44, .62, 0), .04, (0, 0, 28))
        .Box(.06, .38, .13, Gold, (.5, .6, 0), .02, (0, 0, 28)).Add(Face(TopHat()), default), 0, 0, -45, height: -.54);

    private static Clay TopHat()
    {
        Paint felt = "3B2A4F";
        return new Clay().Cylinder(.33, .3, .44, felt, (0, .03, 0)).Cylinder(.5, .5, .06, felt, default).Cylinder(.32, .32, .12, Gold, (0, .06, 0));
    }

    private static Clay Sack()
    {
        var cloth = new Paint("E8B273").Shaded(.9, 1.1);
        // The single coin is tipped by 82 degrees and set at x = .68, which makes it a badge on
        // the side that a person's face would have.
        return new Clay().Ball(.78, cloth, (0, .7, 0), 3).Cylinder(.42, .2, .42, cloth, (0, 1.4, 0), 10)
            .Ring(.24, .08, "F0507F", (0, 1.47, 0), steps: 14)
            .Add(Rewards.Coins(1), (.68, .78, 0), (0, 0, -82));
    }

    public static Clay Cheerer(Palette p, Paint shirt, Paint straw, bool leftUp, bool rightUp) => Person(p, shirt, Hat(p, straw), leftUp, rightUp);

    private static Clay Person(Palette p, Paint shirt, Clay hat, bool leftUp, bool rightUp)
    {
        var person = new Clay().Capsule(.34, .4, shirt, (0, .7, 0), sides: 14).Box(.1, .42, .42, White, (.3, .58, 0), .04).Add(Face(hat), default);
        // Side 1 is the person's own right, which the viewer sees on the left. An arm changes
        // height, distance and angle together: raised it is at 1.12 and turned by 36, lowered at
        // .74 and turned by -24, mirrored by the side.
        foreach (int side in new[] { -1, 1 })
        {
            bool up = side < 0 ? leftUp : rightUp;
            person
                .Cylinder(.15, .15, .34, p.Dark, (0, 0, side * .15), 10)
                .Capsule(.1, .42, Skin, (.06, up ? 1.12 : .74, side * (up ? .5 : .42)), (side * (up ? 36 : -24), 0, 0), 8);
        }
        return person;
    }

    private static Clay Face(Clay hat)
    {
        // Hats have their brim at the origin, so either kind fits at this one point. The features
        // lie on the head's surface: an eye is about .4 from the centre, as .37 and .15 give .399.
        // A new head radius means moving them all.
        var face = new Clay().Ball(.4, Skin.Shaded(.92, 1.1), (0, 1.46, 0), 3).Add(hat, (-.06, 1.72, 0), (0, 0, 14))
            .Ring(.085, .026, "A83A4A", (.385, 1.36, 0), (0, 0, -90), 16, 180);
        foreach (int side in new[] { -1, 1 })
            face.Ball(.055, "4A2A3C", (.37, 1.46, side * .15), 2).Ball(.07, "FF9C8A", (.31, 1.35, side * .25), 2);
        return face;
    }

    private static Clay Hat(Palette p, Paint straw) => new Clay()
        .Cylinder(.31, .41, .27, straw, (0, .03, 0))
        .Cylinder(.62, .62, .07, straw, default)
        .Cylinder(.42, .42, .09, p.RoofA, (0, .06, 0));
}
