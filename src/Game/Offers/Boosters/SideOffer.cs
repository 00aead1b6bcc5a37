namespace Velmora.Game;

/// <summary>One booster in its round: it waits, is offered for a while, and runs if the player takes it.</summary>
internal abstract class SideOffer(SideOfferType type, BoosterData row)
{
    private int _wholeSeconds;

    /// <summary>Tells the whole seconds of the timer.</summary>
    public event Action<string>? OnTimerChanged;

    public SideOfferType Type => type;

    public abstract BoosterOfferWindow Window { get; }

    /// <summary>It was taken and runs.</summary>
    public bool Activated { get; protected set; }

    public bool CanTick { get; set; } = true;

    /// <summary>Seconds that it has waited, stood in the column, or run.</summary>
    protected float Timer
    {
        get;
        set
        {
            field = value;
            if ((int)value != _wholeSeconds) OnTimerChanged?.Invoke($"{(int)value}");
            _wholeSeconds = (int)value;
        }
    }

    /// <summary>Seconds of the present run.</summary>
    protected int EffectDuration { get; set; } = row.EffectDuration;

    /// <summary>The row of the sheet, or its copy with the limits of the club.</summary>
    protected BoosterData Data { get; private set; } = row;

    protected BoosterData Row { get; } = row;

    [Inject] protected SideOffersPanel Column { get; private set; } = null!;

    protected abstract bool IsConditionMet { get; }

    private bool Showing { get; set; }

    private bool RejectedLastShow { get; set; }

    public void ApplyLimits(IVipClubLimits limits) => Data = LimitedBy(limits);

    public void CheckAppearance()
    {
        if (Activated || Window.Activated) return;
        if (Showing && Timer >= Data.TimeOnScreen) SetShowing(false);
        else if (!Showing && Timer > (RejectedLastShow ? Data.ShowTimeAfterReject : Data.ShowTimeAfterAccept) && IsConditionMet) SetShowing(true);
    }

    public void SetShowing(bool value)
    {
        if (Activated) return;
        Showing = value;
        Timer = 0;
        Column.SetOfferEnabled(type, value);
    }

    public void Tick(float seconds)
    {
        if (!CanTick) return;
        Timer += seconds;
        if (!Showing && !Activated) return;
        float limit = Activated ? EffectDuration : Data.TimeOnScreen;
        if (Timer < limit) Column.ProcessActiveRewardTimer(type, limit - Timer, limit);
        else End();
    }

    /// <summary>Waiting goes on while the player is away.</summary>
    public void PassAbsence(long seconds)
    {
        if (Activated || !CanTick) return;
        Timer += seconds;
        CheckAppearance();
    }

    public void Accept(bool duringAdvert)
    {
        RejectedLastShow = false;
        Start(duringAdvert);
    }

    public void Reject()
    {
        RejectedLastShow = true;
        SetShowing(false);
    }

    public virtual void End()
    {
        Activated = RejectedLastShow = false;
        Column.SetActivatedStatus(type, false);
        SetShowing(false);
    }

    public abstract void FillWindow();

    protected abstract BoosterData LimitedBy(IVipClubLimits limits);

    /// <param name="duringAdvert">The game has yet to hear that the advert for it is over.</param>
    protected abstract void Start(bool duringAdvert);
}
