namespace Velmora.Game;

/// <summary>What a place has earned in an open window that nobody touched, as far as it is taken off the reward for that time.</summary>
/// <param name="OffPlain">No more than the time is worth.</param>
/// <param name="Beyond">No more than that again: it only lowers what the reward brings if it is taken twice.</param>
internal readonly record struct Earnings(double OffPlain, double Beyond)
{
    public double Total => OffPlain + Beyond;

    public Earnings With(double income, double worth) => new(OffPlain + Math.Min(income, worth), Beyond + Math.Clamp(income - worth, 0, worth));
}
