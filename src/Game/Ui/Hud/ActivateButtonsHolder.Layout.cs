using Velmora.Engine;

namespace Velmora.Game;

public partial class ActivateButtonsHolder
{
    /// <summary>What belongs to a part of the game that the player has yet to reach is hidden until its owner shows it.</summary>
    public virtual void Build(Area area)
    {
        _currencyBgImage = area.Plate("hud/shade").Across(0, 0, 0);
        _offers = area.Box("offers").Inset();
        var left = Column(_offers, Corner.TopLeft);
        _sideOffersPanel = left.Add<SideOffersPanel>();
        Add<ActivatePigBankPanelButton>(left.HudTile("offer/pigbank")).SetVisible(false);
        Add<ActivateDailyPanelButton>(left.HudTile("event/dailytasks", iconSize: 96, top: 6)).SetVisible(false);
        AddLater<IdleTransportButton>(left, "menu/idletransport");
        AddLater<ActivateCrossPromoWindowButton>(left, "offer/promotion");
        var right = Column(_offers, Corner.TopRight);
        Add<ActivateCityEventButton>(right.HudTile("event/space", iconSize: 104, top: 2)).SetVisible(false);
        Add<ActivateBattlePassPanelButton>(right.HudTile("event/battlepass", iconSize: 98, top: 6)).SetVisible(false);
        Add<ActivateDiceGameButton>(right.HudTile("event/dice")).SetVisible(false);
        AddLater<ActivateWeekOfferButton>(right, "offer/week");
        AddLater<ActivateWorkshopCampaignOffer>(right, "offer/workshop");
        AddLater<ActivateParkCampaignOffer>(right, "offer/campaign");

        _eventOffers = area.Box("event offers").Inset();
        var eventLeft = Column(_eventOffers, Corner.TopLeft);
        AddLater<ActivateEventStartOffer>(eventLeft, "offer/event");
        AddLater<ActivateSetEventOfferButton>(eventLeft, "offer/event");
        AddLater<ActivateLegendaryEventOfferButton>(eventLeft, "offer/legendary");
        var eventRight = Column(_eventOffers, Corner.TopRight);
        AddLater<ActivateLeaderboardButton>(eventRight, "event/leaderboard");
        AddLater<LeaveEventButton>(eventRight, "event/leave");

        Add(area.HudButton("menu/settings").At(36, 30, from: Corner.TopRight), new ActivateSettingsWindow());
        _currencyPanel = area.Add<CurrencyPanelView>().Inset();
    }

    protected T Add<T>(HudTile tile) where T : ButtonWithAttentionSticker, new() => Add(tile, new T { AttentionSticker = tile.Badge("") });

    protected T Add<T>(Component part, T button) where T : ActivateButtonBase => Keep(part.Object.Add(button));

    protected T Keep<T>(T button) where T : ActivateButtonBase
    {
        _activateButtons.Add(button);
        return button;
    }

    private void AddLater<T>(Area column, string icon) where T : ActivatePanelSimpleButton, new() => Add(column.HudTile(icon), new T()).SetVisible(false);

    private static Area Column(Area offers, Corner side) =>
        side == Corner.TopLeft ? offers.Column(36).At(18, 196, HudTile.Size) : offers.Column(34).At(16, 190, HudTile.Size, from: side);
}
