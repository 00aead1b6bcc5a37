using Velmora.Engine;

namespace Velmora.Game;

public partial class ActivateButtonsHolder
{
    public virtual void Build(Area area)
    {
        _currencyBgImage = area.Plate("hud/shade").Across(0, 0, 0);
        _offers = area.Box("offers").Inset();
        var left = _offers.Column(36).At(18, 196, HudTile.Size);
        left.Add<SideOffersPanel>();
        Add<ActivatePigBankPanelButton>(left.HudTile("offer/pigbank"));
        Add<ActivateDailyPanelButton>(left.HudTile("event/dailytasks", iconSize: 96, top: 6));
        var right = _offers.Column(34).At(16, 190, HudTile.Size, from: Corner.TopRight);
        Add<ActivateCityEventButton>(right.HudTile("event/space", iconSize: 104, top: 2));
        Add<ActivateBattlePassPanelButton>(right.HudTile("event/battlepass", iconSize: 98, top: 6));
        Add(area.HudButton("menu/settings").At(36, 30, from: Corner.TopRight), new ActivateSettingsWindow());
        _currencyPanel = area.Add<CurrencyPanelView>().Inset();
    }

    protected void Add<T>(HudTile tile) where T : ButtonWithAttentionSticker, new() => Add(tile, new T { AttentionSticker = tile.Badge("") });

    protected void Add(Component part, ActivateButtonBase button) => _activateButtons.Add(part.Object.Add(button));

    protected void Keep(ActivateButtonBase button) => _activateButtons.Add(button);
}
