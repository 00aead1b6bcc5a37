/*
 * Checks a text field as a player uses it: typing, choosing, the clipboard, composing, and the
 * start and end of an edit. The constructor builds one field from a frame, label, placeholder,
 * caret and choice, and _heard collects the texts its Changed event reports. Tests send keys and
 * presses through the stage's host, then compare the text, the events and the places on the
 * screen. The numbers rest on the label: its left edge is at 340 and each letter is 20 wide at
 * size 40.
 */
using System.Numerics;

namespace Velmora.Engine.Tests;

public sealed class InputFieldTests : IDisposable
{
    private readonly Stage _stage = new();
    private readonly InputField _field;
    private readonly List<string> _heard = [];

    public InputFieldTests()
    {
        Fonts.Table = new FontTable();
        var canvas = _stage.Canvas().Object;
        var frame = Stage.Image(canvas, "frame", width: 400);
        var choice = Stage.Image(frame.Object, "choice");
        var text = SceneObject.Ui("text", frame.Object);
        text.Rect.Size = new Vector2(400, 60);
        var label = text.Add(new TextLabel { Size = 40, Align = TextAlign.Left });
        var empty = SceneObject.Ui("empty", frame.Object).Add(new TextLabel { Text = "Nickname" });
        _field = frame.Object.Add(new InputField
        {
            Label = label,
            Placeholder = empty,
            Caret = Stage.Image(frame.Object, "caret", width: 4),
            Choice = choice,
        });
        // Added before a test can add its own handler, so _heard notes a text before a later
        // handler replaces it.
        _field.Changed.Add(_heard.Add);
    }

    public void Dispose() => _stage.Dispose();

    /// <summary>
    /// Keeps one key down while the others are pressed in turn, for chords such as Control with C.
    /// The closing step runs a frame with the key up again.
    /// </summary>
    private void Hold(Key held, params Key[] keys)
    {
        InputFeed.KeyDown(held);
        foreach (var key in keys) _stage.Host.Press(key);
        InputFeed.KeyUp(held);
        _stage.Host.Step();
    }

    [Fact]
    public void Typing_changes_the_text_where_the_caret_is()
    {
        // Typing before the click is lost: the placeholder is still shown, and the list of heard
        // texts below starts with the later input.
        _stage.Host.Type("nobody listens yet");
        Assert.Equal(["frame", "Nickname"], _stage.Drawn);

        _stage.Host.Click(_field);
        // The line break is dropped, and the whole input counts as one change. The fourth letter
        // takes two chars in a string, which the steps below rely on.
        _stage.Host.Type("Оле\n𠮷нка");
        _stage.Host.Press(Key.Home);
        _stage.Host.Press(Key.Delete);
        _stage.Host.Type("A");
        // Three steps to the right choose three letters made of four chars, so a caret that
        // counted chars would cut the last one in half.
        Hold(Key.Shift, Key.Right, Key.Right, Key.Right);
        _stage.Host.Press(Key.Backspace);

        Assert.Equal("Aнка", _field.Text);
        Assert.Equal(["Оле𠮷нка", "ле𠮷нка", "Aле𠮷нка", "Aнка"], _heard);
        Assert.Equal(["frame", "Aнка", "caret"], _stage.Drawn);
        // The caret stands behind the first letter: 340 + 20.
        Assert.Equal(360, TextInput.Caret.X);
        // The field keeps the keys it uses, so the game does not see the Backspace.
        Assert.False(Keys.WentDown(Key.Backspace));
    }

    [Fact]
    public void Choices_are_copied_cut_and_replaced()
    {
        _field.Text = "berry";
        // Letter borders lie 20 apart from 340, so the press at +20 hits the border after "b" and
        // the move to +61 the nearest one at +60. That chooses "er".
        _stage.Host.Press(new Vector2(340 + 20, 960));
        _stage.Host.Move(new Vector2(340 + 61, 960));
        _stage.Host.Release(new Vector2(340 + 61, 960));
        // The choice is 40 wide from 360 on, and its origin is its middle, hence 380.
        Assert.Equal((380f, 40f), (_field.Choice!.Rect.ToScreen(Vector2.Zero).X, _field.Choice.Rect.Size.X));
        Hold(Key.Control, Key.C);
        Assert.Equal("er", TextInput.ReadClipboard());
        // Cutting leaves "bry", Control with A chooses all of it, the first paste replaces it by
        // "er" and the second adds another "er".
        Hold(Key.Control, Key.X, Key.A, Key.V, Key.V);
        Assert.Equal("erer", _field.Text);

        _field.Limit = 5;
        // Only "x" still fits as the fifth letter; the rest of the input is dropped, not the whole
        // of it.
        _stage.Host.Type("x𠮷");
        Assert.Equal("ererx", _field.Text);
    }

    [Fact]
    public void A_text_set_inside_the_change_event_counts_as_another_change()
    {
        string accepted = "";
        _field.Changed.Add(text =>
        {
            // Setting the text here raises Changed again from within the event. It ends because
            // the accepted text has at most 10 letters and takes the other branch.
            if (text.Length > 10) _field.Text = accepted;
            else accepted = text;
        });
        _field.Text = "0123456789";
        _stage.Host.Click(_field);
        _stage.Host.Type("x");

        Assert.Equal("0123456789", _field.Text);
        Assert.Equal(["0123456789", "0123456789x", "0123456789"], _heard);
    }

    [Fact]
    public void The_edit_ends_by_enter_escape_or_a_press_elsewhere()
    {
        var events = new List<string>();
        _field.Entered.Add(() => events.Add("in"));
        _field.EditEnded.Add(text => events.Add(text));
        _field.Left.Add(() => events.Add("out"));

        _stage.Host.Click(_field);
        _stage.Host.Type("one");
        _stage.Host.Press(Key.Enter);
        _stage.Host.Click(_field);
        _stage.Host.Type(" two");
        // Escape gives up the edit, so the text goes back to "one" and EditEnded reports that
        // instead of "one two".
        _stage.Host.Press(Key.Escape);
        _stage.Host.Click(_field);
        _stage.Host.Click(new Vector2(10, 10));
        Assert.Equal(["in", "one", "out", "in", "one", "out", "in", "one", "out"], events);

        // With no edit going on, Escape is left for the game to see.
        _stage.Host.Press(Key.Escape);
        Assert.True(Keys.WentDown(Key.Escape));
    }

    [Fact]
    public void What_an_input_method_composes_is_shown_before_it_counts()
    {
        _stage.Host.Click(_field);
        // Composed text is drawn in the label's place but raises no change; only the typed result
        // below does.
        TextInput.Compose("にほ");
        Assert.Equal(["frame", "にほ", "caret"], _stage.Drawn);
        Assert.Empty(_heard);

        TextInput.Compose("");
        _stage.Host.Type("日本");
        Assert.Equal(["日本"], _heard);
    }

    [Fact]
    public void A_text_longer_than_the_field_moves_until_the_caret_is_seen()
    {
        _stage.Host.Click(_field);
        _stage.Host.Type(new string('a', 30));
        // Thirty letters are 600 wide in a field of 400, so the text is shifted until the caret
        // stands on the right edge, 340 + 400. Home brings it back to the left edge.
        Assert.Equal(740, TextInput.Caret.X, .01f);
        _stage.Host.Press(Key.Home);
        Assert.Equal(340, TextInput.Caret.X, .01f);
    }
}
