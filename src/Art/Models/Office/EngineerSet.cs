/*
 * Builds the engineer's gears, desk, crane truck and badge, along with the figure and the colours
 * for wallpaper and rug. OfficeRoom reads them through OfficeSet and passes a palette to each
 * method, which chains solids onto a shared base such as Bed, Desk, Chassis or Gear. Positions
 * therefore depend on the heights at which those bases end.
 */
namespace Velmora.Art;

/// <summary>Steel, gears and blueprints.</summary>
internal sealed class EngineerSet() : OfficeSet("Engineer")
{
    private static readonly Paint Orange = "FF8A2E", Steel = "8F9BB8", Blueprint = "2F74D6";

    public override Paint Wallpaper => "C4DAF2";

    public override (Paint Rim, Paint Middle) Rug => ("5A6FA8", "FFB066");

    public override Figure Character => new(Orange)
    {
        Skin = "C98A5E", Sleeves = Blueprint, Legs = Blueprint,
        Holds = p => new Clay().Pipe(default, (.1, .45, 0), .05, p.Metal).Ring(.11, .05, p.Metal, (.12, .54, 0), (0, 0, 90), 10),
        Dress = (body, _) => body.Dome(.34, Gold, (0, 1.33, 0)).Disc(.42, .05, Gold, (.04, 1.34, 0)).Ring(.3, .04, White, (0, .62, 0), default, 12),
    };

    /// <summary>
    /// The white strip shares the panel's place and its 28 degree tilt but is .14 thick against .1,
    /// so it shows above the blue. The post runs from .5 to 2.6, the height of the gear's middle.
    /// </summary>
    public override Clay Garden(Palette p) => Bed(Steel, p.Lawn)
        .Cylinder(.08, .16, 2.1, White, (-1.2, .5, 0), 8).Add(Gear(.8, Orange), (-1.2, 2.6, .2))
        .Box(.2, .6, .2, Steel, (.9, .5, 0), .03).Box(1.9, .1, 1.3, Blueprint.Shining(.15), (.9, 1.15, 0), .03, (28, 0, 0))
        .Box(.08, .14, 1.3, White, (.9, 1.15, 0), .02, (28, 0, 0)).Ball(.34, p.Leaf, (-.4, .75, .4));

    public override Clay Furniture(Palette p) => Desk(Steel, Orange).Add(Chair(Night, Steel))
        .Box(1.7, .06, 1.2, Blueprint, (.6, 1.37, .1), .01).Ring(.3, .04, White, (.6, 1.44, .1), default, 12)
        .Cylinder(.3, .4, .3, p.Dark, (-1.4, 1.37, 0), 10).Pipe((-1.4, 1.6, 0), (-1.6, 2.6, 0), .14, Gold).Ball(.22, p.Dark, (-1.6, 2.6, 0))
        .Pipe((-1.6, 2.6, 0), (-.6, 2.5, .2), .11, Gold).Cone(.2, .4, p.Metal, (-.55, 2.1, .2), 8, (180, 0, 0));

    public override Clay Wall(Palette p) => Frame(Steel, Blueprint)
        .Add(Gear(.65, White), (-.55, 1.1, .12)).Add(Gear(.45, Orange), (.48, .75, .12)).Box(.9, .1, .32, White, (.65, 1.5, 0), .01);

    /// <summary>
    /// The cable starts where the crane's arm ends, at (-1.7, 2.2), and stops at 1.5, the top of
    /// the hook's ring: 1.35 + .15. Move these points together.
    /// </summary>
    public override Clay Car(Palette p) => Chassis(p, Orange, 3.6).Add(Cabin(p, White, 1.3, .45)).Ball(.17, p.Lamp, (.45, 1.85, 0))
        .Pipe((-.6, 1, 0), (-1.7, 2.2, 0), .14, Steel).Pipe((-1.7, 2.2, 0), (-1.9, 1.5, 0), .04, p.Dark)
        .Ring(.15, .06, Gold, (-1.9, 1.35, 0), Upright, 10)
        .Box(.9, .3, 1.2, p.Dark, (-1, 1, 0), .05);

    public override Clay Logo(Palette p) =>
        Gear(1.05, Orange).Ring(.45, .1, White, (0, 0, .12), Upright, 16).Ball(.24, Blueprint.Shining(.4), (0, 0, .12));
}
