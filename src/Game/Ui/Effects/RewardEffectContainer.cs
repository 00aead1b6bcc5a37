using System.Collections;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Shows a card for each reward, and darkens the screen for as long as one is to be seen; what it held then flies to where it is counted.
/// </summary>
public sealed partial class RewardEffectContainer : RewardEffectBase, ILayout
{
    private const float ShownAlpha = .5f, FadeSpeed = 4, CloseEnough = .01f;

    /// <summary>Seconds within which a card follows another: who takes gift after gift is not to wait for what he knows.</summary>
    private const double BetweenGifts = 15;

    private readonly Queue<RewardEffect> _textMoneyEffects = new();
    private readonly List<RewardEffect> _shown = [];

    /// <summary>What has been on a card since the place was entered.</summary>
    private readonly HashSet<string> _seen = [];

    private double _lastCard = double.NegativeInfinity;

    /// <summary>So many rewards still wait for the card before them.</summary>
    private int _coming;
    private Area _cards = null!;
    private Button _blackBackground = null!;
    private Image _shade = null!;

    /// <summary>What carries the rewards away.</summary>
    public FlyingMoneyEffectHolder FlyingMoney { get; private set; } = null!;

    public override bool Showing => _blackBackground.Object.ActiveSelf;

    public override void EnableRewardEffect(double amount, TaskRewardType type, Phrase reason = default) =>
        EnableRewardEffect(amount, $"{type}".ToLowerInvariant(), reason);

    public override void EnableRewardEffect(double amount, string type, Phrase reason = default)
    {
        AutoSaver.SaveSoon();
        if (!_textMoneyEffects.TryDequeue(out var effect)) effect = AddCard();
        bool isOneOfMany = Clock.RealTime - _lastCard < BetweenGifts, isSeen = !_seen.Add(type);
        effect.EnableMoneyEffect(amount, type, reason, isOneOfMany, isSeen);
        _shown.Add(effect);
        _blackBackground.Object.SetActive(true);
    }

    public override void EnableMultipleEffects(Action? onEach, Action? onCompleted, params (double Amount, string Type)[] rewards) =>
        Run(ShowAll(onEach, onCompleted, rewards));

    protected override void OnCreate()
    {
        ViewHolder.AddView(this, 0);
        _blackBackground.Clicked.Add(() =>
        {
            if (_shown.LastOrDefault() is { CanBeRead: true } card) card.Complete();
        });
    }

    /// <summary>The darkness leaves with the last card, not after it.</summary>
    protected override void OnLate()
    {
        if (!Showing) return;
        float wanted = ShownAlpha * (_coming > 0 ? 1 : _shown.Select(static card => card.Presence).DefaultIfEmpty().Max());
        float alpha = _shade.Colour.Alpha, most = FadeSpeed * Clock.Delta;
        _shade.Colour = _shade.Colour.WithAlpha(alpha + Math.Clamp(wanted - alpha, -most, most));
        if (_shown.Count == 0 && _coming == 0 && _shade.Colour.Alpha <= CloseEnough) _blackBackground.Object.SetActive(false);
    }

    private IEnumerator ShowAll(Action? onEach, Action? onCompleted, (double Amount, string Type)[] rewards)
    {
        var due = Array.FindAll(rewards, static reward => reward.Amount > 0);
        _coming += due.Length;
        foreach (var (amount, type) in due)
        {
            _coming--;
            EnableRewardEffect(amount, type);
            onEach?.Invoke();
            while (_shown.Count > 0) yield return null;
        }
        while (Showing) yield return null;
        onCompleted?.Invoke();
    }

    private RewardEffect AddCard()
    {
        var effect = _cards.Add<RewardEffect>();
        effect.Completed.Add(() => PutBack(effect));
        return effect;
    }

    private void PutBack(RewardEffect effect)
    {
        _textMoneyEffects.Enqueue(effect);
        if (FlyingMoney.IsSupported(effect.CurrentRewardType)) FlyingMoney.EnableRewardEffect(effect.CurrentRewardType);
        _shown.Remove(effect);
        _lastCard = Clock.RealTime;
    }
}
