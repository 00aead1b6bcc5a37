/*
 * Keeps a line of text in two copies, the field's own string and the one in its editor, which also
 * holds caret and anchor. Strokes change the editor first; the Text setter then copies the result
 * back and raises Changed only if it differs. One static reference names the focused field, and
 * typing, pointing and leaving do nothing on a field that it doesn't name.
 */
namespace Velmora.Engine;

/// <summary>A line of text that the player types.</summary>
public sealed partial class InputField : Widget, IDragHandler
{
    private readonly TextEdit _edit = new();
    [SceneData] private string _text = "";
    /// <summary>
    /// The text as the focus came, for the escape key to bring back.
    /// </summary>
    private string _before = "";

    /// <summary>The most characters; 0 for any number.</summary>
    [field: SceneData] public int Limit { get; set; }

    /// <summary>Setting it tells of the change as typing does.</summary>
    public string Text
    {
        get => _text;
        set
        {
            if (_text == value) return;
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

    /// <summary>
    /// Writes both copies, so editor and field agree; Limit is not applied here, only to typed and
    /// pasted text.
    /// </summary>
    public void SetSilently(string to)
    {
        _text = _edit.Text = to;
        Show();
        LookChanged.Raise();
    }

    public void Focus()
    {
        if (Focused == this || !IsUsable) return;
        // The old field leaves first, since its Leave clears Focused and Keys.Typing, which are
        // set just below.
        Focused?.Leave();
        Focused = this;
        Keys.Typing = true;
        _before = _text;
        _edit.MoveTo(_text.Length, false);
        Select();
        Show();
        Entered.Raise();
    }

    public void Leave()
    {
        if (Focused != this) return;
        // Cleared before the events, so a listener that calls Leave again returns at once.
        Focused = null;
        Keys.Typing = false;
        TextInput.Compose("");
        Show();
        EditEnded.Raise(_text);
        Left.Raise();
    }

    public override void OnPress(Touch touch)
    {
        base.OnPress(touch);
        Focus();
        // Does nothing if Focus was refused because the field isn't usable.
        Point(touch, Keys.IsHeld(Key.Shift));
    }

    public void OnDrag(Touch touch) => Point(touch, true);

    internal void Type(ReadOnlySpan<Stroke> strokes)
    {
        foreach (var stroke in strokes)
        {
            // Enter, escape or a listener may have ended the focus; the strokes left over are
            // dropped.
            if (Focused != this) return;
            Take(stroke);
            Text = _edit.Text;
            // Needed even when the text is unchanged, as a mere caret move makes the setter return
            // early.
            Show();
        }
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        // Otherwise Keys.Typing would stay set for a disabled field.
        Leave();
    }

    private void Take(Stroke stroke)
    {
        bool choose = Keys.IsHeld(Key.Shift), command = Keys.IsHeld(Key.Control);
        switch (stroke.Key)
        {
            case Key.None: _edit.Put(Line(stroke.Text), Limit); break;
            case Key.Backspace: _edit.Erase(-1); break;
            case Key.Delete: _edit.Erase(1); break;
            case Key.Left: _edit.Step(-1, choose); break;
            case Key.Right: _edit.Step(1, choose); break;
            case Key.Home: _edit.MoveTo(0, choose); break;
            case Key.End: _edit.MoveTo(_text.Length, choose); break;
            case Key.A when command: _edit.ChooseAll(); break;
            case Key.V when command: _edit.Put(Line(TextInput.ReadClipboard()), Limit); break;
            case Key.C or Key.X when command && _edit.Chosen.Length > 0:
                // Copied before the erase, while Chosen still holds the characters.
                TextInput.WriteClipboard(_edit.Chosen);
                if (stroke.Key == Key.X) _edit.Erase(-1);
                break;
            case Key.Enter:
                Leave();
                Submitted.Raise();
                break;
            case Key.Escape:
                // Restored before leaving, so EditEnded carries the old text.
                Text = _before;
                Leave();
                break;
        }
    }

    /// <summary>
    /// Drops control characters, so a pasted "a", line break, "b" becomes "ab".
    /// </summary>
    private static string Line(string typed) => string.Concat(typed.Where(letter => !char.IsControl(letter)));

    private void Point(Touch touch, bool choose)
    {
        if (Focused != this) return;
        _edit.MoveTo(PlaceAt(touch.Position), choose);
        Show();
    }
}
