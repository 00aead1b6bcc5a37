/*
 * Builds and fills one card in the ladder of a cascade offer. In makes the step object, its
 * CanvasGroup and the children once; after that the same card is refilled through Show for a known
 * step or ShowSecret for one that is still hidden. Both start with ShowParts and set the ground
 * and the arrow themselves, so a card can turn from secret to known without keeping parts of its
 * former state.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One step on the ladder of a cascade: gold when it is due, violet when it costs money, question marks while it is far off.</summary>
public sealed class CascadeOfferItem : Component
{
    private const float ButtonWidth = 290, ButtonHeight = 132, TileWidth = 192;

    private LadderStep _step = null!;
    private RewardRow _rewards = null!;
    private Area _paidGround = null!, _secrets = null!, _secretLock = null!;
    private Area[] _marks = [];
    private TextLabel _missingTier = null!;
    private Image _arrow = null!;

    public StepButtons Buttons { get; private set; } = null!;

    /// <summary>
    /// Needs the CanvasGroup that In adds before the item, and fades the card together with its
    /// children.
    /// </summary>
    public float Alpha { set => Get<CanvasGroup>()!.Alpha = value; }

    public static CascadeOfferItem In(Area ladder)
    {
        var step = ladder.LadderStep();
        step.Object.Add<CanvasGroup>();
        var item = step.Object.Add(new CascadeOfferItem { _step = step });
        item.Build(step.Card);
        return item;
    }

    public void Show(OfferStep step, StepState state, bool isLast)
    {
        // Violet for money wins over the yellow of the current step: a paid first step is violet,
        // a free one yellow, a free later one white. Paid prizes are shown as legendary copies
        // made by "with", so those in the step keep their own rarity.
        bool isPaid = step.Cost == StepCosts.Real;
        ShowParts(isSecret: false, lacksTier: step.MissingTier > 0);
        _step.Show(step.Number, state);
        _step.Card.Recolour(isPaid ? Tint.Violet : state == StepState.Current ? Tint.Yellow : Tint.White);
        _paidGround.Object.SetActive(isPaid && step.MissingTier == 0);
        _rewards.Show(isPaid ? [.. step.Prizes.Select(static prize => prize with { Rarity = Rarity.Legendary, IsSpecial = true })] : step.Prizes);
        _arrow.Object.SetActive(!isLast);
        Buttons.Show(step, state);
        if (step.MissingTier > 0) _missingTier.Say("finish.stage.workshop", Phrase.Of($"prestige.name.{step.MissingTier}.prestige"));
    }

    /// <summary>
    /// The marks follow the number of prizes but stop at the two that Build made: one prize shows
    /// one mark, three show two.
    /// </summary>
    public void ShowSecret(OfferStep step)
    {
        ShowParts(isSecret: true, lacksTier: false);
        _step.Show(step.Number, StepState.Ahead);
        _step.Card.Recolour(Tint.Grey);
        _paidGround.Object.SetActive(false);
        _arrow.Object.SetActive(false);
        for (int i = 0; i < _marks.Length; i++) _marks[i].Object.SetActive(i < step.Prizes.Count);
    }

    /// <summary>
    /// Buttons, missing tier and lock take turns: as the two callers use it, exactly one of them is
    /// active.
    /// </summary>
    private void ShowParts(bool isSecret, bool lacksTier)
    {
        _rewards.Object.SetActive(!isSecret);
        _secrets.Object.SetActive(isSecret);
        _secretLock.Object.SetActive(isSecret);
        _missingTier.Object.SetActive(lacksTier);
        Buttons.Object.SetActive(!isSecret && !lacksTier);
    }

    private void Build(Area card)
    {
        card.AsRow(0, new Padding(Gap.Medium, Gap.Medium, Gap.Large, Gap.Large));
        _paidGround = card.Banner(Tint.Violet).Inset();
        _rewards = card.Rewards(TileWidth);
        _secrets = card.Row(TileWidth * .33f);
        // The marks are added to _secrets, so that row has to exist first.
        _marks = [AddMark(), AddMark()];
        card.Spacer();
        Buttons = StepButtons.In(card.Box("buttons").Sized(ButtonWidth, ButtonHeight), ButtonSize.Large);
        _missingTier = card.Description(align: TextAlign.Middle).Sized(ButtonWidth);
        _secretLock = card.Centred().Sized(ButtonWidth);
        _secretLock.Icon("sign/lock", 88);
        _arrow = card.RaisedIcon("sign/pointer", 68).At(130, -40, from: Corner.BottomRight);
    }

    private Area AddMark()
    {
        var mark = _secrets.Plate("rarity/unknown.prize").Sized(TileWidth, 104);
        mark.Description(Phrase.Plain("?"), TextSize.Title, TextAlign.Middle).Inset(bottom: Gap.Tight);
        return mark;
    }
}
