/*
 * Rolls a menu open and shut by changing its height and opacity. ToggleDropdown flips _isExpanded,
 * picks the size to reach and starts Roll, which carries the change out over several frames. A
 * touch elsewhere closes the menu the same way, while OnDisable shuts it at once.
 * _contentSizeFitter governs the height only while the menu rests open, and OnCreate needs the
 * parts made by Build.
 */
using System.Collections;
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A menu that rolls down below its button with the money that is asked for less often, until the player touches something else.</summary>
public sealed partial class CurrenciesDropdown : Component, ILayout
{
    /// <summary>Units of height in a second.</summary>
    private const float _animationSpeed = 2400;

    private static readonly Curve _animationCurveOpen = Curve.Through(Ease.OutCubic, (0, 0), (1, 1));
    private static readonly Curve _animationCurveClose = Curve.Through(Ease.InOut, (0, 0), (1, 1));

    private Button _dropdownButton = null!;
    private SceneObject _arrow = null!;
    private UiRect _dropdownMenu = null!;
    private Area _layout = null!;
    private CanvasGroup _canvasGroup = null!;
    private SizeFitter _contentSizeFitter = null!;
    private Routine? _animationRoutine;
    private Vector2 _collapsedSize, _targetSize;
    private bool _isExpanded;

    /// <summary>All that shows while the menu is rolled up.</summary>
    public UiRect Button => _dropdownButton.Face!.Rect;

    /// <summary>Puts an entry on top of the menu.</summary>
    public void AddChild(Component child, bool activeState)
    {
        // An entry that is in the menu already moves to the top as well, so a series of calls ends
        // up in reverse order.
        child.Object.SetParent(_layout.Object);
        child.Object.PlaceFirst();
        child.SetActiveOptimize(activeState);
    }

    public void ToggleDropdown()
    {
        // A roll under way is dropped, and the new one starts from the height reached so far, so
        // the menu can turn back halfway.
        Stop(_animationRoutine);
        _isExpanded = !_isExpanded;
        _targetSize = _isExpanded ? CalculateLayoutSize() : _collapsedSize;
        _canvasGroup.Interactable = _canvasGroup.TakesHits = _isExpanded;
        // The fitter would otherwise fight with Roll over the height.
        _contentSizeFitter.Height = false;
        _animationRoutine = Run(Roll());
    }

    /// <summary>Rolls the menu up if it is open.</summary>
    public bool TryMinimize()
    {
        if (!_isExpanded) return false;
        ToggleDropdown();
        return true;
    }

    /// <summary>What the menu needs for its shown entries.</summary>
    public Vector2 CalculateLayoutSize()
    {
        var group = _layout.Get<VerticalGroup>()!;
        // ActiveSelf ignores the parents, so entries count even while the menu itself is still
        // switched off.
        float[] heights = [.. _layout.Object.Children.Where(static child => child.ActiveSelf).Select(static child => child.Rect.Size.Y)];
        // Three entries of 100 with a spacing of 22 need 300 + 44, and the padding on top of that.
        return new(_dropdownMenu.Size.X, heights.Sum() + group.Spacing * (heights.Length - 1) + group.Padding.Top + group.Padding.Bottom);
    }

    /// <summary>
    /// The menu hangs outside the component's own rect, so the children are tested too; without
    /// them a touch on an entry would close it.
    /// </summary>
    public bool IsPointerInsideDropdownWithChildren(Vector2 point) =>
        IsPointerInsideRectTransform(Rect, point) || Object.Children.Any(child => IsPointerInsideRectTransform(child.Rect, point));

    public bool IsPointerInsideRectTransform(UiRect rect, Vector2 point) => rect.Covers(point);

    protected override void OnCreate()
    {
        _collapsedSize = _dropdownMenu.Size with { Y = 0 };
        _dropdownButton.Clicked.Add(ToggleDropdown);
        Collapse();
    }

    protected override void OnFrame()
    {
        if (!_isExpanded) return;
        // Only the first touch counts, in the frame in which it begins. The button lies inside the
        // tested area, so a tap on it is left to its own click.
        bool isTouchedBeside = Touches.All is [{ Phase: TouchPhase.Began } touch, ..] && !IsPointerInsideDropdownWithChildren(touch.Position);
        if (isTouchedBeside) ToggleDropdown();
    }

    protected override void OnDisable() => Collapse();

    private void Collapse()
    {
        _isExpanded = _canvasGroup.Interactable = _canvasGroup.TakesHits = _contentSizeFitter.Height = false;
        _canvasGroup.Alpha = 0;
        _dropdownMenu.Size = _collapsedSize;
        _dropdownMenu.Object.SetActive(false);
        TurnArrow();
    }

    private IEnumerator Roll()
    {
        TurnArrow();
        _dropdownMenu.Object.SetActive(true);
        double begin = Clock.Time;
        yield return null;
        var start = _dropdownMenu.Size;
        // The speed is fixed, so the time follows the distance: 600 units take a quarter of a
        // second. With no distance the duration is 0 and the loop, which divides by it, is
        // skipped.
        double duration = Math.Abs(_targetSize.Y - start.Y) / _animationSpeed;
        var curve = _isExpanded ? _animationCurveOpen : _animationCurveClose;
        while (Clock.Time - begin < duration)
        {
            float share = curve.At((Clock.Time - begin) / duration);
            // Closing fades four times as fast as the curve runs: at a share of .25 the menu is
            // invisible, while its height still shrinks.
            _canvasGroup.Alpha = Math.Clamp(_isExpanded ? share : 1 - 4 * share, 0, 1);
            _dropdownMenu.Size = Vector2.Lerp(start, _targetSize, Math.Clamp(share, 0, 1));
            yield return null;
        }
        // The last step of the loop falls short of the end, so the final values are set here.
        _dropdownMenu.Size = _targetSize;
        _canvasGroup.Alpha = _isExpanded ? 1 : 0;
        _contentSizeFitter.Height = _isExpanded;
        _dropdownMenu.Object.SetActive(_isExpanded);
    }

    private void TurnArrow() => _arrow.Rect.LocalAngles = new Vector3(0, 0, _isExpanded ? 180 : 0);
}
