namespace Velmora.Game;

/// <summary>Shows what one bundle of the season holds, and sells it.</summary>
public abstract partial class PassOfferWindow : OfferWindow
{
    /// <summary>More points than these have a name of their own.</summary>
    private const int ManyPoints = 1500;

    /// <summary>Its title, pictures and words, which its card in the shop shares.</summary>
    public abstract BannerLook Look { get; }

    protected abstract Phrase Pitch { get; }

    protected abstract Backdrop Backdrop { get; }

    public void Show(SpecialOfferData offer, OfferPrizes prizes)
    {
        _buyButton.SetOfferId(offer.ID);
        foreach (var item in offer.StageContentData) AddItem(prizes.Of(item.RewardType, item.RewardCount), NameOf(item));
    }

    private static Phrase NameOf(SpecialOfferStageContent item) => item.RewardType switch
    {
        "rank" => item.RewardCount > ManyPoints ? "rank.battle.pass.big.offer" : "rank.battle.pass.offer",
        "hard" => "hard.shop",
        _ => Reward.Parse(item.RewardType).Name,
    };
}

/// <summary>The bundle that is on sale for most of a season.</summary>
[Window]
public sealed class BattlePassActionOfferWindow : PassOfferWindow
{
    public override BannerLook Look => new("pass.action.head", "pass/action", Tint.Blue) { Props = ("event/battlepass", "currency/hard") };

    protected override Phrase Pitch => "pass.action.desc";

    protected override Backdrop Backdrop => Backdrop.Teal;
}

/// <summary>The bundle of a season's last days.</summary>
[Window]
public sealed class BattlePassBigActionOfferWindow : PassOfferWindow
{
    public override BannerLook Look => new("pass.big.head", "pass/spurt", Tint.Violet) { Props = ("event/battlepass", "currency/hard") };

    protected override Phrase Pitch => "pass.big.desc";

    protected override Backdrop Backdrop => Backdrop.Violet;
}
