using System.Numerics;

namespace Velmora.Engine;

/// <summary>A line of text that the player types.</summary>
public sealed class InputField : Widget, IDragHandler
{
    private const double BlinkTime = .5;

    private readonly TextEdit edit = new();
    private string before = "";
    [SceneData] private string text = "";
    private double shownAt;
    private float home;

    /// <summary>Shows what is typed; a mask around it hides what is too long.</summary>
    [field: SceneData] public TextLabel? Label { get; set; }

    /// <summary>Shown while the field is empty.</summary>
    [field: SceneData] public TextLabel? Placeholder { get; set; }

    /// <summary>Lies in the label's object; the field moves it.</summary>
    [field: SceneData] public Image? Caret { get; set; }

    /// <summary>Lies behind the chosen characters, in the label's object.</summary>
    [field: SceneData] public Image? Choice { get; set; }

    /// <summary>The most characters; 0 for any number.</summary>
    [field: SceneData] public int Limit { get; set; }

    /// <summary>Setting it tells of the change as typing does.</summary>
    public string Text
    {
        get => text;
        set
        {
            if (text == value) return;
            SetSilently(value);
            Changed.Raise(value);
        }
    }

    public Listeners<string> Changed { get; } = new();

    /// <summary>The focus came.</summary>
    public Listeners Entered { get; } = new();

    /// <summary>The focus went.</summary>
    public Listeners Left { get; } = new();

    /// <summary>The player is done, by the enter key or by going elsewhere.</summary>
    public Listeners<string> EditEnded { get; } = new();

    /// <summary>The one that hears the keyboard.</summary>
    internal static InputField? Focused { get; private set; }

    internal Vector2 CaretOnScreen => Label is { } label ? label.Rect.ToScreen(new Vector2(XOf(edit.Caret), label.Rect.Low.Y)) : Vector2.Zero;

    public void SetSilently(string to)
    {
        text = edit.Text = to;
        Show();
        LookChanged.Raise();
    }

    public void Focus()
    {
        if (Focused == this || !IsUsable) return;
        Focused?.Leave();
        Focused = this;
        Keys.Typing = true;
        before = text;
        edit.MoveTo(text.Length, false);
        Select();
        Show();
        Entered.Raise();
    }

    public void Leave()
    {
        if (Focused != this) return;
        Focused = null;
        Keys.Typing = false;
        TextInput.Compose("");
        Show();
        EditEnded.Raise(text);
        Left.Raise();
    }

    public override void OnPress(Touch touch)
    {
        base.OnPress(touch);
        Focus();
        Place(touch, Keys.IsHeld(Key.Shift));
    }

    public void OnDrag(Touch touch) => Place(touch, true);

    internal void Type(ReadOnlySpan<Stroke> strokes)
    {
        if (strokes.Length > 0) shownAt = Clock.RealTime;
        foreach (var stroke in strokes)
        {
            if (Focused != this) return;
            Take(stroke);
            Text = edit.Text;
            Show();
        }
    }

    /// <summary>Brings label, placeholder, caret and choice up to date.</summary>
    internal void Show()
    {
        bool focused = Focused == this;
        string composed = focused ? TextInput.Composition : "";
        if (Placeholder is not null) Placeholder.Enabled = text.Length + composed.Length == 0;
        if (Label is null) return;
        Label.Raw = true;
        Label.Text = composed.Length > 0 ? text.Insert(edit.Caret, composed) : text;
        int caret = edit.Caret + composed.Length;
        Stretch(Choice, focused && edit.Caret != edit.Anchor, XOf(edit.Anchor), XOf(caret));
        Stretch(Caret, focused, XOf(caret), XOf(caret));
        // A text too long for the label moves until the caret is seen.
        float x = XOf(caret), seen = Math.Clamp(x, Label.Rect.Low.X, Label.Rect.High.X);
        Label.Rect.AnchoredPosition = Label.Rect.AnchoredPosition with { X = home + (focused ? seen - x : 0) };
    }

    protected internal override void OnCreate()
    {
        home = Label?.Rect.AnchoredPosition.X ?? 0;
        SetSilently(text);
    }

    protected internal override void OnFrame()
    {
        if (Focused == this && Caret is not null) Caret.Enabled = (Clock.RealTime - shownAt) % (2 * BlinkTime) < BlinkTime;
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        Leave();
    }

    private void Take(Stroke stroke)
    {
        bool choose = Keys.IsHeld(Key.Shift), command = Keys.IsHeld(Key.Control);
        switch (stroke.Key)
        {
            case Key.None: edit.Put(Line(stroke.Text), Limit); break;
            case Key.Backspace: edit.Erase(-1); break;
            case Key.Delete: edit.Erase(1); break;
            case Key.Left: edit.Step(-1, choose); break;
            case Key.Right: edit.Step(1, choose); break;
            case Key.Home: edit.MoveTo(0, choose); break;
            case Key.End: edit.MoveTo(text.Length, choose); break;
            case Key.A when command: edit.ChooseAll(); break;
            case Key.V when command: edit.Put(Line(TextInput.ReadClipboard()), Limit); break;
            case Key.C or Key.X when command:
                TextInput.WriteClipboard(edit.Chosen);
                if (stroke.Key == Key.X && edit.Chosen.Length > 0) edit.Erase(-1);
                break;
            case Key.Enter: Leave(); break;
            case Key.Escape:
                Text = before;
                Leave();
                break;
        }
    }

    private static string Line(string typed) => string.Concat(typed.Where(letter => !char.IsControl(letter)));

    private void Place(Touch touch, bool choose)
    {
        if (Label is not { } label || Focused != this) return;
        float x = label.Rect.FromScreen(touch.Position).X;
        int place = 0;
        while (place < text.Length && (XOf(place) + XOf(place + 1)) / 2 < x) place++;
        edit.MoveTo(place, choose);
        shownAt = Clock.RealTime;
        Show();
    }

    /// <summary>Where a place in the text lies in the label.</summary>
    private float XOf(int place) =>
        Label!.Rect.Low.X + (Label.Rect.Size.X - WidthOf(Label.Text.Length)) * (int)Label.Align / 2 + WidthOf(place);

    private float WidthOf(int place) => Fonts.Table.Width(Label!.Text.AsSpan(0, place), Label.Style.Weight) * Label.UsedSize;

    private static void Stretch(Image? bar, bool shown, float from, float to)
    {
        if (bar is null) return;
        bar.Enabled = shown;
        if (from != to) bar.Rect.Resize(0, MathF.Abs(to - from));
        bar.Rect.LocalPosition = bar.Rect.LocalPosition with { X = MathF.Min(from, to) + bar.Rect.Size.X * bar.Rect.Pivot.X };
    }
}
