namespace Velmora.Engine;

/// <summary>
/// Something to press. It knows its state and, if told to, shows it by colour or sprite of its face; whoever wants to show more
/// listens to <see cref="LookChanged"/>. A face that moves when pressed is a child, so that the part that takes the hits stays.
/// </summary>
public abstract class Widget : Component, IPressHandler, IReleaseHandler, IHoverHandler
{
    private static Widget? selected;

    [SceneData] private bool interactable = true;
    [SceneData] private Image? face;
    [SceneData] private Transition transition;
    [SceneData] private StateColours colours = StateColours.Plain;
    [SceneData] private StateSprites sprites;
    private bool isPressed, isOver;

    /// <summary>The own flag; groups above may forbid the use all the same.</summary>
    public bool Interactable { get => interactable; set => Set(ref interactable, value); }

    /// <summary>The image that shows the state; the one on the same object when none is set.</summary>
    public Image? Face { get => face ?? Get<Image>(); set => Set(ref face, value); }

    public Transition Transition { get => transition; set => Set(ref transition, value); }
    public StateColours Colours { get => colours; set => Set(ref colours, value); }
    public StateSprites Sprites { get => sprites; set => Set(ref sprites, value); }

    public WidgetState State { get; private set; }

    /// <summary>A finger that is down on it is still over it.</summary>
    public bool IsPressed => isPressed && isOver;

    /// <summary>State or value is another than before, also when set silently: for whoever draws it.</summary>
    public Listeners LookChanged { get; } = new();

    /// <summary>Enabled, interactable and allowed by all groups.</summary>
    public bool IsUsable => Running && interactable && AllowedByGroups;

    public virtual void OnPress(Touch touch) => Press(true);

    public virtual void OnRelease(Touch touch) => Press(false);

    public void OnHover(bool over)
    {
        isOver = over;
        Refresh();
    }

    /// <summary>Makes it the selected one, until another is.</summary>
    protected void Select()
    {
        var before = selected;
        selected = this;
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
            shown.Instead = transition == Transition.Sprites ? sprites[now] : null;
            shown.Tint = transition == Transition.Colours ? colours[now] : Colour.White;
        }
        if (changed) LookChanged.Raise();
    }

    protected internal override void OnEnable() => Refresh();

    protected internal override void OnDisable()
    {
        isPressed = false;
        isOver = false;
        Refresh();
    }

    protected internal override void OnDestroy()
    {
        if (selected == this) selected = null;
    }

    private WidgetState StateNow =>
        !interactable || !AllowedByGroups ? WidgetState.Disabled
        : IsPressed ? WidgetState.Pressed
        : selected == this ? WidgetState.Selected
        : isOver ? WidgetState.Highlighted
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
        isPressed = down;
        Refresh();
    }

    private void Set<T>(ref T field, T value)
    {
        field = value;
        if (Created) Refresh();
    }
}
