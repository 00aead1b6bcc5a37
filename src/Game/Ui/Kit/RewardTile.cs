using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What a reward tile shows.</summary>
/// <param name="Amount">As it is written, such as "×20".</param>
/// <param name="IsSpecial">Rays shine behind it.</param>
/// <param name="Hint">Said in a bubble by a blue dot on its corner.</param>
public readonly record struct Prize(string Icon, string Amount, Rarity Rarity = Rarity.Rare, bool IsSpecial = false, Phrase Hint = default)
{
    /// <summary>A short fact on its upper edge, such as how much time it skips.</summary>
    public Phrase Tag { get; init; }

    /// <summary>Tells a resting mouse what it is; money explains itself.</summary>
    public Phrase About { get; init; }

    /// <summary>A reward by the name that the sheets give it, such as "hard".</summary>
    public static Prize Of(string reward, double amount, Rarity rarity = Rarity.Rare) =>
        new(Reward.IconOf(reward) ?? "reward/unknown", "×" + Utils.ShortStringRound(amount),
            rarity, IsSpecial: rarity is Rarity.Epic or Rarity.Legendary);

    public static Prize Of(Reward reward, double amount) =>
        new(reward.Icon, "×" + Utils.ShortStringRound(amount), reward.Rarity,
            IsSpecial: reward.Rarity is Rarity.Epic or Rarity.Legendary, reward.Hint);
}

public enum PrizeState
{
    Plain,

    /// <summary>The one to take or to reach now: it glows.</summary>
    Next,

    /// <summary>Pale, with a tick.</summary>
    Taken,

    /// <summary>With a lock on its corner.</summary>
    Locked,
}

/// <summary>A reward in the frame of its rarity, with its amount on the frame's foot.</summary>
public sealed class RewardTile : Component
{
    private const float TakenAlpha = .55f;

    [field: SceneData] public Image Icon { get; internal init; } = null!;
    [field: SceneData] public TextLabel Amount { get; internal init; } = null!;

    /// <summary>A few large signs in place of a picture, such as "×2"; it shows while the prize has no icon.</summary>
    [field: SceneData] public TextLabel Mark { get; internal init; } = null!;

    [field: SceneData] internal Area Frame { get; init; } = null!;
    [field: SceneData] internal Image Ground { get; init; } = null!;
    [field: SceneData] internal Area Rays { get; init; } = null!;
    [field: SceneData] internal Area Glow { get; init; } = null!;
    [field: SceneData] internal Image Seal { get; init; } = null!;
    [field: SceneData] private TooltipButton? Info { get; set; }
    [field: SceneData] private Sign? Tag { get; set; }

    public void Show(Prize prize, PrizeState state = PrizeState.Plain)
    {
        ShowRarity(prize.Rarity);
        bool hasIcon = !string.IsNullOrEmpty(prize.Icon);
        Icon.Sprite = hasIcon ? Frame.Theme.Sprite(prize.Icon) : null;
        Frame.Get<Image>()!.TakesHits = !(prize.About.IsEmpty && MoneyWords.UseOf(Icon.Sprite).IsEmpty);
        Frame.Get<MoneyHint>()!.Otherwise = prize.About;
        Mark.Object.SetActive(!hasIcon);
        Amount.Text = prize.Amount;
        Rays.Object.SetActive(prize.IsSpecial && state != PrizeState.Taken);
        ShowState(state);
        ShowHint(Seal.Object.ActiveSelf ? default : prize.Hint);
        if (!prize.Tag.IsEmpty) Tag ??= Get<Area>()!.Plaque(textSize: TextSize.Small).At(-12, -20, from: Corner.TopRight);
        Tag?.Say(prize.Tag);
    }

    private void ShowRarity(Rarity rarity)
    {
        string look = $"rarity/{rarity.Name()}";
        Frame.Get<Image>()!.Sprite = Sprites.Get(look + ".prize");
        Ground.Sprite = Sprites.Get(look + ".ground");
        Amount.Style = Mark.Style = TextStyles.Find(look + ".amount");
    }

    private void ShowState(PrizeState state)
    {
        Frame.Get<CanvasGroup>()!.Alpha = state == PrizeState.Taken ? TakenAlpha : 1;
        Glow.Object.SetActive(state == PrizeState.Next);
        Seal.Sprite = Sprites.Get(state == PrizeState.Taken ? "sign/tick" : "sign/lock");
        Seal.Object.SetActive(state is PrizeState.Taken or PrizeState.Locked);
    }

    private void ShowHint(Phrase hint)
    {
        if (!hint.IsEmpty) (Info ??= this.InfoDot()).Say(hint);
        Info?.Object.SetActive(!hint.IsEmpty);
    }
}
