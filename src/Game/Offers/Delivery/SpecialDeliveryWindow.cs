/*
 * Takes what the delivery window shows from its caller and keeps no progress of its own.
 * CreateOffer adds a case to the row, Refresh redraws the level, bar and prize, and ShowContents
 * fills the glimpses; clicks go out through the callbacks.
 */
namespace Velmora.Game;

/// <summary>The cases of the day, the way to the prize of the level, and a glimpse of what cases hold.</summary>
[Window]
public sealed partial class SpecialDeliveryWindow : PanelBase
{
    /// <summary>
    /// The cells are created in this order, whatever the order of the rewards passed in.
    /// </summary>
    private static readonly string[] Glimpsed = ["Soft", "CoinsManager", "Hard", "PremiumLootbox", "LegendaryLootbox"];

    public override bool KeepsMoneyInSight => true;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public SpecialDeliveryOffer CreateOffer(ShopOfferData offer, GameTimestamp? cooldownEnd, Action<string> onOpen)
    {
        var view = _cases.Add<SpecialDeliveryOffer>().Named(offer.ItemID);
        view.Init(offer, cooldownEnd, onOpen);
        return view;
    }

    public void SetOnRewardButtonCallback(Action action) => _claimButton.Clicked.Add(action);

    public void SetOnChancesButtonCallback(Action action) => _chancesButton.Clicked.Add(action);

    public void Refresh(int level, int stage, int maximum, SpecialDeliveryData prize)
    {
        // At 7 of 10 the text says 3 are missing and the claim button is hidden. At 12 of 10 the
        // bar stops at full, though its label still reads 12/10.
        bool isReached = stage >= maximum;
        _level.Say("lvl.progress.builds", level);
        _missing.Say(isReached ? "ready.specialdelivery" : Phrase.Of("missing.specialdelivery", maximum - stage));
        _bar.Show(Math.Min(1, (float)stage / maximum), $"{stage}/{maximum}");
        _claimButton.Object.SetActive(isReached);
        var reward = Reward.Parse(prize.LevelReward);
        // Phrase.Time takes seconds, hence the 60. Other rewards get an empty tag.
        var time = reward is TimeSkipReward skip ? Phrase.Time(skip.Minutes * 60, units: 1) : default;
        var shown = Prize.Of(reward, prize.ValueReward) with { Hint = default, Tag = time, Rarity = Rarity.Legendary, IsSpecial = true };
        _prize.Show(shown, isReached ? PrizeState.Next : PrizeState.Plain);
    }

    public void ShowContents(SpecialDeliveryRewardAtLevel[] rewards)
    {
        foreach (string id in Glimpsed)
        {
            // An ID without a reward is skipped, and a cell it already has keeps its last chance.
            // Later calls change the chance alone; picture and name stay those of the first
            // reward.
            if (Array.Find(rewards, reward => reward.ID == id) is not { } shown) continue;
            if (!_glimpses.TryGetValue(id, out var cell)) _glimpses[id] = cell = AddGlimpse(shown);
            cell.Level.Text = shown.ChanceText;
        }
    }
}
