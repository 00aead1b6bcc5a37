namespace Velmora.Game;

/// <summary>
/// The time away that a place has yet to pay for. It is saved as the last visit, which is that long ago and moves on only while the player
/// is there: so every absence is paid once, however the game ends. What the place earns by itself in an open window without a touch is taken
/// off, but never more than that time is worth.
/// </summary>
/// <param name="worth">What a time pays that has just ended.</param>
internal sealed class UnpaidAbsence(Func<TimeSpan, double> worth)
{
    private TimeSpan _time;
    private double _earned, _worth;

    /// <summary>What has come in since a touch.</summary>
    private (GameTimestamp Touch, double Amount) _income;

    public long Seconds => (long)_time.TotalSeconds;

    /// <summary>What the player has been offered for it stays, also when a bonus ends before the reward is taken.</summary>
    public double Worth => _worth = Math.Max(_worth, worth(_time));

    /// <summary>What the place still owes, if the reward is taken so many times. Less than a coin is nothing.</summary>
    public double Reward(int times = 1)
    {
        double reward = times * Worth - _earned;
        return reward < 1 ? 0 : reward;
    }

    /// <summary>What is to be saved now.</summary>
    public (GameTimestamp LastVisit, double EarnedSince) Note()
    {
        var (time, earned) = Presence.IsAway ? Since(Presence.LastTouch) : (_time, _earned);
        return (GameTime.Now.AddTicks(-time.Ticks), earned);
    }

    /// <summary>The player comes back to a place that was closed or hidden since it was noted.</summary>
    public void ComeBack(GameTimestamp lastVisit, double earnedSince) =>
        (_time, _earned) = (new TimeSpan(GameTime.TicksSince(lastVisit)), earnedSince);

    /// <summary>The player touches the open window again.</summary>
    public void ComeBack(GameTimestamp leftAt) => (_time, _earned) = Since(leftAt);

    public void Settle() => (_time, _earned, _worth) = (default, 0, 0);

    /// <summary>The place has earned something by itself.</summary>
    public void Earn(double amount) => _income = (Presence.LastTouch, amount + IncomeSince(Presence.LastTouch));

    private (TimeSpan Time, double Earned) Since(GameTimestamp leftAt)
    {
        var time = _time + new TimeSpan(GameTime.Now.OSStartCreationTime - leftAt.OSStartCreationTime);
        return (time, _earned + Math.Min(IncomeSince(leftAt), Math.Max(worth(time) - Worth, 0)));
    }

    private double IncomeSince(GameTimestamp touch) => _income.Touch == touch ? _income.Amount : 0;
}
