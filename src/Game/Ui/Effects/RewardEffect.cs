using System.Collections;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// The card of one reward. As an effect it pops up, stays long enough to be read, and goes; one that is only filled by <see cref="SetInfo"/>
/// and shown stands still, as in a list of what was won.
/// </summary>
public sealed partial class RewardEffect : Component, ILayout
{
    /// <summary>Such as "In charge of Oven 1".</summary>
    private const int FewLetters = 32;

    /// <summary>Seconds that it may wait for its pictures.</summary>
    private const double Patience = 2;

    private static StringKeyArray<PlayerOfficeModuleData> _officeModuleData = new([]);
    private static Phrase _chestAwaited;

    private Area _plate = null!;
    private SceneObject _rays = null!;
    private Image _icon = null!;
    private TextLabel _rewardAmountText = null!, _name = null!, _debugText = null!;

    /// <summary>On a ground of its own: it has to be read over any window.</summary>
    private Sign _place = null!;

    static RewardEffect() => Host.AddReset(nameof(RewardEffect), static () => (_officeModuleData, _chestAwaited) = (new([]), default));

    public string CurrentRewardType { get; private set; } = "";

    /// <summary>A click before that was meant for what was there before the card.</summary>
    public bool CanBeRead => !Get<CanvasGroup>()!.IsAwaited && Get<Animator>() is { } animator &&
        animator.Progress * animator.Clips.First().Length >= ComingTime;

    /// <summary>Raised when the card has gone.</summary>
    public Listeners Completed { get; } = new();

    /// <summary>What can furnish the office, so that its cards know how rare it is.</summary>
    public static void SetOfficeModules(StringKeyArray<PlayerOfficeModuleData> modules) => _officeModuleData = modules;

    /// <summary>What tickets for the game of chests wait for; empty once they can be used.</summary>
    public static void SetChestAwaited(Phrase awaited) => _chestAwaited = awaited;

    /// <summary>How much of it is left to see: 1 from its first moment until it goes.</summary>
    public float Presence => Get<Animator>()!.Progress < .5 ? 1 : Get<CanvasGroup>()!.Alpha;

    /// <param name="reason">The longer it is, the longer the card stays.</param>
    /// <param name="isOneOfMany">It follows another: a glance is enough for what is seen again, and for money of which nothing is said.</param>
    public void EnableMoneyEffect(double amount, string type, Phrase reason, bool isOneOfMany, bool isSeen)
    {
        Object.SetActive(false);
        CurrentRewardType = type;
        SetInfo(amount, type);
        if (!reason.IsEmpty) _place.Say(reason);
        _rays.SetActive(true);
        bool isMoney = !MoneyWords.UseOf(_icon.Sprite).IsEmpty, isKnown = isMoney ? reason.IsEmpty && (isSeen || _place.Text.Length == 0) : isSeen;
        (Get<Animator>() ?? Object.Add(new Animator())).Plan =
            isOneOfMany && isKnown ? Glance : _place.Text.Length switch { 0 => Brief, <= FewLetters => Placed, _ => Explained };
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

    public void SetInfo(double amount, string type)
    {
        var info = RewardInfo.Of(amount, type, _officeModuleData);
        var picture = RewardPictures.Find(info.Sprite, _plate.Theme) ?? RewardPictures.Find($"{info.Variant}", _plate.Theme);
        bool isTime = info.Variant == RewardVariant.SkipTime;
        _icon.Sprite = picture;
        _icon.ShowFragment(info.Fragment);
        _rewardAmountText.Say(isTime ? Phrase.Plain("{0}{1}", info.Amount, Phrase.Of("minutes")) : Phrase.Plain(info.Amount));
        _name.Say(info.Name);
        _place.Say(Reward.Parse(type) is ChestTicketReward ? _chestAwaited : info.Place);
        _plate.Object.SetActive(info.Background.Length > 0);
        if (info.Background.Length > 0) _plate.Get<Image>()!.Sprite = _plate.Theme.Sprite(info.Background);
        _debugText.Text = picture is null ? info.Sprite : "";
        if (picture is null) Journal.Error($"Nobody has drawn the reward {info.Sprite}");
        if (info.Name.IsEmpty) Journal.Error($"Nobody has named the reward {type}");
    }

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
