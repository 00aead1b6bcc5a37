using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The tutor with his speech bubble, before the dimmed town. A tap anywhere leads to the next line.</summary>
public sealed partial class TutorialCharacterView : Component
{
    /// <summary>Seconds in which the tutor comes or goes.</summary>
    private const float WalkTime = .25f;

    /// <summary>Seconds for which a new line takes no tap: it was meant for what stood there before.</summary>
    private const double FirstGlance = .5;

    private TutorialTapPanel _tapPanel = null!;
    private Area _stage = null!;
    private Image _dim = null!, _figure = null!;
    private bool _isWanted;

    /// <summary>When the latest line came; never, once it has been tapped away.</summary>
    private double _spoke;

    /// <summary>From 0, away, to 1, there.</summary>
    private float _presence;

    public TutorialDialogueView DialogueView { get; private set; } = null!;

    public bool TakesTaps => _isWanted && Clock.RealTime - _spoke >= FirstGlance;

    /// <param name="picture">Shows the tutor's mood.</param>
    public void Appear(string picture)
    {
        _figure.Sprite = Sprites.Get(picture);
        if (!_isWanted) TakePlace();
        (_isWanted, _spoke) = (true, Clock.RealTime);
        _tapPanel.ToggleVisible(true);
        ShowPresence();
    }

    public void Hide()
    {
        _isWanted = false;
        _tapPanel.ToggleVisible(false);
        ShowPresence();
    }

    public void SetTapCallback(Action callback) => _tapPanel.Released.Add(_ =>
    {
        if (!TakesTaps) return;
        _spoke = double.PositiveInfinity;
        callback();
    });

    protected override void OnCreate() => ViewHolder.AddView(this, 0);

    protected override void OnFrame()
    {
        if (_stage.Object.ActiveSelf && _fitted != Rect.Size.X)
        {
            TakePlace();
            ShowPresence();
        }
        if (_presence == (_isWanted ? 1 : 0)) return;
        _presence = Math.Clamp(_presence + (_isWanted ? 1 : -1) * Clock.RealDelta / WalkTime, 0, 1);
        ShowPresence();
    }

    private void ShowPresence()
    {
        bool isSeen = _isWanted || _presence > 0;
        _stage.Object.SetActive(isSeen);
        _dim.Object.SetActive(isSeen);
        _dim.Colour = Colour.White.WithAlpha(_presence * Dimness);
        _figure.Rect.AnchoredPosition = _stand - Vector2.UnitY * (FigureHeight * (1 - Ease.OutBack.At(_presence)));
        DialogueView.Object.SetActive(_isWanted);
    }
}
