using System.Numerics;

namespace Velmora.Engine.Tests;

public sealed class InputFieldTests : IDisposable
{
    private readonly Stage stage = new();
    private readonly InputField field;
    private readonly List<string> heard = [];

    public InputFieldTests()
    {
        Fonts.Table = new FontTable();
        var canvas = stage.Canvas().Object;
        var frame = Stage.Image(canvas, "frame", width: 400);
        var choice = Stage.Image(frame.Object, "choice");
        var text = SceneObject.Ui("text", frame.Object);
        text.Rect.Size = new Vector2(400, 60);
        var label = text.Add(new TextLabel { Size = 40, Align = TextAlign.Left });
        var empty = SceneObject.Ui("empty", frame.Object).Add(new TextLabel { Text = "Nickname" });
        field = frame.Object.Add(new InputField
        {
            Label = label,
            Placeholder = empty,
            Caret = Stage.Image(frame.Object, "caret", width: 4),
            Choice = choice,
        });
        field.Changed.Add(heard.Add);
    }

    public void Dispose() => stage.Dispose();

    private void Hold(Key held, params Key[] keys)
    {
        InputFeed.KeyDown(held);
        foreach (var key in keys) stage.Host.Press(key);
        InputFeed.KeyUp(held);
        stage.Host.Step();
    }

    [Fact]
    public void Typing_changes_the_text_where_the_caret_is()
    {
        stage.Host.Type("nobody listens yet");
        Assert.Equal(["frame", "Nickname"], stage.Drawn);

        stage.Host.Click(field);
        stage.Host.Type("Оле\n𠮷нка");
        stage.Host.Press(Key.Home);
        stage.Host.Press(Key.Delete);
        stage.Host.Type("A");
        Hold(Key.Shift, Key.Right, Key.Right, Key.Right);
        stage.Host.Press(Key.Backspace);

        Assert.Equal("Aнка", field.Text);
        Assert.Equal(["Оле𠮷нка", "ле𠮷нка", "Aле𠮷нка", "Aнка"], heard);
        Assert.Equal(["frame", "Aнка", "caret"], stage.Drawn);
        Assert.Equal(360, TextInput.Caret.X);
        Assert.False(Keys.WentDown(Key.Backspace));
    }

    [Fact]
    public void Choices_are_copied_cut_and_replaced()
    {
        field.Text = "berry";
        stage.Host.Press(new Vector2(340 + 20, 960));
        stage.Host.Move(new Vector2(340 + 61, 960));
        stage.Host.Release(new Vector2(340 + 61, 960));
        Assert.Equal((380f, 40f), (field.Choice!.Rect.ToScreen(Vector2.Zero).X, field.Choice.Rect.Size.X));
        Hold(Key.Control, Key.C);
        Assert.Equal("er", TextInput.ReadClipboard());
        Hold(Key.Control, Key.X, Key.A, Key.V, Key.V);
        Assert.Equal("erer", field.Text);

        field.Limit = 5;
        stage.Host.Type("x𠮷");
        Assert.Equal("ererx", field.Text);
    }

    [Fact]
    public void A_text_set_inside_the_change_event_counts_as_another_change()
    {
        string accepted = "";
        field.Changed.Add(text =>
        {
            if (text.Length > 10) field.Text = accepted;
            else accepted = text;
        });
        field.Text = "0123456789";
        stage.Host.Click(field);
        stage.Host.Type("x");

        Assert.Equal("0123456789", field.Text);
        Assert.Equal(["0123456789", "0123456789x", "0123456789"], heard);
    }

    [Fact]
    public void The_edit_ends_by_enter_escape_or_a_press_elsewhere()
    {
        var events = new List<string>();
        field.Entered.Add(() => events.Add("in"));
        field.EditEnded.Add(text => events.Add(text));
        field.Left.Add(() => events.Add("out"));

        stage.Host.Click(field);
        stage.Host.Type("one");
        stage.Host.Press(Key.Enter);
        stage.Host.Click(field);
        stage.Host.Type(" two");
        stage.Host.Press(Key.Escape);
        stage.Host.Click(field);
        stage.Host.Click(new Vector2(10, 10));
        Assert.Equal(["in", "one", "out", "in", "one", "out", "in", "one", "out"], events);

        stage.Host.Press(Key.Escape);
        Assert.True(Keys.WentDown(Key.Escape));
    }

    [Fact]
    public void What_an_input_method_composes_is_shown_before_it_counts()
    {
        stage.Host.Click(field);
        TextInput.Compose("にほ");
        Assert.Equal(["frame", "にほ", "caret"], stage.Drawn);
        Assert.Empty(heard);

        TextInput.Compose("");
        stage.Host.Type("日本");
        Assert.Equal(["日本"], heard);
    }

    [Fact]
    public void A_text_longer_than_the_field_moves_until_the_caret_is_seen()
    {
        stage.Host.Click(field);
        stage.Host.Type(new string('a', 30));
        Assert.Equal(740, TextInput.Caret.X, .01f);
        stage.Host.Press(Key.Home);
        Assert.Equal(340, TextInput.Caret.X, .01f);
    }
}
