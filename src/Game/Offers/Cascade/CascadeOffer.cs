namespace Velmora.Game;

/// <summary>One cascade: its steps, whether it runs, and how far the player has come.</summary>
public sealed class CascadeOffer(IDataBase db, CascadeOffersData row, IAnalyticsController analytics)
{
    /// <summary>From this step on the first cascade has rewards for the workshop, which comes with this tier.</summary>
    private const int WorkshopStep = 16, WorkshopTier = 3;

    private readonly DbValue<CascadeOfferSnapshot> _saved = new(db, "cascadeOffer." + row.OfferId, new(), SaveType.CityIndependent);

    public event Action? Changed;

    public string ID => row.OfferId;

    public CascadeOfferRewardsData[] Steps => row.RewardsData;

    public CascadeOfferSnapshot Snapshot => _saved.Value;

    public GameTimestamp? End => Snapshot.EndTime?.WithGrace();

    /// <summary>Null when all are taken.</summary>
    public CascadeOfferRewardsData? NextStep => Array.Find(Steps, step => step.Number == Snapshot.ProgressNumber + 1);

    private string EventName => ID.ToLowerInvariant() + " action";

    /// <summary>0 for a step that asks for none.</summary>
    public int TierOf(CascadeOfferRewardsData step) => ID == "Starter" && step.Number == WorkshopStep ? WorkshopTier : 0;

    public void Activate(DateTime startDate, GameTimestamp endTime)
    {
        _saved.Value = new() { StartDate = startDate, EndTime = endTime, IsActivated = true };
        Save();
        analytics.OnCascadeOfferStart(EventName);
    }

    public void ClaimReward()
    {
        Snapshot.ProgressNumber++;
        Save();
        analytics.OnCascadeOfferRewardClaim(EventName, Snapshot.ProgressNumber);
    }

    /// <summary>Ends it when its last step is taken or its time is up.</summary>
    public void TryDeactivate()
    {
        bool isOver = Snapshot.ProgressNumber >= Steps[^1].Number || End?.IsBefore(GameTime.Now) == true;
        if (!Snapshot.IsActivated || !isOver) return;
        Snapshot.ProgressNumber = 0;
        Snapshot.IsActivated = false;
        Snapshot.IsPurchasedOrExpired = true;
        Save();
    }

    /// <summary>As if it had never run.</summary>
    public void Reset()
    {
        _saved.Value = new();
        Save();
    }

    public void Save()
    {
        _saved.Save();
        Changed?.Invoke();
    }
}
