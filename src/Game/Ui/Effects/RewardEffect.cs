using System.Collections;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The card of one reward. It pops up, stays long enough to be read, and goes.</summary>
public sealed partial class RewardEffect : Component, ILayout
{
    /// <summary>Seconds that it may wait for its pictures.</summary>
    private const double Patience = 2;

    private Area _plate = null!;
    private Image _icon = null!;
    private TextLabel _rewardAmountText = null!, _name = null!, _debugText = null!;

    static RewardEffect() => Host.AddReset(nameof(RewardEffect), static () => OfficeModules = new([]));

    /// <summary>What can furnish the office, so that its cards know how rare it is.</summary>
    internal static StringKeyArray<PlayerOfficeModuleData> OfficeModules { get; private set; } = new([]);

    public string CurrentRewardType { get; private set; } = "";

    /// <summary>Raised when the card has gone.</summary>
    public Listeners Completed { get; } = new();

    public static void SetOfficeModules(StringKeyArray<PlayerOfficeModuleData> modules) => OfficeModules = modules;

    public void EnableMoneyEffect(double amount, Reward reward)
    {
        Object.SetActive(false);
        CurrentRewardType = reward.Key;
        SetInfo(amount, reward);
        Object.SetActive(true);
        AudioController.CallTrigger(AudioController.RewardTrigger);
        Run(Play());
    }

    /// <summary>Ends a card that is shown, be it early or in time.</summary>
    public void Complete()
    {
        if (!Object.ActiveSelf) return;
        Object.SetActive(false);
        Completed.Raise();
    }

    public void SetInfo(double amount, Reward reward)
    {
        _icon.Sprite = _plate.Theme.Sprite(reward.Icon);
        _icon.ShowFragment(reward.Part);
        _rewardAmountText.Say(reward.Write(amount));
        _rewardAmountText.Colour = reward.Frame is null ? Colour.White : ColourOf(reward.Rarity);
        _name.Say(reward.Frame is null ? default : reward.Name); // money is known by its picture
        _plate.Object.SetActive(reward.Frame is not null);
        if (reward.Frame is { } frame) _plate.Get<Image>()!.Sprite = _plate.Theme.Sprite(frame);
        _debugText.Text = reward is UnknownReward ? reward.Text : "";
        if (reward is UnknownReward) Journal.Error($"Nobody has drawn the reward {reward.Text}");
    }

    private static Colour ColourOf(Rarity rarity) => rarity switch
    {
        Rarity.Rare => Colour.Hex("9AD6FF"),
        Rarity.Epic => Colour.Hex("DDB8FF"),
        Rarity.Legendary => Colour.Hex("FFC45C"),
        _ => Colour.White,
    };

    private IEnumerator Play()
    {
        var (animator, group) = (Get<Animator>()!, Get<CanvasGroup>()!);
        double latest = Clock.RealTime + Patience;
        (group.IsAwaited, animator.Speed) = (true, 0);
        animator.Play(Motion, FullSize);
        do yield return null;
        while (group.IsWaiting && Clock.RealTime < latest);
        (group.IsAwaited, animator.Speed) = (false, 1);
        animator.Play(Motion);
        while (animator.Progress < 1) yield return null;
        Complete();
    }
}
