using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What one claim pays. The player has each reward as soon as it is added; <see cref="Show"/> only shows them.</summary>
internal sealed class Payout
{
    [Inject] private ISoftCurrency _softCurrency = null!;
    [Inject] private IOffersCollector _held = null!;
    [Inject] private ILootboxes _lootboxes = null!;
    [Inject] private RewardEffectContainer _rewardEffects = null!;

    private readonly OrderedDictionary<Reward, double> _effects = [];
    private readonly List<LootboxInstance> _boxes = [];

    /// <summary>Where the reports say that the rewards come from.</summary>
    public required PayoutSource Source { get; set; }

    /// <summary>A text for every reward, for the report of a purchase.</summary>
    public List<string> Content { get; } = [];

    /// <summary>The cards that are to come up.</summary>
    public IReadOnlyDictionary<Reward, double> Effects => _effects;

    /// <summary>Those that are to be opened.</summary>
    public IReadOnlyList<LootboxInstance> Boxes => _boxes;

    public static Payout From(PayoutSource source) => EntryPoint.DirectInject(new Payout { Source = source });

    /// <param name="reward">As the sheet has it.</param>
    public void Add(string reward, int count) => Add(Reward.Parse(reward), count);

    /// <summary>A reward that cannot be paid does not stop the others.</summary>
    public void Add(Reward reward, int count)
    {
        if (EntryPoint.DirectInject(reward).CanPay) reward.Pay(this, count);
        else Log.EmptyTraceLog($"The reward \"{reward.Text}\" of {Source.Action} cannot be paid and is left out");
    }

    /// <summary>All that a row of the offers' sheet holds.</summary>
    public void Add(SpecialOfferData offer)
    {
        foreach (var item in offer.StageContentData) Add(item.RewardType, item.RewardCount);
    }

    public void AddMoney(double amount)
    {
        _softCurrency.AddSoftCurrency(Source.Group, Source.Action, amount);
        Note(Reward.Parse(LootKeys.Soft), amount);
    }

    /// <summary>A box or a time skip that waits in the shop until the player uses it. It is told by the name that it has there.</summary>
    public void AddHeld(string offerId, int count)
    {
        _held.TryStackOffer(offerId, count);
        Note(Reward.Parse(_held.KeyHere(offerId)), count);
    }

    /// <summary>All for one manager. Unlike other cards, these count towards no task.</summary>
    public void AddCards(IManager manager, int count)
    {
        manager.CollectCards(count);
        Note(Reward.Parse(manager.ID), count);
    }

    /// <summary>Each card goes to one of the managers, of whom there must be some.</summary>
    public void AddDrawnCards(IReadOnlyList<string> managerIds, int count)
    {
        for (int i = 0; i < count; i++) Add(managerIds.RandomElement(), 1);
    }

    /// <summary>The player has what lies in the box, and will see it.</summary>
    public void Open(LootboxInstance box) => _boxes.Add(box);

    /// <summary>A card for what has been paid; equal rewards share one.</summary>
    public void Note(Reward reward, double count, string? content = null)
    {
        _effects[reward] = _effects.GetValueOrDefault(reward) + count;
        Content.Add(content ?? (count > 1 ? $"{reward.Key}x{count}" : reward.Key));
    }

    /// <summary>The report of the purchase names what it has brought.</summary>
    public void Show(Purchase purchase)
    {
        purchase.Content.AddRange(Content);
        Show();
    }

    /// <summary>First the boxes open, then a card for each other reward comes up.</summary>
    public void Show(Action? afterBoxes = null, Action? onCompleted = null)
    {
        AutoSaver.SaveSoon();
        if (_boxes.Count > 0) _lootboxes.MultipleOpening(_boxes.ToArray(), null, ShowCards);
        else ShowCards();

        void ShowCards()
        {
            afterBoxes?.Invoke();
            _rewardEffects.EnableMultipleEffects(null, onCompleted, [.. _effects.Select(static effect => (effect.Value, effect.Key))]);
        }
    }
}

/// <summary>Where a reward comes from, in the words of the reports.</summary>
/// <param name="By">What the player gave for it: "free", "cash" or "adv".</param>
internal sealed record PayoutSource(string Group, string Action, string Object, string By = "cash")
{
    /// <summary>Manager coins are reported under a group of their own.</summary>
    public string CoinsGroup { get; init; } = "offer";
}
