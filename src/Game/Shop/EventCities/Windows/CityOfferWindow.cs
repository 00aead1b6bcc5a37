using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Presents a set of an event: what it holds, what it costs and, if it ends, when.</summary>
public abstract class CityOfferWindow : TimedOfferWindow, ILayout
{
    private CityOfferStage _stage = null!;
    private TextLabel _description = null!;
    private RewardRow _rewards = null!;
    private RealMoneyButton? _buyButton;

    /// <summary>The set that it shows, or showed last.</summary>
    public string OfferId { get; private set; } = "";

    protected virtual bool HasTimer => true;

    /// <summary>As wide as its fullest set allows.</summary>
    protected abstract float TileWidth { get; }

    public void Build(Area area)
    {
        var frame = area.Dialog("shop.hud");
        _stage = new CityOfferStage(frame, height: 600);
        if (HasTimer) CountDownIn(_stage.Band.Timer());
        var body = frame.Content.Body(edge: Gap.Wide);
        _description = body.Message();
        _rewards = body.Rewards(TileWidth);
        AddPrice(body);
    }

    public override void Activate()
    {
        base.Activate();
        if (Activated) AnnouncedOffers.Add(OfferId);
    }

    public void Show(CityOffer offer)
    {
        OfferId = offer.Id;
        _stage.Show(offer);
        _description.Say(offer.Description);
        _rewards.Show(offer.Prizes);
        _buyButton?.SetOfferId(offer.Id);
    }

    protected virtual void AddPrice(Area body) => _buyButton = body.Price<RealMoneyButton>(ButtonSize.Main).Named("buy");
}

/// <summary>Shows one of the three sets of an event's last day.</summary>
[Window]
public sealed class EventSetOfferWindow : CityOfferWindow
{
    protected override float TileWidth => 224;
}

/// <summary>Shows the set of dice and coins.</summary>
[Window]
public sealed class EventSetCubesOfferWindow : CityOfferWindow
{
    protected override float TileWidth => 290;
}

/// <summary>Shows a super set or a stage set.</summary>
[Window]
public sealed class SuperSetOfferWindow : CityOfferWindow
{
    protected override bool HasTimer => false;

    protected override float TileWidth => 172;
}

/// <summary>Shows the set that came with a building.</summary>
[Window]
public sealed class EventOfferPanel : CityOfferWindow
{
    protected override bool HasTimer => false;

    protected override float TileWidth => 172;
}

/// <summary>Shows the legendary cards that follow the last goal.</summary>
[Window]
public sealed class EventBigLegendaryOfferWindow : CityOfferWindow
{
    protected override float TileWidth => 224;
}
