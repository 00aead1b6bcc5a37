using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class Area
{
    /// <summary>A numbered disc; on a low <see cref="Bar"/> discs make a rail that runs across.</summary>
    public StepDisc StepDisc(float size = 84)
    {
        var disc = Plate("step/ahead").Sized(size, size);
        return disc.Object.Add(new StepDisc { Label = disc.Text("tag", default, size / 2).Inset(8, 0, 8, 2) });
    }

    /// <summary>A step of a ladder, for a list whose gap is <see cref="Gap.Wide"/>.</summary>
    public LadderStep LadderStep(Tint tint = Tint.White)
    {
        const float Rail = 28, Beyond = Gap.Wide / 2f + 1;
        const int Side = 120;
        var step = Column(0, new Padding(Side, 0, 0, 0));
        var rail = step.Plate("step/rail").Inset(0, -Beyond, 0, -Beyond);
        rail.Rect.AnchorMax = new Vector2(0, 1);
        rail.Rect.SizeDelta = rail.Rect.SizeDelta with { X = Rail };
        rail.Rect.AnchoredPosition = new Vector2(46, 0);
        var wayIn = rail.Plate("step/way").Inset();
        wayIn.Rect.AnchorMin = new Vector2(0, .5f);
        var wayOut = rail.Plate("step/way").Inset();
        wayOut.Rect.AnchorMax = new Vector2(1, .5f);
        var disc = rail.StepDisc().At(0, 0, from: Corner.Middle);
        var glow = step.Glow().Inset(Side, 0, 0, -8);
        return step.Object.Add(new LadderStep { Disc = disc, Glow = glow, WayIn = wayIn, WayOut = wayOut, Card = step.CardRow(tint) });
    }

    /// <summary>A white ring and golden light around this area, behind what is added later. It is hidden at first.</summary>
    public Area Glow()
    {
        var glow = Plate("glow").Inset();
        glow.Object.SetActive(false);
        return glow;
    }
}
