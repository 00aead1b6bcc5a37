using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class Area
{
    /// <summary>The radius of the content's corners: so far a stage goes on behind what follows it.</summary>
    private const float StageOverlap = 46;

    /// <summary>From the middle of the upper edge: to the right, as a share of the height down, and how large.</summary>
    private static readonly (float X, float Down, float Size)[] Sparks =
        [(-400, .2f, 54), (-300, .34f, 28), (-420, .5f, 24), (390, .3f, 46), (300, .16f, 28), (420, .56f, 26)];

    private static readonly (float X, float Down, float Size)[] SideSparks = [(-450, .28f, 36), (-210, .26f, 26), (445, .26f, 36)];

    /// <summary>A band at the top of a window or page, with the hero in its middle and words below the hero.</summary>
    /// <param name="words">How much of its height the words take.</param>
    public StageBand Stage(Backdrop backdrop, float height = 480, float words = 0, bool sparks = true)
    {
        const float Ribbon = 30;
        float room = height - words - Ribbon;
        var (outer, band, ground) = Band(height, sparks ? Sparks : []);
        var spot = band.Box("spot").At(0, Ribbon + room * .08f, room * .84f, room * .84f, Corner.Top);
        var column = band.Column(Gap.Tight).Across(Gap.Wide, Gap.Wide, Gap.Wide, from: Corner.Bottom);
        return Light(outer, band, ground, backdrop, spot, column, "rays/middle", new(0, Ribbon + room / 2), Corner.Top);
    }

    /// <summary>A low band with the hero at its left and words beside the hero.</summary>
    public StageBand SideStage(Backdrop backdrop, float height = 240)
    {
        const float Middle = 160;
        float size = MathF.Min(height, 2 * Middle - 2 * Gap.Large);
        var (outer, band, ground) = Band(height, SideSparks);
        var spot = band.Box("spot").At(Middle - size / 2, 0, size, size, Corner.Left);
        var column = band.Box("words").AsColumn(Gap.Small).Inset(2 * Middle, Gap.Large, Gap.Large, Gap.Small);
        return Light(outer, band, ground, backdrop, spot, column, "rays/side", new(0, height / 2), Corner.TopLeft);
    }

    private (Area Outer, Area Band, Area Ground) Band(float height, (float X, float Down, float Size)[] sparks)
    {
        var outer = Box("stage").Sized(height: height);
        var band = outer.Box("band").Across(0, 0, 0, height);
        var ground = band.Plate("stage/gold.ground").Inset(bottom: -StageOverlap);
        ground.Object.Add<Mask>();
        foreach (var (x, down, size) in sparks) band.Icon("sign/spark", size).At(x, down * height - size / 2, from: Corner.Top);
        band.Plate("window/lower").Across(0, height, 0);
        return (outer, band, ground);
    }

    private static StageBand Light(Area outer, Area band, Area ground, Backdrop backdrop, Area spot, Area words, string rays, Vector2 at, Corner from)
    {
        var light = ground.Plate(rays);
        light.At(at.X, at.Y - light.Rect.Size.Y / 2, from: from);
        var stage = outer.Object.Add(
            new StageBand { Area = band, Spot = spot, Words = words, Ground = ground.Get<Image>()!, Rays = light.Get<Image>()! });
        stage.Backdrop = backdrop;
        return stage;
    }
}
