using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A tier in the list: built already, on offer, still a mystery, or so far away that it is hidden.</summary>
public sealed partial class PrestigePanelView : Component
{
    private int _currentTier, _incomeModifier, _medalPrice;
    private double _softPrice;

    /// <summary>Of the last tier, which can be seen, but not bought.</summary>
    private bool _areMedalsLocked;

    /// <summary>Below 0 on the panel that ends the list.</summary>
    public int Tier { get; private set; }

    /// <summary>Only the next tier has one.</summary>
    public Button? BuildButton => _buildButton;

    /// <summary>What else the player would regret to lose by the move; empty when there is nothing.</summary>
    public Func<Phrase> Losses { get; set; } = static () => default;

    public Action? PigBankAsked { get; set; }

    private bool IsMystery => Tier > _currentTier + 1;

    /// <param name="incomeModifier">As the window shows it.</param>
    public void Initialize(
        int tier, int currentTier, double softPrice, int medalPrice, int incomeModifier, PrestigeDataContainer prestigeData, IWorkshop workshop,
        Action buildCallback)
    {
        (Tier, _currentTier, _incomeModifier) = (tier, currentTier, incomeModifier);
        Object.Name = $"Tier {tier}";
        if (tier > currentTier + 2)
        {
            Object.SetActive(false);
            return;
        }
        int tiers = prestigeData.Locations.Length;
        var unlocks = tier <= tiers ? PrestigeRewardItemData.MakeUnlocks(tier, prestigeData) : [];
        string? lootbox = tier <= tiers ? LootboxOf(prestigeData.Locations[tier]) : null;
        (_softPrice, _medalPrice, _areMedalsLocked) = (softPrice, medalPrice, tier == tiers);
        string price = PriceFor(softPrice, medalPrice);
        if (tier <= currentTier) LayOutPurchased(softPrice > 0 ? price : null, unlocks, workshop, lootbox);
        else if (IsMystery) LayOutLocked(tier <= tiers ? price : null, unlocks.Count, lootbox);
        else LayOutInfo(price, unlocks, workshop, lootbox);
        if (_buildButton is { } build) AskBefore(buildCallback, build);
        ShowTexts();
    }

    /// <summary>The player has just moved here.</summary>
    public void ShowArrival(int tier, PrestigeDataContainer data, IWorkshop workshop)
    {
        var row = data.Locations[tier];
        (Tier, _currentTier, _incomeModifier) = (tier, tier, row.ModWindow);
        var unlocks = PrestigeRewardItemData.MakeUnlocks(tier, data);
        AddRewards(LayOutPicture(out _), unlocks, workshop, LootboxOf(row));
        ShowTexts();
    }

    /// <summary>The end of the list.</summary>
    public void SetComingSoon()
    {
        Tier = -1;
        Object.Name = "Tier -1";
        LayOutComingSoon();
    }

    public void SetBuildButtonInteractable(bool value)
    {
        if (_buildButton is not null) _buildButton.Interactable = value;
    }

    /// <summary>A bank that can be opened stays behind, and what it holds is lost.</summary>
    /// <param name="crystals">0 while it cannot be opened.</param>
    public void ShowPigBank(int crystals)
    {
        if (_pigBankButton is null) return;
        _pigBankButton.Object.SetActive(crystals > 0);
        _pigBankButton.Say("pig.prestige", Money.Hard(crystals));
    }

    /// <summary>Of what is short, the tier on offer tells how much there is.</summary>
    public void ShowBalance(double soft, int medals)
    {
        if (_priceText is not null) _priceText.Text = _areMedalsLocked ? PriceFor(_softPrice, _medalPrice) : PriceFor(soft, medals);
    }

    /// <summary>What stays behind is gone for good, so the first click only says so, and what the move costs.</summary>
    private void AskBefore(Action move, Button build)
    {
        var thoughts = new SecondThoughts(TooltipButton.Hint(Area.On(build.Object, Theme.Factory), default, width: TooltipButton.Usual));
        build.Clicked.Add(() => thoughts.Ask(() => Phrase.Lines(Losses(), "ask.prestige"), move));
    }

    private static string? LootboxOf(LocationsData tier) => tier.Rewards.Objects.FirstOrDefault(static id => Reward.Parse(id) is BoxReward);

    private string PriceFor(double soft, int medals)
    {
        string coins = Price.Of(Money.CoinOf(CityEventType.None), soft, _softPrice, onCard: true);
        if (_medalPrice < 1) return coins;
        return $"{coins}    {Price.Of(_areMedalsLocked ? "sign/lock" : "currency/medal", medals, _medalPrice, onCard: true)}";
    }

    private void ShowTexts()
    {
        _headerText.Say(IsMystery ? "noname.prestige.prestige" : $"prestige.name.{Tier}.prestige", Tier);
        _descriptionText.Say(IsMystery ? "noname.desc.prestige" : $"prestige.desc{Tier}.prestige", Tier - 1);
        _incomeModifierText.Say(IsMystery
            ? Phrase.Of("mod.prestige", "???")
            : Phrase.Plain("{0} {1}", Phrase.Of("mod.prestige", Utils.ShortStringRound(_incomeModifier)), Money.Icon("currency/soft")));
    }
}
