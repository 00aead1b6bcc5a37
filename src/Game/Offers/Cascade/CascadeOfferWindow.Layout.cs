/*
 * Builds the cascade window once: a side stage with picture, call and countdown, and a masked view
 * that holds the ladder of steps with the finish below it. The cards made here stay in _items;
 * ShowSteps refills, shows or hides them instead of making new ones.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class CascadeOfferWindow : ILayout
{
    private readonly CascadeOfferItem[] _items = new CascadeOfferItem[KnownSteps + 2];
    private WindowFrame _frame = null!;
    private StageBand _stage = null!;
    private Image _hero = null!;
    private Area _ladder = null!, _finish = null!;
    private CanvasGroup _ladderGroup = null!;

    public void Build(Area area)
    {
        _frame = area.FullWindow("cascade.starter");
        _stage = _frame.Content.SideStage(Backdrop.Teal, 300);
        _stage.Prop("reward/lootbox", 160, 56, 150, 10);
        _hero = _stage.Hero("offer/starter");
        _stage.Prop("currency/hard", -96, 86, 104, -14);
        _stage.Words.Inset(430, Gap.Wide, Gap.Large, Gap.Small);
        _stage.Label("cascade.call", TextSize.Headline);
        CountDownIn(_stage.Words.Centred().TimerTag());

        // The mask cuts off the card that Slide moves out beyond the upper edge.
        var view = _frame.Content.Box("view").Fill();
        view.Object.Add<Mask>();
        _ladder = view.Column(Gap.Wide, new Padding(Gap.Large, Gap.Large, Gap.Wide, 0)).Across(0, 0, 0);
        _ladderGroup = _ladder.Object.Add<CanvasGroup>();
        for (int i = 0; i < _items.Length; i++)
        {
            _items[i] = CascadeOfferItem.In(_ladder).Named($"step {i + 1}");
            // Passes the taken step on to the window's own listeners, so they need not know the
            // cards.
            _items[i].Buttons.Taken.Add(StepTaken.Raise);
        }
        _finish = _ladder.Column(Gap.Wide, new Padding(Gap.Wide, Gap.Wide, 120, 0));
        _finish.Centred().RaisedIcon("sign/finish", 480);
        _finish.Message("cascade.finish", TextSize.Headline);
        _frame.Content.Fade();
    }
}
