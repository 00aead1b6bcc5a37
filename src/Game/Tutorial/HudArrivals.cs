using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Brings a newcomer the HUD piece by piece, so that he can take in each and read what it is for: none before its turn, however early its
/// owner wants it seen, but at once what a lesson points at. What has come is there for good; an older save has it all.
/// </summary>
internal sealed class HudArrivals(IDataBase db)
{
    /// <summary>Seconds of play from one thing to the next, and how much longer it waits for hands that never rest.</summary>
    private const double Pace = 120, LongestWait = 30;

    /// <summary>In the order in which they begin to matter. What opens with a later tier comes last.</summary>
    private static readonly HudThing[] Order =
    [
        Button<ActivateShopWindowButton>(typeof(ShopWindow)),
        Button<ActivatePrestigeWindowButton>(typeof(PrestigeWindow)),
        Button<ActivateFactoryAdCampaignPanelButton>(typeof(AdsCampaignWindow)),
        Button<ActivateWarehousePanelButton>(typeof(WarehouseUiView)),
        Button<CascadeOfferActivateButton>(typeof(CascadeOfferWindow)),
        Button<ActivatePigBankPanelButton>(typeof(PigBankWindow)),
        Button<ActivateWorkshopButton>(typeof(WorkshopConstructionWindow), typeof(WorkshopWindow)),
        Button<ActivateVipOffer>(typeof(VipClubOfferWindow)),
        Button<ActivatePlayerOfficeInventory>(typeof(PlayerOfficeInventoryWindow)),
        Button<GoToParkButton>(),
        Button<ActivateSpecialDeliveryButton>(typeof(SpecialDeliveryWindow)),
        Button<ActivateDailyPanelButton>(typeof(DailyTaskWindow)),
        Button<ActivateCityEventButton>(typeof(CityEventsWindow)),
        Button<ActivateBattlePassPanelButton>(typeof(BattlePassWindow)),
    ];

    /// <summary>These are there for minutes only, or in the city of an event, and wait for no turn.</summary>
    private static readonly HudThing[] Passing =
    [
        Button<ActivateEventStartOffer>(typeof(EventStartOfferWindow)),
    ];

    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IWelcomeReward _welcome = null!;
    [Inject] private TutorialIndicatorsView _hand = null!;

    private readonly DbValue<bool>[] _toCome =
        [.. Order.Select(thing => new DbValue<bool>(db, $"hudToCome.{thing.Name}", false, SaveType.CityIndependent))];

    private readonly List<(IHudArrival Part, DbValue<bool> IsToCome)> _heldBack = [];
    private readonly HudIntroductions _introductions = new(db, [.. Order, .. Passing]);
    private double _nextTurn;

    /// <summary>Something new is saying what it is for.</summary>
    public bool IsIntroducing => _introductions.IsSpeaking;

    private bool IsTurn => Clock.Time >= _nextTurn
        && (QuietMoment.IsHandAtRest || Clock.Time >= _nextTurn + LongestWait)
        && QuietMoment.HasPlayedForAMoment && QuietMoment.IsScreenFree(_tutorial, _welcome);

    /// <summary>The player has begun to learn: from now on all of it comes in turn.</summary>
    public void BeginAnew()
    {
        _introductions.BeginAnew();
        foreach (var isToCome in _toCome) isToCome.SaveWithNext(true);
        _toCome[^1].Save();
        HoldBack();
    }

    /// <summary>Called once in every scene.</summary>
    public void Begin()
    {
        _introductions.Begin();
        HoldBack();
    }

    /// <summary>Called in every frame.</summary>
    public void Tick()
    {
        BringNext();
        _introductions.Tick(QuietMoment.IsScreenFree(_tutorial, _welcome));
    }

    private void HoldBack()
    {
        _heldBack.Clear();
        foreach (var (thing, isToCome) in Order.Zip(_toCome))
            if (isToCome.Value && thing.Find() is { } part) _heldBack.Add((part, isToCome));
        foreach (var (part, _) in _heldBack) part.IsHeldBack = true;
        _nextTurn = Clock.Time + Pace;
    }

    private void BringNext()
    {
        if (_heldBack.Count == 0) return;
        if (_hand.Missing is { } wanted && PlaceOf(wanted) is >= 0 and var taught) Bring(taught, isTaught: true);
        else if (IsTurn && _heldBack.FindIndex(static held => held.Part.IsWanted) is >= 0 and var next) Bring(next, isTaught: false);
    }

    private static HudThing Button<T>(params Type[] windows) where T : ActivateButtonBase =>
        new(typeof(T).Name, static () => ViewHolder.GetView<T>(), windows);

    private int PlaceOf(SceneObject wanted) => _heldBack.FindIndex(held => held.Part.View.Object == wanted);

    /// <param name="isTaught">The tutor says what it is for; else it soon does so itself.</param>
    private void Bring(int index, bool isTaught)
    {
        var (part, isToCome) = _heldBack[index];
        _heldBack.RemoveAt(index);
        isToCome.Save(false);
        part.IsHeldBack = false;
        if (isTaught) _introductions.Spare(part);
        part.View.Shine();
        _nextTurn = Clock.Time + Pace;
    }
}
