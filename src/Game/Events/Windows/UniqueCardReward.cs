/*
 * Shows either a given manager or a random legendary card, with a heading, a tooltip and up to two
 * effects. Build lays both pictures on the same spot, and Show makes exactly one of them active,
 * depending on whether the manager is null. Both branches end in Say, which rewrites all four
 * texts, so nothing of an earlier Show stays behind. Build has to run first, because it creates
 * the parts that Show uses.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The manager whom only this event gives, and what the manager is good for; without one, a card that is drawn by chance.</summary>
internal sealed class UniqueCardReward : Component, ILayout
{
    private const float Scale = 1.28f, CardMiddle = -22;

    private TextLabel _heading = null!, _firstEffect = null!, _secondEffect = null!;
    private ManagerPanel _cardRewardPanel = null!;
    private PortraitCard _randomCard = null!;
    private TooltipButton _tooltip = null!;

    public void Build(Area area)
    {
        var card = area.Sized(332, 578).Card(Tint.Yellow).Inset();
        card.Plate("rays/card").Inset().Get<Image>()!.Colour = Colour.White.WithAlpha(.35f);
        _heading = card.Heading(default, 40, TextAlign.Middle, Tint.Yellow).Across(Gap.Wide, Gap.Medium, Gap.Wide, 54);
        _cardRewardPanel = card.Add<ManagerPanel>().At(0, CardMiddle, from: Corner.Middle).Hidden();
        _cardRewardPanel.IsCardOfferPanel = true;
        _randomCard = card.Portrait(Rarity.Legendary, "offer/legendary", "legendary.rarity.managers", default).At(0, CardMiddle, from: Corner.Middle);
        // One scale for both, so the picture keeps its scale when Show swaps them.
        _cardRewardPanel.Rect.LocalScale = _randomCard.Rect.LocalScale = new(Scale);
        _firstEffect = card.Heading(default, 32, TextAlign.Middle, Tint.Yellow).Across(Gap.Small, 464, Gap.Small, 46);
        _secondEffect = card.Text("description/yellow", default).Across(Gap.Small, 512, Gap.Small, 44);
        _tooltip = card.InfoDot();
    }

    public void Show(IManager? manager, CityEventType city)
    {
        _cardRewardPanel.Object.SetActive(manager is not null);
        _randomCard.Object.SetActive(manager is null);
        // Leaves early, since the lines below read the manager's effects and name.
        if (manager is null)
        {
            Say("head.random.events", "tooltip.random.events", "card.random.events", "from.random.events");
            return;
        }
        _cardRewardPanel.Initialize(manager);
        var effects = ManagerWords.DutyOf(manager).Effects;
        var hint = CityLook.TextOf("tooltip.unique", city, Phrase.Of(manager.NameID));
        // The first effect is required, as an empty list would throw at index 0; the second is
        // optional. With one effect, the second line gets the default phrase.
        Say("head.unique.events", hint, More(effects[0]), effects.Length > 1 ? More(effects[1]) : default);
    }

    private static Phrase More(ManagerEffect effect) => Phrase.Plain("+ {0}", effect.Name);

    private void Say(Phrase heading, Phrase hint, Phrase first, Phrase second)
    {
        _heading.Say(heading);
        _tooltip.Say(hint);
        _firstEffect.Say(first);
        _secondEffect.Say(second);
    }
}
