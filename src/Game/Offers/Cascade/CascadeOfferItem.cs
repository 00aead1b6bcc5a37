using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// One step on the ladder of a cascade: gold when it is due, violet when it costs money, question marks while it is far off. The buttons of
/// neighbours lie on different sides, for the next step comes to where the last one was, and a second click would take it.
/// </summary>
public sealed class CascadeOfferItem : Component
{
    /// <summary>Places in the row, between which lies the room that is left.</summary>
    private const int Left = 1, Right = 3;

    private const float ButtonWidth = 290, ButtonHeight = 132, TileWidth = 192;

    private LadderStep _step = null!;
    private RewardRow _rewards = null!;
    private Area _paidGround = null!, _gifts = null!, _side = null!, _secrets = null!, _secretLock = null!;
    private Area[] _marks = [];
    private TextLabel _missingTier = null!;
    private Image _arrow = null!;

    public StepButtons Buttons { get; private set; } = null!;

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
        bool isPaid = step.Cost == StepCosts.Real;
        ShowParts(isSecret: false, lacksTier: step.MissingTier > 0);
        ShowNumber(step.Number, state);
        _step.Card.Recolour(isPaid ? Tint.Violet : state == StepState.Current ? Tint.Yellow : Tint.White);
        _paidGround.Object.SetActive(isPaid && step.MissingTier == 0);
        _rewards.Show(isPaid ? [.. step.Prizes.Select(static prize => prize with { Rarity = Rarity.Legendary, IsSpecial = true })] : step.Prizes);
        _arrow.Object.SetActive(!isLast);
        Buttons.Show(step, state);
        if (step.MissingTier > 0) _missingTier.Say("finish.stage.workshop", Phrase.Of($"prestige.name.{step.MissingTier}.prestige"));
    }

    public void ShowSecret(OfferStep step)
    {
        ShowParts(isSecret: true, lacksTier: false);
        ShowNumber(step.Number, StepState.Ahead);
        _step.Card.Recolour(Tint.Grey);
        _paidGround.Object.SetActive(false);
        _arrow.Object.SetActive(false);
        for (int i = 0; i < _marks.Length; i++) _marks[i].Object.SetActive(i < step.Prizes.Count);
    }

    private void ShowNumber(int number, StepState state)
    {
        _step.Show(number, state);
        bool isOdd = number % 2 == 1;
        (_gifts.Object.SiblingIndex, _side.Object.SiblingIndex) = isOdd ? (Left, Right) : (Right, Left);
    }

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
        _gifts = card.Row(0);
        _rewards = _gifts.Rewards(TileWidth);
        _secrets = _gifts.Row(TileWidth * .33f);
        _marks = [AddMark(), AddMark()];
        card.Spacer();
        _side = card.Column(0).Sized(ButtonWidth);
        Buttons = StepButtons.In(_side.Box("buttons").Sized(ButtonWidth, ButtonHeight), ButtonSize.Large);
        _missingTier = _side.Description(align: TextAlign.Middle);
        _secretLock = _side.Centred();
        _secretLock.Icon("sign/lock", 88);
        _arrow = card.RaisedIcon("sign/pointer", 68).At(0, -40, from: Corner.Bottom);
    }

    private Area AddMark()
    {
        var mark = _secrets.Plate("rarity/unknown.prize").Sized(TileWidth, 104);
        mark.Description(Phrase.Plain("?"), TextSize.Title, TextAlign.Middle).Inset(bottom: Gap.Tight);
        return mark;
    }
}
