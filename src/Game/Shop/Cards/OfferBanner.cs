using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What a banner of the shop shows.</summary>
public sealed record BannerLook(Phrase Title, string Hero, Tint Tint = Tint.Violet)
{
    /// <summary>Small pictures at the hero's feet.</summary>
    public (string? Left, string? Right) Props { get; init; }

    /// <summary>Up to four.</summary>
    public IReadOnlyList<Prize> Rewards { get; init; } = [];

    /// <summary>Stands in the place of rewards.</summary>
    public Phrase Description { get; init; }

    /// <summary>A sticker on its corner, such as "×5 value".</summary>
    public Phrase Deal { get; init; }
}

/// <summary>An offer as wide as the shop: a hero, what it gives, the time that is left and its price in real money.</summary>
public sealed partial class OfferBanner : ShopOfferPanel
{
    private GameTimestamp? _endTime;
    private long _shownSeconds = -1;

    /// <summary>Hidden until it has an offer.</summary>
    public RealMoneyButton BuyButton { get; private set; } = null!;

    /// <summary>A click on it does something.</summary>
    public bool OpensMore { set => _bgButton.Interactable = value; }

    public void Show(BannerLook look)
    {
        _banner.Recolour(look.Tint);
        _hero.Sprite = _banner.Theme.Sprite(look.Hero);
        ShowProp(_leftProp, look.Props.Left);
        ShowProp(_rightProp, look.Props.Right);
        _title.Style = _banner.Theme.Text($"button/{look.Tint.Name()}.large");
        _title.Say(look.Title);
        _description.Style = _banner.Theme.Text($"button/{look.Tint.Name()}.small");
        _description.Say(look.Description);
        _deal.Say(look.Deal);
        ShowRewards(look.Rewards, look.Tint);
    }

    public void SetOfferId(string offerId)
    {
        BuyButton.SetOfferId(offerId);
        BuyButton.Object.SetActive(true);
        _moreButton.Hidden();
    }

    /// <summary>A click on the banner runs this, and no earlier one. A banner without a price gets a button that does the same.</summary>
    public void SetBgButtonCallback(Action action)
    {
        foreach (var button in (Button[])[_bgButton, _moreButton])
        {
            button.Clicked.Clear();
            button.Clicked.Add(action);
        }
        _moreButton.Object.SetActive(!BuyButton.Object.ActiveSelf);
    }

    /// <summary>It counts down by itself; null shows no time.</summary>
    public void SetEndTime(GameTimestamp? end)
    {
        (_endTime, _shownSeconds) = (end, -1);
        _timer.Object.SetActive(end is not null);
        OnFrame();
    }

    protected override void OnFrame()
    {
        if (_endTime is not { } end) return;
        long seconds = Math.Max(0, GameTime.Now.SecondsUntil(end));
        if (seconds == _shownSeconds) return;
        _shownSeconds = seconds;
        _timer.Say(Phrase.Plain("<sprite=0> {0}", Phrase.Time(seconds)));
    }

    private void ShowProp(Image prop, string? icon)
    {
        prop.Object.SetActive(icon is not null);
        if (icon is not null) prop.Sprite = _banner.Theme.Sprite(icon);
    }
}
