namespace Velmora.Game;

/// <summary>The card of a time skip: its minutes and what they earn now.</summary>
public sealed class TimeSkipOffer : StackableOffer
{
    private bool _isForPark;

    public int MinutesCount { get; private set; }

    public double Reward { get; private set; } = -1;

    protected override Phrase UseText => "use.shop";

    protected override bool IsOfUse => Reward > 0;

    public void Show(ShopOfferData offer, Action take)
    {
        MinutesCount = offer.Amount;
        _isForPark = offer.AmountType == PurchaseAmountType.ParkTime;
        ShowHeap("reward/timeskip", _isForPark ? Tint.Green : Tint.Yellow, offer.ItemID.ExtractInt() - 1);
        AddSticker(Tint.Blue).Say("minutes.shop", MinutesCount);
        NameText.PictureSize = 1.15f;
        ShowPrice(offer, take);
        UseButton.Clicked.Add(take);
        Refusal.Over(AddFoot("idle"), _isForPark ? "idle.park.skiptime.shop" : "idle.skiptime.shop", () => !IsOfUse);
    }

    public void UpdateReward(double incomePerMinute)
    {
        double reward = MinutesCount * incomePerMinute;
        if (reward == Reward) return;
        Reward = reward;
        NameText.Text = _isForPark ? Money.Park(Math.Floor(reward)) : Money.Soft(Math.Floor(reward));
        BuyButton!.Interactable = IsOfUse;
        SetCollectedAmount(CollectedAmount);
    }
}
