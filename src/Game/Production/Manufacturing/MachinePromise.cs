namespace Velmora.Game;

/// <summary>What a machine that is for sale will bring beyond its first level.</summary>
/// <param name="LineGain">What the machines before it in its line will earn more in a minute.</param>
/// <param name="Growth">What it earns on <see cref="Level"/>, as a multiple of the first.</param>
public readonly record struct MachinePromise(double LineGain, double Growth)
{
    /// <summary>Up to here levels cost little beside the machine.</summary>
    public const int Level = 25;

    public Phrase Text => this switch
    {
        { LineGain: > 0 } => Phrase.Of("line.promise.builds", StatsCards.PerMinute(LineGain)),
        { Growth: > 1 } => Phrase.Of("growth.promise.builds", Level, Multiplier.Always(Growth)),
        _ => default,
    };
}
