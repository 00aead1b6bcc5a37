/*
 * Checks how many particles an emitter has, where they are, and when it starts and ends. The
 * constructor adds three effects by name: steady smoke, a single burst of dust and a heart that
 * returns each round. Add puts an emitter on the host and names its effect; the tests then step
 * the host, thirty steps to the second.
 */
using System.Numerics;

namespace Velmora.Engine.Tests;

public sealed class ParticleTests : IDisposable
{
    private readonly TestHost _host = new();

    public ParticleTests()
    {
        ParticleEffects.Add("test/smoke", new ParticleEffect("puff") { Rate = 10, Life = .5f, Speed = 6, Spread = 0 });
        ParticleEffects.Add("test/dust", new ParticleEffect("puff") { Burst = 6, Loops = false, Life = .5f, Speed = 6, Spread = 90 });
        ParticleEffects.Add("test/heart", new ParticleEffect("heart") { Burst = 1, Round = 1, Life = .5f });
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Smoke_rises_along_the_emitter_and_ends_with_the_emission()
    {
        var chimney = Add("test/smoke");
        chimney.Pose.Position = new Vector3(0, 20, 0);
        // Turns the emitter's up to +x, so the puffs keep their height of 20 and drift along x.
        chimney.Pose.Angles = new Vector3(0, 0, -90);
        _host.Step(60);

        // Ten a second, each living half a second, makes about 5. In that time they get 6 * .5 = 3
        // far, with a little room for one step more.
        Assert.InRange(chimney.Particles.Length, 4, 6);
        foreach (var puff in chimney.Particles)
        {
            Assert.Equal(20, puff.Position.Y, .001f);
            Assert.InRange(puff.Position.X, 0, 3.3f);
            Assert.InRange(puff.Size, 0, 1);
        }

        chimney.Emits = false;
        // 17 steps are .57 seconds, just over a puff's life. The emitter still counts as playing,
        // since only the emission was switched off.
        _host.Step(17);
        Assert.Equal((0, true), (chimney.Particles.Length, chimney.IsPlaying));
    }

    [Fact]
    public void A_burst_comes_once_for_every_showing()
    {
        var dust = Add("test/dust");
        _host.Step(2);
        Assert.Equal(6, dust.Particles.Length);
        _host.Step(60);
        Assert.Equal((0, false), (dust.Particles.Length, dust.IsPlaying));

        dust.Object.SetActive(false);
        dust.Object.SetActive(true);
        _host.Step(2);
        Assert.Equal(6, dust.Particles.Length);
    }

    [Fact]
    public void Rounds_can_be_made_longer_and_begun_anew()
    {
        var heart = Add("test/heart");
        heart.Stop();
        _host.Step(30);
        Assert.Equal(0, heart.Particles.Length);

        heart.Round = 3;
        heart.Play();
        int seen = 0;
        for (int i = 0; i < 180; i++)
        {
            _host.Step();
            // Adds up hearts times steps: two hearts of 15 steps make 30. Rounds of one second
            // would make six hearts and 90.
            seen += heart.Particles.Length;
        }
        // Two hearts in six seconds, each for half a second.
        Assert.InRange(seen, 30, 34);
    }

    private ParticleEmitter Add(string effect)
    {
        var emitter = _host.Add<ParticleEmitter>();
        emitter.Effect = effect;
        return emitter;
    }
}
