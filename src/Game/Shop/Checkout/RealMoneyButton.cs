using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Shows the price of an offer in real money, and below it what the player pays: nothing. A press tells its listeners, and then the shop
/// grants the offer. Until the button knows a price it spins.
/// </summary>
public sealed class RealMoneyButton : BaseMoneyButton
{
    private static IOfferSeller? _seller;

    private Image? _loadingIcon;

    static RealMoneyButton() => Host.AddReset(nameof(RealMoneyButton), static () => _seller = null);

    /// <summary>The offer's id in the catalogue.</summary>
    public string OfferName { get; private set; } = "";

    /// <summary>Without it a press only tells the listeners.</summary>
    public bool DoPurchase { get; set; } = true;

    /// <summary>A word before the price, such as "Open".</summary>
    public Phrase Caption
    {
        get;
        set
        {
            field = value;
            TryUpdatePrice();
        }
    }

    /// <summary>It shows its price but cannot be pressed.</summary>
    public bool AdditionalInteractableBlock
    {
        get;
        set
        {
            field = value;
            UpdateInteractable();
        }
    }

    public bool WaitingState { get; private set; } = true;

    public string PriceText => _seller?.GetPriceText(OfferName) ?? "";

    public override bool CanPress => Interactable && !WaitingState && !AdditionalInteractableBlock;

    protected override string MoneyTextPattern => "${0}";

    /// <summary>All buttons show the prices of this seller from now on.</summary>
    public static void OnPriceSourceReady(IOfferSeller seller)
    {
        _seller = seller;
        foreach (var button in All<RealMoneyButton>()) button.TryUpdatePrice();
    }

    public void SetOfferId(string offerId)
    {
        OfferName = offerId;
        TryUpdatePrice();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Look!.AddNote("nocharge.button.shop");
        TryUpdatePrice();
    }

    /// <summary>A listener may give the button its next offer; granted is the one that was pressed.</summary>
    protected override void OnClickImpl()
    {
        string offerId = OfferName;
        base.OnClickImpl();
        if (DoPurchase) _seller!.OnProductPurchase(offerId);
    }

    private void TryUpdatePrice()
    {
        string price = PriceText;
        WaitingState = price.Length == 0;
        if (WaitingState) _loadingIcon ??= AddLoadingIcon();
        _loadingIcon?.Object.SetActive(WaitingState);
        Look!.Label.Object.SetActive(!WaitingState);
        Look.Note?.Object.SetActive(!WaitingState);
        Look.Label.Say(Caption.IsEmpty ? Phrase.Plain(price) : Phrase.Plain("{0}  {1}", Caption, price));
        UpdateInteractable();
    }

    private Image AddLoadingIcon()
    {
        var icon = ActualButton!.Face!.Get<Area>()!.Icon("sign/loading", TextSize.Title);
        icon.Object.Add(new RotateWithSpeed { RotationAxis = -Vector3.UnitZ, RotationSpeed = 360 });
        return icon;
    }
}
