/*
 * Runs a sale of materials in a cycle of idle, on sale and on cooldown, kept in one saved
 * snapshot. Show starts a sale; End closes it, reached from a purchase, from the check each
 * second, or from Start when the time ran out while the game was closed. Refresh then copies the
 * snapshot to the banner, the HUD button and the window. The cooldown needs no closing step, as it
 * lapses by the clock. AcquireDatabase has to come before Start, which already reads the snapshot.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Sells materials for some hours after the player has taken an order that needs more of them; then it rests.</summary>
public sealed class WorkshopCampaignFamily : OfferFamily
{
    public const string SmallOffer = "WorkshopMaterialOffer", BigOffer = "WorkshopMaterialOfferBig";

    [Inject] private IGetManager _managers = null!;
    [Inject] private ActivateButtonsHolder _hud = null!;
    [Inject] private WorkshopCampaignOfferWindow _window = null!;

    private DbValue<WorkshopCampaignSnapshot> _saved = null!;
    private OfferBanner _card = null!;
    private ActivateWorkshopCampaignOffer _button = null!;
    /// <summary>
    /// Null until the cheat label hands over its writer, so the text is built only when something
    /// shows it.
    /// </summary>
    private Action<string>? _writeCooldown;

    private WorkshopCampaignSnapshot State => _saved.Value;

    private BasicGameData.WorkshopCampaign Settings => Data.BasicGameData[0].WorkshopCampaignData;

    /// <summary>
    /// Falls back to the small offer while no ID is saved, so that the lookup in SpecialOffers has
    /// a key.
    /// </summary>
    private string OfferId => string.IsNullOrEmpty(State.CurrentOfferID) ? SmallOffer : State.CurrentOfferID;

    /// <summary>
    /// Less than one second left counts as over; a sale without an end time does not run out.
    /// </summary>
    private bool IsTimeUp => State is { Activated: true, EndTime: { } end } && GameTime.Now.SecondsUntil(end) < 1;

    public static BannerLook LookOf(IEnumerable<Prize> prizes) =>
        new("material.workshop.head", "offer/workshop", Tint.Teal) { Props = ("material/wood", "material/bricks"), Rewards = [.. prizes] };

    public override void AcquireDatabase(IDataBase db) => _saved = new(db, "shop.workshopCampaign", new(), SaveType.CityDependent);

    public override void Start()
    {
        _card = Window.AddBanner<OfferBanner>();
        _card.SetBgButtonCallback(_window.Activate);
        _button = _hud.AddButton<ActivateWorkshopCampaignOffer>(HudPlace.Offers, "offer/workshop")
            .Hint("material.workshop.desc", name: "material.workshop.head");
        _button.SetButtonCallback(_window.Activate);
        _window.SetOnOpenCallBack(static () => AnnouncedOffers.Add(SmallOffer));
        if (IsTimeUp) End();
        else Refresh();
        // Both sizes share the handlers; IsOnSale lets through the one that is running.
        Sell(PurchaseAmountType.WorkshopMaterialOffer, Buy, IsOnSale);
        Sell(PurchaseAmountType.WorkshopMaterialOfferBig, Buy, IsOnSale);
        AtSessionStart(SessionSlot.WorkshopCampaign, AnnounceAtStart);
        AddCheats(
            new ButtonCheatItem("Reset workshopCamp. end time", EndSoon),
            new ButtonCheatItem("Reset workshopCamp. cd time", EndCooldownSoon),
            new LabelCheatItem("workshopCamp. cd time", write => _writeCooldown += write));
    }

    public override void EverySecond()
    {
        if (IsTimeUp) End();
        if (State.IsOnCooldown) _writeCooldown?.Invoke($"{Phrase.Time(GameTime.Now.SecondsUntil(State.CooldownTime!.Value))}");
    }

    public override PanelBase? FindUnannounced() => State.Activated && !AnnouncedOffers.Contains(SmallOffer) ? _window : null;

    /// <summary>Begins the campaign, unless it runs or rests.</summary>
    public void Show(bool isBig)
    {
        if (InEventCity || State.Activated || State.IsOnCooldown) return;
        State.CurrentOfferID = isBig ? BigOffer : SmallOffer;
        State.EndTime = GameTime.Now.AddHours(Settings.AvailableTime);
        State.CooldownTime = null;
        State.Activated = State.IsExpress = true;
        _saved.Save();
        // Opening the window leaves this mark, under the small ID for either size. If it stayed,
        // FindUnannounced would pass over the new campaign.
        AnnouncedOffers.Remove(SmallOffer);
        Refresh();
    }

    private void Refresh()
    {
        _card.SetVisible(State.Activated);
        _button.SetVisible(State.Activated);
        if (!State.Activated) return;

        var prizes = new OfferPrizes(Data, _managers.GetManagerByID).Of(Data.SpecialOffers[OfferId]);
        Shop.Register(OfferId, _card);
        _card.Show(LookOf(prizes));
        _card.SetOfferId(OfferId);
        _card.SetEndTime(State.EndTime);
        _button.SetEndTime(State.EndTime);
        _window.Show(OfferId, prizes, State.IsExpress);
        _window.SetEndTime(State.EndTime);
    }

    private bool IsOnSale(ShopOfferData offer) => State.Activated && offer.ItemID == OfferId;

    private void Buy(Purchase purchase)
    {
        var payout = Payout.From(new("offer", "workshop offer", purchase.Id));
        payout.Add(Data.SpecialOffers[purchase.Id]);
        payout.Show(purchase);
        // One purchase ends the sale, whatever time was left.
        End();
    }

    /// <summary>
    /// The cooldown counts from this moment, not from the planned end: with 24 hours of cooldown, a
    /// sale that ran out at 10:00 but is noticed at 18:00 rests until 18:00 the next day.
    /// </summary>
    private void End()
    {
        Log.EmptyTraceLog("Workshop campaign is over and it's now on cooldown");
        State.Activated = false;
        State.EndTime = null;
        State.CooldownTime = GameTime.Now.AddHours(Settings.CooldownTimeHours);
        _saved.Save();
        Refresh();
        _window.CloseWithoutAdvert();
    }

    private void EndSoon()
    {
        if (!State.Activated)
        {
            Journal.Error("Workshop campaign is not activated");
            return;
        }
        // Leaves the ending to EverySecond. Refresh has to follow because the views were handed
        // the old end time.
        State.EndTime = GameTime.Now.AddSeconds(5);
        _saved.Save();
        Refresh();
    }

    private void EndCooldownSoon()
    {
        if (!State.IsOnCooldown)
        {
            Journal.Error("Workshop campaign is not on cooldown");
            return;
        }
        // Nothing that Refresh shows depends on the cooldown, so saving is enough.
        State.CooldownTime = GameTime.Now.AddSeconds(10);
        _saved.Save();
    }
}

/// <summary>Opens the offer of materials from the HUD.</summary>
public sealed class ActivateWorkshopCampaignOffer : TimedOfferButton;
