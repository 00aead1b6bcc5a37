/*
 * Builds a wide button that advertises the club, and lets its owner set the callback, the sale
 * sign, the time and the promise. It starts hidden, with no sale sign and an empty time, so the
 * owner has to call SetActive(true) before it can be seen.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Leads from a window with an advert to the club that does without them, or gives coupons for them.</summary>
public sealed class VipClubOfferBanner : Component, ILayout
{
    public const float Height = 140;

    private const string Club = "banner/violet", TicketsClub = "banner/blue";

    [SceneData] private Button _button = null!;
    [SceneData] private TextLabel _promise = null!;
    [SceneData] private Sign _sale = null!, _time = null!;

    public void Build(Area area)
    {
        _button = area.Sized(916, Height).PlateButton(Club, out var banner).Inset();
        banner.AsRow(Gap.Medium, new Padding(Gap.Large, Gap.Large, 0, 12));
        banner.Icon("offer/vip", 118);
        var texts = banner.Column(Gap.Tight).Fill();
        texts.Text("button/violet", "vip.back.window", TextSize.Large, TextAlign.Left);
        _promise = texts.Text("tag", "description.vip.back.window", TextSize.Body, TextAlign.Left);
        _time = banner.Timer("", Tint.Violet);
        _sale = banner.Deal("sale.vip.back.window").At(Gap.Medium, -44, from: Corner.TopRight);
        SetSale(false);
        area.Hidden();
    }

    public void SetActive(bool state) => Object.SetActive(state);

    public void SetBannerCallback(Action callback) => _button.Clicked.Add(callback);

    public void SetSale(bool state) => _sale.Object.SetActive(state);

    public void SetTimeText(string text) => _time.Text = text;

    /// <param name="ticketsADay">0 for a club that does away with adverts instead.</param>
    public void ShowPromise(int ticketsADay)
    {
        // Plate and text have to follow the same test: 3 tickets a day give the blue plate and a
        // text with that number, 0 gives the violet plate and the text that Build starts with.
        _button.Face!.Sprite = Get<Area>()!.Theme.Sprite(ticketsADay > 0 ? TicketsClub : Club);
        _promise.Say(ticketsADay > 0 ? Phrase.Of("vip.club.coupons", Money.AdTickets(ticketsADay)) : "description.vip.back.window");
    }
}
