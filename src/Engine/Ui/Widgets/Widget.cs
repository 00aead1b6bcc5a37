namespace Velmora.Engine;

/// <summary>
/// Something to press. It knows its state and, if told to, shows it by colour or sprite of its face; what shows more
/// listens to <see cref="LookChanged"/>. A face that moves when pressed is a child, so that the part that takes the hits stays.
/// </summary>
public abstract class Widget : Component, IPressHandler, IReleaseHandler, IHoverHandler
{
    private static Widget? _selected;

    [SceneData] private bool _interactable = true;
    [SceneData] private Image? _face;
    [SceneData] private Transition _transition;
    [SceneData] private StateColours _colours = StateColours.Plain;
    [SceneData] private StateSprites _sprites;
    private bool _isPressed, _isOver;

    /// <summary>The own flag; groups above may forbid the use all the same.</summary>
    public bool Interactable { get => _interactable; set => Set(ref _interactable, value); }

    /// <summary>The image that shows the state; the one on the same object when none is set.</summary>
    public Image? Face { get => _face ?? Get<Image>(); set => Set(ref _face, value); }

    public Transition Transition { get => _transition; set => Set(ref _transition, value); }
    public StateColours Colours { get => _colours; set => Set(ref _colours, value); }
    public StateSprites Sprites { get => _sprites; set => Set(ref _sprites, value); }

    public WidgetState State { get; private set; }

    /// <summary>A finger that is down on it is still over it.</summary>
    public bool IsPressed => _isPressed && _isOver;

    /// <summary>State or value has changed, also when set silently.</summary>
    public Listeners LookChanged { get; } = new();

    /// <summary>Enabled, interactable and allowed by all groups.</summary>
    public bool IsUsable => Running && _interactable && AllowedByGroups;

    public virtual void OnPress(Touch touch) => Press(true);

    public virtual void OnRelease(Touch touch) => Press(false);

    public void OnHover(bool over)
    {
        _isOver = over;
        Refresh();
    }

    /// <summary>Makes it the selected one, until another is.</summary>
    protected void Select()
    {
        var before = _selected;
        _selected = this;
        before?.Refresh();
        Refresh();
    }

    internal void Refresh()
    {
        var now = StateNow;
        bool changed = State != now;
        State = now;
        if (Face is { } shown)
        {
            shown.Instead = _transition == Transition.Sprites ? _sprites[now] : null;
            shown.Tint = _transition == Transition.Colours ? _colours[now] : Colour.White;
        }
        if (changed) LookChanged.Raise();
    }

    protected internal override void OnEnable() => Refresh();

    protected internal override void OnDisable()
    {
        _isPressed = false;
        _isOver = false;
        Refresh();
    }

    protected internal override void OnDestroy()
    {
        if (_selected == this) _selected = null;
    }

    private WidgetState StateNow =>
        !_interactable || !AllowedByGroups ? WidgetState.Disabled
        : IsPressed ? WidgetState.Pressed
        : _selected == this ? WidgetState.Selected
        : _isOver ? WidgetState.Highlighted
        : WidgetState.Normal;

    private bool AllowedByGroups
    {
        get
        {
            for (var at = Object; at is not null; at = at.Parent)
                if (at.Get<CanvasGroup>() is { Enabled: true, Interactable: false }) return false;
            return true;
        }
    }

    private void Press(bool down)
    {
        _isPressed = down;
        Refresh();
    }

    private void Set<T>(ref T field, T value)
    {
        field = value;
        if (Created) Refresh();
    }
}
