using System.Numerics;
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>What rises from chimneys and building sites, and plays in fountains.</summary>
internal static class Effects
{
    public static void Register()
    {
        Catalogue.Add("effect/puff", _ => new Clay().Ball(.36, "FFFFFF", (0, .36, 0)).Ball(.28, "FFFFFF", (.3, .5, .1)));
        Catalogue.Add("effect/drop", _ => new Clay().Ball(.13, new Paint("C9F1FF").Lit("0A4A66"), (0, .13, 0), 0));

        ParticleEffects.Add("smoke", new ParticleEffect("effect/puff")
        {
            Rate = .8f, Life = 4.5f, Speed = 3, Spread = 6, Pull = new Vector3(-.35f, 0, .35f), Spin = 20,
            Size = Engine.Curve.Through(Ease.OutQuad, (0, .25), (.5, 1), (1, 0)),
        });
        ParticleEffects.Add("dust", new ParticleEffect("effect/puff")
        {
            Burst = 6, Loops = false, Life = .9f, Speed = 7, Spread = 80, Radius = 6, Pull = new Vector3(0, 2, 0), Spin = 60,
            Size = Engine.Curve.Through(Ease.OutQuad, (0, .5), (.3, 1.5), (1, 0)),
        });
        ParticleEffects.Add("fountain", new ParticleEffect("effect/drop")
        {
            Rate = 18, Life = 1.3f, Speed = 8, Spread = 24, Pull = new Vector3(0, -17, 0), Size = Engine.Curve.Through(Ease.Linear, (0, .5), (.3, 1), (.9, 1), (1, 0)),
        });
    }
}
