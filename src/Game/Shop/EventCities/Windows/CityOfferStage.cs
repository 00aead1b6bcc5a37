using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The top of the window of an event's offer: its name, its hero between two props, and its sticker.</summary>
internal sealed class CityOfferStage
{
    private const float PropAside = 310, PropSize = 210;

    private readonly TextLabel _title;
    private readonly Image _hero, _leftProp, _rightProp;
    private readonly Sign _deal;

    /// <param name="isPerson">The hero of each offer.</param>
    public CityOfferStage(WindowFrame frame, float height, bool isPerson = false)
    {
        _title = frame.Title;
        Band = frame.Content.Stage(Backdrop.Gold, height);
        _leftProp = Band.Prop("reward/lootbox", -PropAside, 110, PropSize, -8);
        _rightProp = Band.Prop("currency/hard", PropAside, 110, PropSize, 8);
        _hero = isPerson ? Band.Person("person/astronaut") : Band.Hero("offer/event");
        _deal = Band.Deal();
    }

    public StageBand Band { get; }

    public void Show(CityOffer offer)
    {
        var theme = Band.Area.Theme;
        _title.Say(offer.Title);
        Band.Backdrop = offer.Backdrop;
        _hero.Sprite = theme.Sprite(offer.Hero);
        _leftProp.Sprite = theme.Sprite(offer.Props.Left);
        _rightProp.Sprite = theme.Sprite(offer.Props.Right);
        _deal.Say(offer.Deal);
    }
}
