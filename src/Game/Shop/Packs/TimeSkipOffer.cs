namespace Velmora.Game;

/// <summary>The card of a time skip: its minutes and what they earn now.</summary>
public sealed class TimeSkipOffer : StackableOffer
{
    private bool _isForPark;
    private Area _lock = null!;

    public int MinutesCount { get; private set; }

    public double Reward { get; private set; } = -1;

    protected override Phrase UseText => "use.shop";

    protected override bool IsOfUse => Reward >= 1;

    public void Show(ShopOfferData offer, Action take)
    {
        MinutesCount = offer.Amount;
        _isForPark = offer.AmountType == PurchaseAmountType.ParkTime;
        ShowHeap("reward/timeskip", _isForPark ? Tint.Green : Tint.Yellow, offer.ItemID.ExtractInt() - 1);
        AddSticker(Tint.Blue).Say("minutes.shop", MinutesCount);
        NameText.PictureSize = 1.15f;
        ShowPrice(offer, take);
        UseButton.Clicked.Add(take);
        _lock = Card.Box("lock").Inset().Hidden();
        _lock.RaisedIcon("sign/lock", 110).At(0, 52, from: Corner.Bottom);
        TooltipButton.Over(_lock).Say(_isForPark ? "idle.park.skiptime.shop" : "idle.skiptime.shop");
    }

    /// <summary>One that would bring nothing is locked, and has no price.</summary>
    public void UpdateReward(double incomePerMinute)
    {
        double reward = MinutesCount * incomePerMinute;
        if (reward == Reward) return;
        Reward = reward;
        NameText.Text = !IsOfUse ? "" : _isForPark ? Money.Park(Math.Floor(reward)) : Money.Soft(Math.Floor(reward));
        BuyButton!.Interactable = IsOfUse;
        Card.Recolour(IsOfUse ? Tint.White : Tint.Grey);
        _lock.Object.SetActive(!IsOfUse);
        SetCollectedAmount(CollectedAmount);
    }
}
