using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// The tutor with his speech bubble, before the dimmed town. A tap anywhere asks him to go on, if it has begun when his words had been there
/// for a moment, and is not the first one beside words that have come by themselves: whoever is busy clicking must not miss them. One that
/// hits what his words ask for counts, and one that was aimed at something else reaches it if he can wait. A mouse that still lies where it was
/// when they came is aimed at nothing: there may be a button behind the cross of a window that has just been closed.
/// </summary>
public sealed partial class TutorialCharacterView : Component
{
    /// <summary>Seconds in which he comes or goes.</summary>
    private const float WalkTime = .25f;

    /// <summary>Seconds for words that follow others: the player has just asked for them.</summary>
    private const double NextGlance = .8;

    /// <summary>Seconds after which words beside the player's work are no longer overlooked.</summary>
    private const double MostOverlooked = 3;

    /// <summary>A hand that rests after a click may move the mouse so far, and aims at nothing by that.</summary>
    private const float Drift = 80;

    /// <summary>Seconds that he and his words wait for his picture at most.</summary>
    private const double Patience = 3;

    private TutorialTapPanel _tapPanel = null!;
    private Area _stage = null!;
    private Image _dim = null!, _figure = null!;

    /// <summary>His next mood. It is not seen itself, and on only until all of it is drawn, or has been waited for long enough.</summary>
    private Image _nextFigure = null!;
    private long _askedInFrame;
    private double _latest;

    private bool _isWanted, _isTapMeant;

    /// <summary>His words have been tapped away, and stay while the lesson shows something.</summary>
    private bool _isAnswered;

    /// <summary>Nobody has asked for his words, and so far nobody has shown that he has seen them.</summary>
    private bool _isUnnoticed;
    private double _came;

    /// <summary>Where the mouse lay when his words came, and whether the player had led it there after his last click.</summary>
    private Vector2 _mouse;
    private bool _wasMouseLed;
    private FirstGlance _firstGlance;
    private Func<Vector2, bool>? _isAskedFor;
    private Func<bool> _letGo = static () => false;
    private float _dimness;

    /// <summary>From 0 while he is away to 1; and how far he has taken the screen for his words.</summary>
    private float _presence, _attention;

    /// <summary>A window was open when he came. What opens or closes while he speaks does not move him.</summary>
    private bool _isBeforeWindow;

    private Stance _stance = Standing;

    /// <summary>The width of the screen in which he has taken his place.</summary>
    private float _fitted;

    public TutorialDialogueView DialogueView { get; private set; } = null!;

    public bool TakesTaps => _attention == 1 && _firstGlance.IsOver && !_isAnswered;

    /// <summary>He is there, or on his way, and has yet to speak.</summary>
    public bool IsLookingIn { get; private set; }

    private bool IsExpected => _isWanted || IsLookingIn;

    /// <summary>He comes without a word, and every click still does what it was aimed at.</summary>
    public void LookIn()
    {
        if (IsExpected) return;
        Await(Sprites.Get("tutor/waves"));
        ChoosePlace();
        IsLookingIn = true;
        ShowPresence();
    }

    /// <param name="picture">Shows his mood.</param>
    /// <param name="isAskedFor">Tells whether a click at a point of the screen does what his words ask for.</param>
    /// <param name="dims">False when there is something to watch in the town.</param>
    public void Appear(string picture, Func<Vector2, bool>? isAskedFor = null, bool dims = true)
    {
        (_isAskedFor, _dimness) = (isAskedFor, dims ? Dimness : 0);
        Await(Sprites.Get(picture));
        if (!IsExpected) ChoosePlace();
        _isUnnoticed = !_isWanted && QuietMoment.IsUnasked;
        (_mouse, _wasMouseLed) = (Touches.Pointer, QuietMoment.WayFromClick > Drift);
        _firstGlance.Begin(_isWanted ? NextGlance : FirstGlance.Length);
        (_isWanted, IsLookingIn, _isAnswered) = (true, false, false);
        _tapPanel.ToggleVisible(true);
        ShowPresence();
    }

    public void Hide()
    {
        _isWanted = IsLookingIn = false;
        _tapPanel.ToggleVisible(false);
        ShowPresence();
    }

    /// <param name="letGo">Asked when the player clicks on something else: gets out of his way, or answers false.</param>
    public void SetTapCallback(Action callback, Func<bool> letGo)
    {
        _letGo = letGo;
        foreach (var panel in (TutorialTapPanel[])[_tapPanel, DialogueView.TapPanel])
            panel.Released.Add(_ =>
            {
                if (!_isTapMeant) return;
                _isAnswered = true;
                callback();
            });
    }

    protected override void OnCreate()
    {
        ViewHolder.AddView(this, 0);
        _tapPanel.Pressed.Add(OnPress);
        DialogueView.TapPanel.Pressed.Add(() => NoteTap(isMeant: true));
    }

    protected override void OnFrame()
    {
        DialogueView.AsksForTap = TakesTaps;
        if (_stage.Object.ActiveSelf && _fitted != Rect.Size.X)
        {
            TakePlace();
            ShowPresence();
        }
        if (_nextFigure.Object.ActiveSelf && IsNextMoodReady) ChangeMood();
        if (_presence == 0 && _nextFigure.Object.ActiveSelf) return;
        bool hasMoved = Approach(ref _presence, IsExpected), hasTurned = Approach(ref _attention, _isWanted);
        if (hasTurned && _attention == 1)
        {
            _came = Clock.RealTime;
            _firstGlance.Begin();
        }
        if (hasMoved || hasTurned) ShowPresence();
    }

    /// <returns>Whether it was not there yet.</returns>
    private static bool Approach(ref float share, bool isWanted)
    {
        float before = share;
        share = Math.Clamp(share + (isWanted ? 1 : -1) * Clock.RealDelta / WalkTime, 0, 1);
        return share != before;
    }

    private void ChoosePlace()
    {
        _isBeforeWindow = QuietMoment.IsPlayerBusy;
        TakePlace();
    }

    private bool IsNextMoodReady =>
        Clock.Frame > _askedInFrame && (!_nextFigure.Get<CanvasGroup>()!.IsWaiting || Clock.RealTime >= _latest);

    /// <summary>Until it is drawn he stays as he is: away, or in his last mood.</summary>
    private void Await(Sprite mood)
    {
        _nextFigure.Sprite = mood;
        _nextFigure.Object.SetActive(true);
        _nextFigure.Get<CanvasGroup>()!.IsAwaited = true;
        (_askedInFrame, _latest) = (Clock.Frame, Clock.RealTime + Patience);
    }

    private void ChangeMood()
    {
        _figure.Sprite = _nextFigure.Sprite;
        _nextFigure.Object.SetActive(false);
    }

    /// <summary>
    /// The first click beside words that have come by themselves was aimed at what was there before, if they have just come or it hits a button.
    /// When the tutor cannot wait, it draws the eye to them.
    /// </summary>
    private void OnPress()
    {
        var point = Touches.Pointer;
        bool isOverlooked = _isUnnoticed && (_attention < 1 || Clock.RealTime <= _came + MostOverlooked);
        bool isAimed = Vector2.Distance(point, _mouse) > Drift || (isOverlooked && _wasMouseLed);
        bool isAskedFor = _isAskedFor?.Invoke(point) == true, isOnButton = isAimed && BehindLesson.HasButton(point);
        if (!isAskedFor && (isOnButton || (isAimed && isOverlooked && BehindLesson.HasThing(point))) && _letGo())
        {
            _isTapMeant = false;
            Pointer.PassOn();
            return;
        }
        bool isMeant = isAskedFor || !(isOverlooked || (_isUnnoticed && isOnButton));
        if (TakesTaps && !isMeant) DialogueView.Pose.PopUp();
        NoteTap(isMeant);
    }

    private void NoteTap(bool isMeant)
    {
        _isTapMeant = TakesTaps && isMeant;
        if (TakesTaps) _isUnnoticed = false;
        else _firstGlance.Prolong();
    }

    private void ShowPresence()
    {
        bool isSeen = IsExpected || _presence > 0;
        _stage.Object.SetActive(isSeen);
        _dim.Object.SetActive(isSeen);
        _dim.Colour = Colour.White.WithAlpha(_attention * _dimness);
        _figure.Rect.AnchoredPosition = _stance.Place
            - new Vector2(_stance.Aside * (1 - _attention), FigureHeight * (1 - Ease.OutBack.At(_presence)));
        DialogueView.Object.SetActive(_isWanted && _presence > 0);
    }
}
