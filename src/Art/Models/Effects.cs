using System.Numerics;
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>What rises from chimneys and building sites, and plays in fountains.</summary>
internal static class Effects
{
    /// <summary>What turns its front to the viewer.</summary>
    private const float ToCamera = 32.76f;

    public static void Register()
    {
        Catalogue.Add("effect/puff", _ => new Clay().Ball(.36, "FFFFFF", (0, .36, 0)).Ball(.28, "FFFFFF", (.3, .5, .1)));
        Catalogue.Add("effect/crumb", _ => new Clay().Ball(.11, "FFFFFF", (0, .11, 0), 0));
        Catalogue.Add("effect/flame", _ => new Clay().Ball(.26, new Paint("FFC62E").Lit("FF5A00", .8), (0, .26, 0)));
        Catalogue.Add("effect/drop", _ => new Clay().Ball(.13, new Paint("C9F1FF").Lit("0A4A66"), (0, .13, 0), 0));

        Catalogue.Add("effect/heart", _ => Heart());
        Catalogue.AddHanging("effect/arrow", _ => Arrow());

        ParticleEffects.Add("mood", new ParticleEffect("effect/heart")
        {
            Burst = 1, Life = 2.2f, Speed = .6f, Spread = 0, Yaw = ToCamera,
            Size = Engine.Curve.Through(Ease.OutQuad, (0, 0), (.12, 1.2), (.2, 1), (.85, 1), (1, 0)),
        });
        ParticleEffects.Add("smoke", new ParticleEffect("effect/puff")
        {
            Rate = .8f, Life = 4.5f, Speed = 3, Spread = 6, Pull = new Vector3(-.35f, 0, .35f), Spin = 20,
            Size = Engine.Curve.Through(Ease.OutQuad, (0, .25), (.5, 1), (1, 0)),
        });
        ParticleEffects.Add("steam", new ParticleEffect("effect/puff")
        {
            Rate = 2.2f, Life = 1.3f, Speed = 4, Spread = 14, Spin = 40, Size = Engine.Curve.Through(Ease.OutQuad, (0, .1), (.45, .62), (1, 0)),
        });
        ParticleEffects.Add("crumbs", new ParticleEffect("effect/crumb")
        {
            Rate = 10, Life = .7f, Speed = 8, Spread = 40, Pull = new Vector3(0, -22, 0),
            Size = Engine.Curve.Through(Ease.Linear, (0, .6), (.2, 1), (.8, 1), (1, 0)),
        });
        ParticleEffects.Add("dust", new ParticleEffect("effect/puff")
        {
            Burst = 6, Loops = false, Life = .9f, Speed = 7, Spread = 80, Radius = 6, Pull = new Vector3(0, 2, 0), Spin = 60,
            Size = Engine.Curve.Through(Ease.OutQuad, (0, .5), (.3, 1.5), (1, 0)),
        });
        ParticleEffects.Add("confetti", new ParticleEffect("lootbox/confetti")
        {
            Burst = 16, Loops = false, Life = 2.4f, Speed = 34, Spread = 36, Radius = 8, Pull = new Vector3(0, -26, 0), Spin = 400,
            Size = Engine.Curve.Through(Ease.Linear, (0, 1.5), (.1, 3), (.85, 3), (1, 0)),
        });
        ParticleEffects.Add("nitro", new ParticleEffect("effect/flame")
        {
            Rate = 12, Life = .35f, Speed = 9, Spread = 14, Size = Engine.Curve.Through(Ease.OutQuad, (0, .6), (.25, 1), (1, 0)),
        });
        ParticleEffects.Add("fountain", new ParticleEffect("effect/drop")
        {
            Rate = 18, Life = 1.3f, Speed = 8, Spread = 24, Pull = new Vector3(0, -17, 0),
            Size = Engine.Curve.Through(Ease.Linear, (0, .5), (.3, 1), (.9, 1), (1, 0)),
        });
    }

    /// <summary>Stands on its tip and turns its back to the front.</summary>
    private static Clay Arrow()
    {
        (double, double)[] head = [(0, 0), (1.15, 1.15), (-1.15, 1.15)], shaft = [(-.5, 1.05), (.5, 1.05), (.5, 2.3), (-.5, 2.3)];
        Paint yellow = new Paint("FFC62E").Shaded(.84, 1.06).Lit("FF8A00", .22), white = new Paint("FFFFFF").Even.Lit("FFFFFF", .2);
        var arrow = new Clay();
        foreach (var part in new[] { head, shaft })
            arrow.Extrude(part, .1, .2, white, default, (0, 90, 0)).Extrude(part, .4, .06, yellow, (-.12, 0, 0), (0, 90, 0));
        return arrow;
    }

    private static Clay Heart()
    {
        Paint red = new Paint("FF4F7E").Even.Lit("8A0030", .4);
        var heart = new Clay().Cone(.34, .5, red, default, 14, (180, 0, 0));
        foreach (int side in CityKit.Sides) heart.Ball(.2, red, (0, .54, side * .15), 2, (1, 1.15, 1));
        return heart;
    }
}
