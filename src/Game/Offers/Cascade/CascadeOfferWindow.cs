/*
 * Keeps a ladder of five cards in line with the steps not yet taken. Show stores the new list and
 * either redraws at once or, when one step has gone while the window is visible, runs Slide first.
 * Both ways end in ShowSteps, which also undoes the shift, the fade and the blocked input of a
 * slide, even one that was stopped halfway.
 */
using System.Collections;
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Shows the next three steps of a cascade, and question marks for two more. A step that is taken slides out at the top.</summary>
[Window]
public sealed partial class CascadeOfferWindow : TimedOfferWindow
{
    private const int KnownSteps = 3;
    private const float SlideSeconds = .45f;

    private IReadOnlyList<OfferStep> _steps = [];
    private Routine? _slide;

    /// <inheritdoc cref="StepButtons.Taken"/>
    public Listeners<int> StepTaken { get; } = new();

    public override bool KeepsMoneyInSight => true;

    /// <param name="stepsLeft">Those that are not yet taken.</param>
    public void Show(CascadeSkin skin, IReadOnlyList<OfferStep> stepsLeft)
    {
        _frame.Title.Say(skin.Title);
        _stage.Backdrop = skin.Backdrop;
        _hero.Sprite = Sprites.Get(skin.Hero);
        // Compares counts alone. Before the first Show the old list is empty, so the count looked
        // for is -1 and nothing slides.
        bool hasMovedOn = Object.ActiveInScene && stepsLeft.Count == _steps.Count - 1;
        _steps = stepsLeft;
        Stop(_slide);
        if (hasMovedOn) _slide = Run(Slide());
        else ShowSteps();
    }

    protected override void OnEnable() => ShowSteps();

    private IEnumerator Slide()
    {
        _ladderGroup.TakesHits = false;
        // Card height plus the column's gap, so the second card ends where the first stood and the
        // redraw does not jump. The cards still show the old steps meanwhile. At t = .5 the first
        // is half faded but has moved just an eighth of the way.
        float distance = _items[0].Rect.Size.Y + Gap.Wide;
        double start = Clock.Time;
        for (float t = 0; t < 1; t = (float)(Clock.Time - start) / SlideSeconds)
        {
            _items[0].Alpha = 1 - t;
            _ladder.Rect.AnchoredPosition = new Vector2(0, distance * t * t * t);
            yield return null;
        }
        ShowSteps();
    }

    private void ShowSteps()
    {
        _ladder.Rect.AnchoredPosition = Vector2.Zero;
        _ladderGroup.TakesHits = true;
        _finish.Object.SetActive(_steps.Count == 1);
        for (int i = 0; i < _items.Length; i++)
        {
            _items[i].Alpha = 1;
            _items[i].Object.SetActive(i < _steps.Count);
            if (i >= _steps.Count) continue;
            if (i < KnownSteps) _items[i].Show(_steps[i], i == 0 ? StepState.Current : StepState.Ahead, isLast: i == _steps.Count - 1);
            else _items[i].ShowSecret(_steps[i]);
        }
    }
}
