namespace Velmora.Game;

/// <summary>What a machine that is for sale will bring beyond its first level.</summary>
/// <param name="LineGain">What the machines before it in its line will earn more in a minute.</param>
/// <param name="Income">What it will earn itself in a minute, without a manager, on <see cref="Level"/>.</param>
public readonly record struct MachinePromise(double LineGain, double Income)
{
    /// <summary>Up to here levels cost little beside the machine.</summary>
    public const int Level = 25;

    public Phrase Text => this switch
    {
        { LineGain: > 0 } => Phrase.Of("line.promise.builds", StatsCards.PerMinute(LineGain)),
        { Income: > 0 } => Phrase.Of("income.promise.builds", Level, StatsCards.PerMinute(Income)),
        _ => default,
    };
}
