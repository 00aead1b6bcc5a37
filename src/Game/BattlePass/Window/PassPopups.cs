/*
 * Holds the three dialogs of the pass: one sells the golden pass, one sells a level, one restarts
 * the season. Each Build makes the parts, so it has to run before Initialize hooks up the buttons
 * and before the Show methods write into them. PassRankPopup and PassResetPopup decide nothing
 * themselves but raise Confirmed, which PassPresenter hands to the controller. PurchaseBPPopUp has
 * no such event, as its button gets the offer to sell by id.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A question that lies over the window of the pass.</summary>
public abstract class PassPopup : PanelBase
{
    protected PassPopup() => ReplaceOthers = false;

    /// <summary>
    /// Registers the dialog under its own class, by which it can be injected; an override has to
    /// call this base method to keep that.
    /// </summary>
    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        SetInterstitialsTriggerActive(false);
    }
}

/// <summary>Lists all that the golden pass brings in a season, and sells it.</summary>
[Window]
public sealed class PurchaseBPPopUp : PassPopup, ILayout
{
    private const int Columns = 5;
    private const float TileWidth = 148, TileHeight = 168;

    private Area _rewards = null!;
    private TextLabel _firstPurchase = null!;
    private RealMoneyButton _buyButton = null!;

    public void Build(Area area)
    {
        var content = area.Dialog("pass.premium").Content;
        content.Stage(Backdrop.Violet, 300).Hero(PremiumBanner.Emblem);
        var body = content.Body(edge: Gap.Wide);
        body.Message("pass.premium.desc");
        _rewards = body.Grid(Columns, TileWidth, TileHeight, Gap.Medium);
        _firstPurchase = body.Good("pass.premium.first", TextSize.Medium, TextAlign.Middle);
        _buyButton = body.Price<RealMoneyButton>(ButtonSize.Main).Named("buy");
    }

    public void ShowRewards(IEnumerable<Prize> prizes)
    {
        _buyButton.SetOfferId(BattlePassOfferFamily.Premium);
        // Tiles are added and earlier ones stay, so this is meant to be called once per dialog;
        // PassPresenter does so in Start.
        foreach (var prize in prizes) _rewards.RewardTile(TileWidth).Show(prize);
    }

    public void ShowFirstPurchase(bool isFirst) => _firstPurchase.Object.SetActive(isFirst);
}

/// <summary>Sells the points of one level for crystals.</summary>
[Window]
public sealed class PassRankPopup : PassPopup, ILayout
{
    private NextValue _levels = null!;
    private HardMoneyButton _buyButton = null!;

    public event Action? Confirmed;

    public override bool KeepsMoneyInSight => true;

    public void Build(Area area)
    {
        var content = area.Dialog("pass.next.level").Content;
        content.Stage(Backdrop.Blue, 420).Hero("event/battlepass");
        var body = content.Body(edge: Gap.Wide);
        body.Message("pass.rank.desc");
        _levels = body.Centred().NextValue(TextSize.Title);
        _buyButton = body.Price<HardMoneyButton>(ButtonSize.Main).Named("buy");
    }

    public override void Initialize()
    {
        base.Initialize();
        _buyButton.onClick.Add(Confirm);
    }

    /// <summary>
    /// PassPresenter calls this whenever it fills the windows, so the price follows the season.
    /// Level 4 is shown as a step from 4 to 5.
    /// </summary>
    public void Show(int level, int price)
    {
        _levels.Show($"{level}", $"{level + 1}");
        _buyButton.SetPrice(price);
    }

    /// <summary>It is gone at once, so that a double click buys one rank.</summary>
    private void Confirm()
    {
        CloseQuiet();
        // The listener runs with the dialog already closed, so what it opens or refreshes does not
        // meet this one.
        Confirmed?.Invoke();
    }
}

/// <summary>Asks a player who has finished the track whether the next season shall begin now.</summary>
[Window]
public sealed class PassResetPopup : PassPopup, ILayout
{
    private Button _confirmButton = null!, _laterButton = null!;

    public event Action? Confirmed;

    public void Build(Area area)
    {
        var content = area.Dialog("pass.reset.head").Content;
        content.Stage(Backdrop.Teal, 420).Hero("pass/season");
        var body = content.Body(edge: Gap.Wide);
        body.Message("pass.reset.desc");
        _confirmButton = body.Button("pass.reset.confirm", size: ButtonSize.Main).Named("confirm");
        _laterButton = body.Centred().Button("pass.reset.later", Tint.White).Sized(460).Named("later");
    }

    public override void Initialize()
    {
        base.Initialize();
        // Unlike the purchase of a rank, this only raises the event and does not close the dialog;
        // PassPresenter.CloseWindows can close it.
        _confirmButton.Clicked.Add(() => Confirmed?.Invoke());
        _laterButton.Clicked.Add(Close);
    }
}
