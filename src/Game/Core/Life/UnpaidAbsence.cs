namespace Velmora.Game;

/// <summary>
/// The time away that a place has yet to pay for. It is saved as the last visit, which is that long ago and moves on only while somebody is
/// there: so every absence is paid once, however the game ends. What the place earns by itself in an open window that nobody touches is taken
/// off, but never more than that time could have brought.
/// </summary>
/// <param name="worth">What a time pays that has just ended.</param>
internal sealed class UnpaidAbsence(Func<TimeSpan, double> worth)
{
    private TimeSpan _time;
    private Earnings _earned;
    private double _worth;

    /// <summary>What has come in since a touch.</summary>
    private (GameTimestamp Touch, double Amount) _income;

    public long Seconds => (long)_time.TotalSeconds;

    /// <summary>What the player has been offered for it stays, also when a bonus ends before he takes it.</summary>
    public double Worth => _worth = Math.Max(_worth, worth(_time));

    /// <summary>What the place still owes, if the reward is taken so many times. Less than a coin is nothing.</summary>
    public double Reward(int times = 1)
    {
        double reward = times * Worth - (times > 1 ? _earned.Total : _earned.OffPlain);
        return reward < 1 ? 0 : reward;
    }

    /// <summary>
    /// Somebody who comes back can still get as much as the shortest absence brings that is paid at all: if nothing else, for an advert.
    /// Members of the club watch none; for them the time is worth more from the start.
    /// </summary>
    /// <param name="shortest">Seconds.</param>
    public bool IsWorthAGreeting(int shortest) => Reward(AdController.AdsEnabled ? 2 : 1) >= Math.Max(worth(TimeSpan.FromSeconds(shortest)), 1);

    /// <summary>What is to be saved now.</summary>
    public (GameTimestamp LastVisit, Earnings Earned) Note()
    {
        var (time, earned) = Presence.IsAway ? Since(Presence.LastTouch) : (_time, _earned);
        return (GameTime.Now.AddTicks(-time.Ticks), earned);
    }

    /// <summary>The player comes back to a place that was closed or hidden since it was noted.</summary>
    public void ComeBack(GameTimestamp lastVisit, Earnings earned) => (_time, _earned) = (new TimeSpan(GameTime.TicksSince(lastVisit)), earned);

    /// <summary>The player touches the open window again.</summary>
    public void ComeBack(GameTimestamp leftAt) => (_time, _earned) = Since(leftAt);

    public void Settle() => (_time, _earned, _worth) = (default, default, 0);

    /// <summary>The place has earned something by itself.</summary>
    public void Earn(double amount) => _income = (Presence.LastTouch, amount + IncomeSince(Presence.LastTouch));

    private (TimeSpan Time, Earnings Earned) Since(GameTimestamp leftAt)
    {
        var time = _time + new TimeSpan(GameTime.Now.OSStartCreationTime - leftAt.OSStartCreationTime);
        return (time, _earned.With(IncomeSince(leftAt), Math.Max(worth(time) - Worth, 0)));
    }

    private double IncomeSince(GameTimestamp touch) => _income.Touch == touch ? _income.Amount : 0;
}
