using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Leads from a window with an advert to the club that does without them. While nobody sells the club it stays hidden.</summary>
public sealed class VipClubOfferBanner : Component, ILayout
{
    private const string Club = "banner/violet", TicketsClub = "banner/blue";

    [SceneData] private Button _button = null!;
    [SceneData] private Sign _sale = null!, _time = null!;
    private bool _isWanted, _leadsSomewhere;

    public void Build(Area area)
    {
        _button = area.Sized(916, 140).PlateButton(Club, out var banner).Inset();
        banner.Icon("offer/vip", 118).At(26, -4);
        banner.Text("button/violet", "vip.back.window", 46, TextAlign.Left).At(166, 18, 400, 52);
        banner.Text("tag", "description.vip.back.window", 29, TextAlign.Left).At(166, 76, 460, 34);
        _time = banner.Timer("", Tint.Violet).At(34, 36, from: Corner.TopRight);
        _sale = banner.Sticker("sale.vip.back.window", textSize: 35).At(22, -26, from: Corner.TopRight).Turned(4);
        SetSale(false);
        SetActive(false);
    }

    public void SetActive(bool state)
    {
        _isWanted = state;
        _button.Object.SetActive(state && _leadsSomewhere);
    }

    public void SetBannerCallback(Action callback)
    {
        _button.Clicked.Add(callback);
        _leadsSomewhere = true;
        SetActive(_isWanted);
    }

    public void SetSale(bool state) => _sale.Object.SetActive(state);

    public void SetTimeText(string text) => _time.Text = text;

    public void SetVipClubTicketsState(bool state) => _button.Face!.Sprite = Get<Area>()!.Theme.Sprite(state ? TicketsClub : Club);
}
