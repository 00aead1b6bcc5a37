using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Presents a helper who is hired for real money.</summary>
public abstract class HelperOfferWindow : OfferWindow, ILayout
{
    private const float PropAside = 290, PropSize = 170;

    private TextLabel _title = null!, _descriptionText = null!;
    private StageBand _stage = null!;
    private RealMoneyButton _realMoneyButton = null!;

    protected abstract Backdrop Backdrop { get; }

    public void Build(Area area)
    {
        var frame = area.Dialog("shop.hud");
        _title = frame.Title;
        _stage = frame.Content.Stage(Backdrop, height: 600, words: 110);
        var body = frame.Content.Body(edge: Gap.Wide);
        _descriptionText = body.Message(size: TextSize.Large);
        body.Description("forever.shop", TextSize.Medium, TextAlign.Middle);
        _realMoneyButton = body.Price<RealMoneyButton>(ButtonSize.Main).Named("buy");
        _realMoneyButton.Caption = "hire.back.window";
    }

    /// <param name="gain">What the helper brings, in a few signs.</param>
    public void Show(string offerId, BannerLook look, Phrase gain)
    {
        _title.Say(look.Title);
        _stage.Prop(look.Props.Left!, -PropAside, 60, PropSize, -10);
        _stage.Prop(look.Props.Right!, PropAside, 60, PropSize, 10);
        _stage.Person(look.Hero);
        _stage.Label(gain, TextSize.Huge);
        _descriptionText.Say(look.Description);
        _realMoneyButton.SetOfferId(offerId);
    }
}

/// <summary>Offers the manager who lets more of an absence be paid.</summary>
[Window]
public sealed class FactoryManagerOfferWindow : HelperOfferWindow
{
    protected override Backdrop Backdrop => Backdrop.Violet;
}

/// <summary>Offers the expert who multiplies the factory's income.</summary>
[Window]
public sealed class MarketingExpertOfferWindow : HelperOfferWindow
{
    protected override Backdrop Backdrop => Backdrop.Gold;
}
