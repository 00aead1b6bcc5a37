/*
 * Draws a case on sale and runs its opening. Build lays the case, its name, three buttons and a
 * tick, Init then binds them to an offer, and SetEndTime moves the case between full and empty.
 * Refresh derives the whole look from two things, the price type and the end time that the timer
 * button holds, so it has to follow a change to either.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One case with the button of its price. Opened, it jumps, and then stands empty and counts down to the next.</summary>
public sealed class SpecialDeliveryOffer : Component, ILayout
{
    public const float Height = 512;

    private const string Jump = "jump";
    private const float ButtonHeight = 116;

    /// <summary>
    /// The jump lasts half a second: the case shrinks to .85 at .1, swells to 1.25 at .3 and is
    /// back at 1 by .5, the size of the rest state, so it does not snap when the clip ends.
    /// </summary>
    private static readonly AnimatorPlan Motion = new AnimatorPlan()
        .State("rest", new Clip("rest", 1).Scale((0, 1), (1, 1)))
        .State(Jump, new Clip(Jump, .5).With(Ease.InOut).Scale((0, 1), (.1, .85), (.3, 1.25), (.5, 1)));

    private Area _card = null!, _showcase = null!;
    private Image _case = null!, _tick = null!;
    private TextLabel _name = null!;
    private ButtonWithTimer _timerButton = null!;
    private HardMoneyButton _hardButton = null!;
    private RewardAdButton _advertButton = null!;
    private string _priceType = "";

    /// <summary>
    /// Gives the word used in both the sprite and the phrase, and the colour behind the case.
    /// Another price type, or the empty one before Init, counts as free.
    /// </summary>
    private (string Name, Tint Tint) Look => _priceType switch
    {
        PriceTypes.Hard => ("royal", Tint.Yellow),
        PriceTypes.Advert => ("bonus", Tint.Violet),
        _ => ("free", Tint.Green),
    };

    public void Build(Area area)
    {
        _card = area.Sized(height: Height).Card().Inset().AsColumn(Gap.Medium, new Padding(12, 12, 12, Gap.Medium));
        _showcase = _card.Showcase().Sized(height: 272);
        _case = _showcase.Icon("delivery/case.free", 250).At(0, 0, from: Corner.Middle);
        _case.Object.Add(new Animator { Plan = Motion });
        _name = _card.Heading(align: TextAlign.Middle);
        // The three buttons fill the same box, so Refresh must leave no more than one of them
        // active.
        var buttons = _card.Box("open").Sized(height: ButtonHeight);
        _timerButton = buttons.Add<ButtonWithTimer>().Inset();
        _hardButton = buttons.Price<HardMoneyButton>().Inset();
        _advertButton = buttons.RewardAd("open.shop").Inset();
        _tick = area.Icon("sign/tick", 76).At(-Gap.Tight, -Gap.Small, from: Corner.TopRight);
    }

    /// <summary>
    /// Needs Build first, and runs once for a view, because the click handler is added and a second
    /// call would add another.
    /// </summary>
    public void Init(ShopOfferData offer, GameTimestamp? cooldownEnd, Action<string> onOpen)
    {
        string id = offer.ItemID;
        _priceType = offer.PriceType;
        _name.Say($"case.{Look.Name}.specialdelivery");
        _timerButton.Init(0, cooldownEnd, _ => onOpen(id), Refresh);
        _hardButton.SetPrice((int)offer.Price);
        _hardButton.onClick.Add(() => onOpen(id));
        _advertButton.SetWatchAdListener(new AdInfo(AdInfo.AdType.Rewarded, DeliveryRewards.Group, "open case", id), result =>
        {
            // The case opens on any result but NotWatched.
            if (result != AdWatchResult.NotWatched) onOpen(id);
        });
        Refresh();
    }

    public void SetEndTime(GameTimestamp? end)
    {
        // The timer button takes the new end before Refresh reads it back. A null end refills the
        // case without a jump.
        _timerButton.SetEndTime(end);
        if (end is not null && Running) BurstOpen();
        Refresh();
    }

    private void BurstOpen()
    {
        _case.Get<Animator>()!.Play(Jump);
        AudioController.CallTrigger(AudioController.LootboxOpenTrigger);
    }

    private void Refresh()
    {
        // No end time, or one that has passed, means a full case.
        bool isEmpty = _timerButton.EndTime is { } end && GameTime.Now.IsBefore(end);
        _card.Recolour(isEmpty ? Tint.Grey : Tint.White);
        _showcase.Recolour(isEmpty ? Tint.Grey : Look.Tint);
        _case.Sprite = Sprites.Get($"delivery/case.{Look.Name}{(isEmpty ? ".open" : "")}");
        _tick.Object.SetActive(isEmpty);
        // An empty case shows the timer button whatever its price, since that button carries the
        // countdown; a full one shows it for FreeTime alone.
        _timerButton.Object.SetActive(isEmpty || _priceType == PriceTypes.FreeTime);
        _hardButton.Object.SetActive(!isEmpty && _priceType == PriceTypes.Hard);
        _advertButton.Object.SetActive(!isEmpty && _priceType == PriceTypes.Advert);
    }
}
