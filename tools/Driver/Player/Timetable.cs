namespace Velmora.Driver;

/// <summary>When a player comes and for how long: at about the same hours every day, never at night, and never quite on time.</summary>
internal sealed class Timetable(Manner manner)
{
    private const double FirstHour = 8, LastHour = 21;

    /// <summary>Hours by which the player may be early or late.</summary>
    private const double Leeway = .75;

    /// <summary>The share by which a sitting may be shorter or longer than usual.</summary>
    private const double Whim = .3;

    private readonly Random _chance = new(manner.Seed);

    /// <summary>Seconds. The first sitting of a new game is three times as long.</summary>
    public double SittingLength { get; private set; } = 3 * manner.SittingMinutes * 60;

    /// <summary>Plans the next sitting, and tells when it begins.</summary>
    public DateTime Next(DateTime now)
    {
        SittingLength = manner.SittingMinutes * 60 * (1 + Spread(Whim));
        double step = (LastHour - FirstHour) / Math.Max(manner.SittingsADay - 1, 1);
        var usual = from day in (int[])[0, 1, 2]
                    from sitting in Enumerable.Range(0, manner.SittingsADay)
                    select now.Date.AddDays(day).AddHours(FirstHour + sitting * step);
        return usual.First(time => time > now.AddHours(2 * Leeway)).AddHours(Spread(Leeway));
    }

    private double Spread(double most) => most * (2 * _chance.NextDouble() - 1);
}
