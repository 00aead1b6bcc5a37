using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public partial class ActivateButtonsHolder
{
    /// <summary>The width of money and dock, which stay in the middle of a wide window, and how high the dock and the row above it stand.</summary>
    protected const float Width = BesideDock.Frame, Dock = 34, Row = 262;

    /// <summary>How far from the edge things stand that lie between the two columns.</summary>
    private const float Inside = 180;

    /// <summary>Where the columns and the row of offers begin, and how far from the right edge.</summary>
    private const float Top = 192, Edge = 16;

    /// <summary>So that a column does not reach the tasks above the dock, it goes on beside itself, below the row of offers.</summary>
    private static readonly Func<int, Vector2>
        FromTheLeft = Places(6, new(0, -170), next: new(162, -170)), FromTheRight = Places(6, new(0, -170), next: new(-162, -170));

    /// <summary>What belongs to a part of the game that the player has yet to reach is hidden until its owner shows it.</summary>
    public virtual void Build(Area area)
    {
        _cityEventType = area.Theme.City;
        _currencyBgImage = area.Plate("hud/shade").Across(0, 0, 0);
        AddOffers(area);
        AddEventOffers(area);
        Add(area.HudButton("menu/settings").At(36, 30, from: Corner.TopRight).Hint("head.settings"), new ActivateSettingsWindow());
        Add(area.HudButton("sign/cheats").At(Inside, 370, from: Corner.TopRight), new ActivateCheatsWindowButton()).SetVisible(false);
        _currencyPanel = area.Add<CurrencyPanelView>().At(0, 0, Width, 0, Corner.Top);
    }

    /// <summary>Adds a feature's own button to a side of the HUD, hidden until the feature shows it.</summary>
    public T AddButton<T>(HudPlace place, string icon) where T : ActivatePanelSimpleButton, new()
    {
        var among = _places[place];
        var tile = place is HudPlace.Offers or HudPlace.EventOffers ? among.SmallTile(icon, iconSize: 92, top: 4) : among.HudTile(icon);
        var button = new T();
        if (button is ButtonWithAttentionSticker calling) calling.AttentionSticker = tile.Badge("");
        Add(tile, button).Initialize();
        button.SetVisible(false);
        return button;
    }

    /// <summary>Adds what a game within the game shows in place of the HUD. It is hidden at first, and lies under all windows.</summary>
    public T AddInItsPlace<T>() where T : Component, ILayout, new()
    {
        var layout = Games.Add<T>().Inset().Hidden();
        layout.Object.Add<ArrivesWithPlace>();
        ViewHolder.AddView(layout, 0);
        return layout;
    }

    protected T Add<T>(HudTile tile) where T : ButtonWithAttentionSticker, new() => Add(tile, new T { AttentionSticker = tile.Badge("") });

    protected T Add<T>(Component part, T button) where T : ActivateButtonBase => Keep(part.Object.Add(button));

    protected T Keep<T>(T button) where T : ActivateButtonBase
    {
        _activateButtons.Add(button);
        return button;
    }

    /// <summary>Puts a part into the row above the dock, or into another above that; see there for what it does in a wide window.</summary>
    /// <param name="x">Counted from where the dock begins.</param>
    protected static T OverDock<T>(T part, float x, float y = Row, float foot = Dock, float needed = BesideDock.Usual) where T : Component
    {
        part.At(x, y, from: Corner.BottomLeft);
        part.Object.Add(new BesideDock { OverDock = new Vector2(x, y), Foot = foot, Width = part.Rect.Size.X, Needed = needed });
        return part;
    }

    private void AddOffers(Area area)
    {
        _offers = Group(area, "offers").Inset();
        var left = _places[HudPlace.Left] = Line(_offers, HudTile.Size, FromTheLeft).At(18, Top, from: Corner.TopLeft);
        var pigBank = left.HudTile("offer/pigbank").Hint("about.pigbank.hud", name: "head.pig.bank");
        Add<ActivatePigBankPanelButton>(pigBank).SetVisible(false);
        Add<ActivateDailyPanelButton>(left.HudTile("event/dailytasks", iconSize: 96, top: 6).Hint("about.daily.hud", name: "daily.head"))
            .SetVisible(false);
        var idleTransport = left.HudTile("menu/idletransport", "asleep.hud", top: 6).Hint("about.asleep.hud");
        AddLater<IdleTransportButton>(idleTransport);
        AddLater<ActivateCrossPromoWindowButton>(left.HudTile("offer/promotion").Hint("head.crosspromo"));
        _sideOffersPanel = left.Add<SideOffersPanel>(); // after those that stay
        var right = _places[HudPlace.Right] = Line(_offers, HudTile.Size, FromTheRight).At(Edge, Top, from: Corner.TopRight);
        Add<ActivateCityEventButton>(right.HudTile("event/space", iconSize: 104, top: 2).Hint("about.city.hud")).SetVisible(false);
        _battlePass = right.HudTile("event/battlepass", iconSize: 98, top: 6).Hint("about.pass.hud", name: "pass.head");
        Add<ActivateBattlePassPanelButton>(_battlePass).SetVisible(false);
        var row = _places[HudPlace.Offers] = Line(_offers, HudTile.Size, Places(6, new(-150, 0), next: new(-300, -170)))
            .At(Edge, Top, from: Corner.TopRight);
        row.Get<HudLine>()!.Crossing = right.Get<HudLine>();
        _inEveryCity.Add((_sideOffersPanel.Object, HudPlace.Left, HudPlace.EventLeft));
        _inEveryCity.Add((pigBank.Object, HudPlace.Left, HudPlace.EventRight));
        _inEveryCity.Add((idleTransport.Object, HudPlace.Left, HudPlace.EventLeft));
    }

    /// <summary>The goal stands between the way out and the leaderboard. Offers lie above the dock, and leave the city's landmarks free.</summary>
    private void AddEventOffers(Area area)
    {
        const float EventTop = 150;
        _eventOffers = Group(area, "event offers").Inset();
        var left = _places[HudPlace.EventLeft] = Line(_eventOffers, HudTile.Size, FromTheLeft).At(18, EventTop);
        var right = _places[HudPlace.EventRight] = Line(_eventOffers, HudTile.Size, FromTheRight).At(18, EventTop, from: Corner.TopRight);
        AddLater<LeaveEventButton>(left.HudTile("event/leave", "leave.hud", iconSize: 94, top: 8).Hint("about.leave.hud"));
        var leaderboard = right.HudTile("event/leaderboard", iconSize: 98, top: 6);
        AddLater<ActivateLeaderboardButton>(leaderboard.Hint("about.leaderboard.hud", name: "head.leaderboard.events"));
        Keep(_eventOffers.Add<CityEventsProgressBar>().At(0, EventTop - 4, from: Corner.Top).Hidden());
        var row = _places[HudPlace.EventOffers] = OverDock(Line(_eventOffers, 122, Places(3, new(134, 0), next: new(134, 316))), 654);
        var manager = row.SmallTile("offer/event", iconSize: 92, top: 4);
        AddLater<ActivateEventStartOffer>(manager.Hint("about.citymanager.hud", name: "StartOfferEvents.name"));
        AddLater<ActivateSetEventOfferButton>(row.SmallTile("offer/event", iconSize: 92, top: 4).Hint("SetEvent.desc"));
    }

    private void AddLater<T>(HudTile tile) where T : ActivatePanelSimpleButton, new() => Add(tile, new T()).SetVisible(false);

    private static Area Group(Area area, string name)
    {
        var group = area.Box(name);
        group.Object.Add<HudGroup>();
        return group;
    }

    /// <summary>It is as large as one of its buttons.</summary>
    private static Area Line(Area offers, float size, Func<int, Vector2> placeAt)
    {
        var line = Group(offers, "line").Sized(size, size);
        line.Object.Add(new HudLine { PlaceAt = placeAt });
        return line;
    }

    /// <summary>Where the buttons of a line stand: so many one after the other, and all others in a second line that begins elsewhere.</summary>
    private static Func<int, Vector2> Places(int most, Vector2 step, Vector2 next) =>
        place => place < most ? step * place : next + step * (place - most);
}
