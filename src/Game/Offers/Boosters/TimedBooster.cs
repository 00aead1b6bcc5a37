namespace Velmora.Game;

/// <summary>A booster that lasts for a while. Its end is saved, so it outlives a restart; crystals buy it, or prolong it once.</summary>
internal abstract class TimedBooster(SideOfferType type, BoosterData row, BoosterData? hardRow, DbValue<OffersSnapshot> saved) : SideOffer(type, row)
{
    /// <summary>Its id in the catalogue; null while it is not sold for crystals.</summary>
    public string? HardOfferId => hardRow?.RewardedID;

    public (float Remaining, int HardDuration, bool DoubleTimeUsed) Timers =>
        (Activated ? EffectDuration - Timer : 0, HardDuration, DoubleTimeUsed);

    /// <summary>Seconds that managers and the office add.</summary>
    protected virtual int EffectBonuses => 0;

    protected OffersSnapshot Saved => saved.Value;

    /// <summary>Ticks of the network's clock.</summary>
    protected abstract ref long SavedEnd { get; }

    /// <inheritdoc cref="OffersSnapshot.SpeedUpJustSet"/>
    protected abstract ref bool JustSet { get; }

    /// <summary>Crystals were spent on the present run.</summary>
    protected abstract ref bool DoubleTimeUsed { get; }

    private int Duration => Data.EffectDuration + EffectBonuses;

    private int HardDuration => (hardRow?.EffectDuration ?? 0) + EffectBonuses;

    public override void FillWindow() => ((TimedBoosterWindow)Window).SetTime(Duration);

    public void StartForCrystals()
    {
        DoubleTimeUsed = true;
        Begin(Activated ? EffectDuration - (int)Timer + hardRow!.EffectDuration : HardDuration);
    }

    /// <summary>Runs until the saved end, or stops if that has passed.</summary>
    /// <param name="advertSeconds">The time of an advert, which the booster does not lose.</param>
    public void Restore(long advertSeconds)
    {
        if (advertSeconds > 0 && !JustSet) SavedEnd += advertSeconds * TimeSpan.TicksPerSecond;
        if (advertSeconds > 0) JustSet = false;

        // A clock that was set back does not make it last longer than any run can.
        long now = GameTime.Now.NetworkTime, longest = (Duration + HardDuration + 1) * TimeSpan.TicksPerSecond;
        SavedEnd = Math.Min(SavedEnd, now + longest);
        int left = (int)Math.Max((SavedEnd - now) / TimeSpan.TicksPerSecond, 0);
        if (left > 0) Run(left, Math.Max(left, Activated ? EffectDuration : Duration));
        else if (Activated) End();
        else DoubleTimeUsed = false;
        saved.Save();
    }

    public override void End()
    {
        if (Activated) SetEffect(false, 0);
        DoubleTimeUsed = false;
        saved.Save();
        base.End();
    }

    protected override void Start(bool duringAdvert)
    {
        JustSet = duringAdvert;
        Begin(Duration);
    }

    protected abstract void SetEffect(bool isOn, float seconds);

    private void Begin(int seconds)
    {
        SavedEnd = GameTime.Cache().AddSeconds(seconds + 1).NetworkTime;
        saved.Save();
        Run(seconds, seconds);
        AudioController.CallTrigger(AudioController.UpgradeButtonClickTrigger);
    }

    private void Run(int left, int full)
    {
        EffectDuration = full;
        Timer = full - left;
        Activated = CanTick = true;
        Column.SetOfferEnabled(Type, true);
        Column.SetActivatedStatus(Type, true);
        Column.ProcessActiveRewardTimer(Type, left, full);
        SetEffect(true, left);
    }
}
