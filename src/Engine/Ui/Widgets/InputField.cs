namespace Velmora.Engine;

/// <summary>A line of text that the player types.</summary>
public sealed partial class InputField : Widget, IDragHandler
{
    private readonly TextEdit edit = new();
    [SceneData] private string text = "";
    private string before = "";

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

    /// <summary>The player is done, by the enter key or by going elsewhere; the escape key brings the old text back first.</summary>
    public Listeners<string> EditEnded { get; } = new();

    /// <summary>The player has pressed the enter key; the edit has ended by then.</summary>
    public Listeners Submitted { get; } = new();

    /// <summary>The one that hears the keyboard.</summary>
    internal static InputField? Focused { get; private set; }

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
        Point(touch, Keys.IsHeld(Key.Shift));
    }

    public void OnDrag(Touch touch) => Point(touch, true);

    internal void Type(ReadOnlySpan<Stroke> strokes)
    {
        foreach (var stroke in strokes)
        {
            if (Focused != this) return;
            Take(stroke);
            Text = edit.Text;
            Show();
        }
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
            case Key.C or Key.X when command && edit.Chosen.Length > 0:
                TextInput.WriteClipboard(edit.Chosen);
                if (stroke.Key == Key.X) edit.Erase(-1);
                break;
            case Key.Enter:
                Leave();
                Submitted.Raise();
                break;
            case Key.Escape:
                Text = before;
                Leave();
                break;
        }
    }

    private static string Line(string typed) => string.Concat(typed.Where(letter => !char.IsControl(letter)));

    private void Point(Touch touch, bool choose)
    {
        if (Focused != this) return;
        edit.MoveTo(PlaceAt(touch.Position), choose);
        Show();
    }
}
