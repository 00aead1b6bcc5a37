/*
 * Plays rounds of random clicks until the wanted number of acts is reached, and returns 0 only if
 * no round failed. The seed rises by one with each round and, unless a stage is named, also picks
 * the stage. A failed round is reported with the command that repeats it, and the next seed
 * follows. Whatever the rounds show is struck from a list of windows and lessons, and the
 * remainder is printed at the end.
 */
using Velmora.Driver;
using Velmora.Engine.Desktop;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>Clicks at random through one stage after the other, each round with the next seed, and goes on after a failure.</summary>
internal static class ClicksTrial
{
    private const int ActsOfARound = 5000;

    /// <summary>clicks [--acts N] [--seed N] [--stage NAME] [--last ACTS] [--switches any]</summary>
    public static int Run(string[] words)
    {
        var given = new Arguments(words, "--acts", "--seed", "--stage", "--last", "--switches");
        int wanted = given.Number("--acts", 1_000_000), acts = 0, failures = 0;
        bool throwsSwitches = given["--switches"] == "any";
        string? chosen = given.Choice("--stage", ClickStage.All.Select(static stage => stage.Name));
        var unseen = WindowAttribute.Marked.Select(static window => window.Name).Concat(Enum.GetNames<TutorialStep>()).ToHashSet();
        for (int seed = given.Number("--seed", 1); acts < wanted; seed++)
        {
            var stage = chosen is not null ? ClickStage.Named(chosen) : ClickStage.All[seed % ClickStage.All.Count];
            var round = new ClickRound(stage, seed) { Memory = given.Number("--last", 25), ThrowsSwitches = throwsSwitches };
            // The last round is cut to what is left: 12000 wanted acts make rounds of 5000, 5000
            // and 2000, if none fails.
            int length = Math.Min(ActsOfARound, wanted - acts);
            try
            {
                round.Play(length);
            }
            catch (InvalidOperationException failure)
            {
                failures++;
                string switches = throwsSwitches ? " --switches any" : "";
                Console.WriteLine($"FAILED: {failure.Message}\n{failure.InnerException}");
                Console.WriteLine($"Again: clicks --stage {stage.Name} --seed {seed} --acts {length}{switches}");
            }
            // Counts at least one act, so that a round which fails before its first act still
            // brings the loop nearer to its end.
            acts += Math.Max(1, round.Acts);
            unseen.ExceptWith(round.Seen);
            Console.WriteLine(
                $"{acts,9} acts, {failures} failures, {Environment.CpuUsage.TotalTime.TotalSeconds:0} s of the processor; seed {seed}, {stage.Name}");
        }
        Console.WriteLine($"Windows and lessons that never came: {string.Join(", ", unseen)}");
        return failures == 0 ? 0 : 1;
    }
}
