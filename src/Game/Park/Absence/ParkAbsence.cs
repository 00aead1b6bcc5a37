namespace Velmora.Game;

/// <summary>A time away from the park, and what it is worth. Only whole minutes count.</summary>
/// <param name="LimitMinutes">No more is paid, except while an advert campaign runs.</param>
public readonly record struct ParkAbsence(long Seconds, float LimitMinutes)
{
    /// <param name="perMinute">What the park earns while the player is away.</param>
    /// <param name="bonus">Of the club and of managers.</param>
    public double Plain(double perMinute, double bonus) => perMinute * Math.Min(Minutes, (long)LimitMinutes) * bonus;

    /// <summary>The campaign is still running.</summary>
    public double DuringCampaign(double perMinute, double bonus, double campaignMod) => perMinute * campaignMod * Minutes * bonus;

    /// <param name="during">Minutes from the last visit to the end of the campaign.</param>
    /// <param name="after">Minutes from that end until now.</param>
    public double AfterCampaign(double perMinute, double bonus, double campaignMod, long during, long after)
    {
        during = Math.Clamp(during, 0, Minutes);
        double plain = Seconds < LimitMinutes * 60 ? Math.Min(Math.Abs(after), Minutes) : Math.Max(LimitMinutes - during, 0);
        return perMinute * campaignMod * during + perMinute * plain * bonus;
    }

    private long Minutes => Seconds / 60;
}
