using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Offers a booster for an advert.</summary>
public abstract class BoosterOfferWindow : RewardOfferWindowBase
{
    protected TextLabel Description { get; private set; } = null!;

    public override void Initialize()
    {
        base.Initialize();
        ViewHolder.AddView(this, 0);
    }

    /// <summary>Answers the stage, on which each booster puts its own pictures.</summary>
    protected StageBand Compose(Area area, Backdrop backdrop, Phrase title, Phrase promise, Phrase accept)
    {
        var frame = area.Dialog(title).WithoutCloseButton();
        var stage = frame.Content.Stage(backdrop, 600, words: 130);
        var body = frame.Content.Body(edge: Gap.Wide);
        body.Heading(promise, TextSize.Title, TextAlign.Middle);
        Description = body.Description(size: TextSize.Heading, align: TextAlign.Middle);
        AcceptButton = body.RewardAd(accept, ButtonSize.Main).Named("accept");
        RejectButton = body.Centred().Button("reject.boost", Tint.White).Sized(520).Named("reject");
        Banner = frame.AddBelow(VipClubOfferBanner.Height).Add<VipClubOfferBanner>();
        return stage;
    }
}

/// <summary>Offers a booster that lasts for a while.</summary>
public abstract class TimedBoosterWindow(string descriptionKey) : BoosterOfferWindow
{
    protected TimerTag Duration { get; set; } = null!;

    public void SetTime(int seconds)
    {
        var time = Phrase.Time(seconds, TimeFormatter.TimeType.Minutes);
        Description.Say(descriptionKey, time);
        Duration.Show(time);
    }
}

/// <summary>Offers twice the speed.</summary>
[Window]
public sealed class SpeedUpOfferWindow() : TimedBoosterWindow("description.time.speed.boost"), ILayout
{
    protected override AdInfo Advert { get; } = new(AdInfo.AdType.Rewarded, "offer", "booster", "TimerSpeedBoost");

    public void Build(Area area)
    {
        var stage = Compose(area, Backdrop.Teal, "title.speed.boost", "promise.speed.boost", "accept.speed.boost");
        stage.Prop("transport/truck.full", -310, 160, 300);
        stage.Prop("transport/loader.full", 310, 150, 290);
        stage.Hero("booster/speed");
        stage.Label(Phrase.Plain("×2"), TextSize.Number);
        Duration = stage.Timer("time.boost");
    }
}

/// <summary>Offers a while in which the warehouse sells faster.</summary>
[Window]
public sealed class SuddenSaleWindow() : TimedBoosterWindow("description.sale.boost"), ILayout
{
    protected override AdInfo Advert { get; } = new(AdInfo.AdType.Rewarded, "offer", "booster", "SuddenSaleBoost");

    public void Build(Area area)
    {
        var stage = Compose(area, Backdrop.Violet, "icon.sale.boost", "promise.sale.boost", "accept.sale.boost");
        stage.Prop("transport/loader.blue.full", -300, 170, 290);
        stage.Prop("reward/coins.8", 310, 170, 230);
        stage.Hero("booster/sale");
        stage.Prop("offer/event", 0, 200, 190, -12);
        Duration = stage.Timer("time.boost");
    }
}

/// <summary>Offers a helicopter full of boxes.</summary>
[Window]
public sealed class AddBerriesOfferWindow : BoosterOfferWindow, ILayout
{
    private TextLabel _count = null!;

    public int Count { get; private set; }

    protected override AdInfo Advert { get; } = new(AdInfo.AdType.Rewarded, "offer", "booster", "ExtraBerryBoost");

    public void Build(Area area)
    {
        var stage = Compose(area, Backdrop.Blue, "title.berry.boost", "promise.berry.boost", "accept.berry.boost");
        stage.Prop("produce/box", -320, 170, 220);
        stage.Prop("produce/box", 320, 170, 220);
        stage.Prop("transport/helicopter", 0, 10, 430);
        _count = stage.Label(size: TextSize.Number);
    }

    public void SetBerriesCount(int count)
    {
        Count = count;
        _count.Say("quantity.boost", count);
        Description.Say("description.extra.berry.boost", count);
    }
}
