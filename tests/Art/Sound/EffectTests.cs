/*
 * Records the game's effects and measures their samples. Each trigger must lead to a sound; then
 * each take is judged alone by Fault, and the local ambient loops in pairs by Wobble. The
 * remaining tests hold that a recording can be repeated exactly and that a clip gives nothing
 * before it is rendered.
 */
using Velmora.Engine;

namespace Velmora.Art.Tests;

public class EffectTests
{
    /// <summary>What the game calls for, in its own words. A trigger's sound has the trigger's name without a number.</summary>
    private const string Triggers =
        "AnyButtonClick BuyButtonClick UpgradeButtonClick Reward CashGain HelicopterArrive WindowOpen WindowClose HarvestStart HarvestProcess " +
        "HarvestEnd WateringProcess BushGrow BarrelProcess OvenProcess WarehouseCrane1 WarehouseCrane2 BerryBoxPlace BerryCapsulePlace " +
        "BerryBarPlace TruckMoving TruckBreaks TruckEngineIdle TruckSpeedUp AnyTransportWakeUp ForklifterMoving TutorGuyAppear " +
        "TutorPhraseSkip TutorStageCompleted DiceGameCarIdle DiceGameCarSpeedUp DiceGameSlotsClick DiceGameSlotsRatchet DiceGameSlotsStop " +
        "DiceGameSpecialEventChime DiceGameSuperGameIntro DiceGameSuperGameOutro DiceGameDiceFall1 DiceGameDiceFall2 DiceGameDiceFall3 " +
        "MGCardBattery MGCardBatteryFly MGCardKey MGCardKeyFly MGCardMultiplier MGCardMultiplierFly MGLootboxUpgrade MGEnd MGStart Music";

    static EffectTests() => Art.Register();

    [Fact]
    public void Every_trigger_of_the_game_has_a_sound() =>
        Assert.All(Triggers.Split(' '), trigger => Assert.NotNull(Sounds.Find(trigger.TrimEnd('1', '2', '3'))));

    [Fact]
    public void Every_take_is_as_loud_as_its_level_says_and_neither_clips_nor_clicks()
    {
        var takes = GameSounds.Effects.SelectMany(effect => Enumerable.Range(0, effect.Takes).Select(take => (Effect: effect, Take: take)));
        // Takes are recorded on several threads at once, so Record must not lean on state that
        // another take changes. Good takes give null, which OfType drops below.
        var faults = takes.AsParallel().Select(item => Fault(item.Effect, item.Effect.Record(item.Take)) is { } fault ? $"{item}: {fault}" : null);
        Assert.Empty(faults.OfType<string>());
    }

    /// <summary>
    /// Answers with the first limit that is broken, or null for a good take. A level of -20 allows
    /// a loudness from -20.3 to -19.7.
    /// </summary>
    private static string? Fault(SoundEffect effect, Recording take) =>
        Math.Abs(Loudness.Of(take) - (double)effect.Level) > .3 ? $"{Loudness.Of(take):0.0} LUFS"
        : take.Peak > .9 ? $"peaks at {take.Peak:0.00}"
        : take.Edge > (take.Loops ? 1 : .01) ? $"clicks at its ends ({take.Edge:0.000})"
        : Math.Abs(take.Sides[0].Average()) > .001 ? "lies beside the middle"
        : take.Seconds > effect.Seconds ? "is longer than its row says"
        : null;

    /// <summary>Two motors of nearly one pitch could swell and fade against each other.</summary>
    [Fact]
    public void No_two_loops_fight()
    {
        var loops = GameSounds.Effects.Where(effect => effect.Type == SoundType.LocalAmbient).Select(effect => effect.Record(0).Sides[0]).ToArray();
        // Added to itself in step, a loop only gets louder, so this measures its own unrest, the
        // allowance for the pairs below.
        double[] alone = [.. loops.Select(loop => Wobble(loop, loop))];
        // A loop also meets itself, shifted by 5000 samples so that the two are not in step. A
        // pair may stray 1 decibel more than the more restless of its two.
        for (int one = 0; one < loops.Length; one++)
            for (int other = 0; other <= one; other++)
                Assert.InRange(Wobble(loops[one], loops[other], later: 5000), 0, Math.Max(alone[one], alone[other]) + 1);
    }

    [Fact]
    public void A_sound_is_the_same_at_every_start() =>
        Assert.All(GameSounds.Effects.Take(20), effect => Assert.Equal(effect.Record(0).ToTake().Samples, effect.Record(0).ToTake().Samples));

    [Fact]
    public void An_effect_is_silent_until_it_is_made()
    {
        var clip = new EffectClip(GameSounds.Effects[0]);
        Assert.Null(clip.Next(1));
        clip.Render();
        Assert.Equal(2, clip.Next(2)!.Channels);
    }

    /// <summary>How many decibels the loudness of two loops together strays from its middle, from one 0.4 s to the next.</summary>
    private static double Wobble(float[] one, float[] other, int later = 0)
    {
        // The remainder repeats both loops to fill 5 seconds, which parts of 0.4 s split into 12
        // whole ones and a half. The result is a standard deviation: levels of -20 and -22 give 1.
        var both = Enumerable.Range(0, 5 * SoundTake.Rate).Select(i => one[i % one.Length] + other[(i + later) % other.Length]);
        double[] course = [.. both.Chunk(SoundTake.Rate * 2 / 5).Select(part => Loudness.Of(new Recording([part], false)))];
        double middle = course.Average();
        return Math.Sqrt(course.Average(level => (level - middle) * (level - middle)));
    }
}
