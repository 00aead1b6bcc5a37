using System.Numerics;

namespace Velmora.Engine.Tests;

public sealed class LayoutTests : IDisposable
{
    private readonly Stage _stage = new();

    private readonly SceneObject _canvas;

    public void Dispose() => _stage.Dispose();

    public LayoutTests()
    {
        Fonts.Table = new FontTable();
        _canvas = _stage.Canvas().Object;
    }

    private UiRect Box(SceneObject parent, string name, float width, float height) => Stage.Image(parent, name, 0, 0, width, height).Rect;

    /// <summary>Left, top, width and height, counted from the parent's upper left corner.</summary>
    private static (float X, float Y, float Width, float Height) Place(UiRect rect)
    {
        var parent = rect.Object.Parent!.Rect;
        // Both corners are measured from the parent's pivot, so their difference does not depend
        // on where either pivot lies. Y grows upwards there, which is why it is negated on return.
        var corner = new Vector2(rect.LocalPosition.X, rect.LocalPosition.Y)
            + new Vector2(rect.Low.X, rect.High.Y) - new Vector2(parent.Low.X, parent.High.Y);
        // Only the place is rounded; the size is returned as it is, so a size with a rounding
        // error needs a check with a tolerance.
        return (MathF.Round(corner.X, 2), MathF.Round(-corner.Y, 2), rect.Size.X, rect.Size.Y);
    }

    [Fact]
    public void A_column_places_what_is_shown_and_does_not_float_from_the_top()
    {
        var column = Box(_canvas, "column", 300, 500);
        // The padding is left, right, top, bottom, as the places below show: the first child
        // starts at 10 from the left and 30 from the top.
        column.Object.Add(new VerticalGroup { Padding = new Padding(10, 20, 30, 40), Spacing = 5 });
        var first = Box(column.Object, "first", 100, 50);
        // Neither the hidden box nor the floating badge takes up room or spacing, so the second
        // box starts at 30 + 50 + 5 = 85.
        Box(column.Object, "hidden", 100, 50).Object.SetActive(false);
        Box(column.Object, "badge", 50, 50).Object.Add<Floating>();
        var second = Box(column.Object, "second", 200, 60);
        _stage.Host.Step();
        Assert.Equal((10, 30, 100, 50), Place(first));
        Assert.Equal((10, 85, 200, 60), Place(second));

        // Now centred and at the bottom. Across, 300 - 10 - 20 leaves 270, so a width of 200
        // starts at 10 + 35. Down, the children need 60 + 5 + 50 = 115 and start at 500 - 40 - 115
        // = 345.
        column.Object.Get<VerticalGroup>()!.Alignment = new Vector2(.5f, 0);
        second.Object.PlaceFirst();
        _stage.Host.Step();
        Assert.Equal((45, 345, 200, 60), Place(second));
        Assert.Equal((95, 410, 100, 50), Place(first));

        second.Object.SetActive(false);
        _stage.Host.Step();
        // The one child left stays at the bottom, at 500 - 40 - 50 = 410, and the column itself
        // keeps its size.
        Assert.Equal((95, 410, 100, 50), Place(first));
        Assert.Equal(new Vector2(300, 500), column.Size);
    }

    [Fact]
    public void A_row_shares_its_width_where_it_stretches_its_children()
    {
        var row = Box(_canvas, "row", 320, 100);
        row.Object.Add(new HorizontalGroup { Spacing = 10, StretchWidth = true, StretchHeight = true });
        // The widths 1 and 500 must not matter: both children get (320 - 10) / 2 = 155 and the
        // full height.
        UiRect left = Box(row.Object, "left", 1, 1), right = Box(row.Object, "right", 500, 1);
        UiLayout.Rebuild(row);
        Assert.Equal((0, 0, 155, 100), Place(left));
        Assert.Equal((165, 0, 155, 100), Place(right));
    }

    [Fact]
    public void In_a_row_a_filler_takes_what_is_left_and_long_texts_give_way()
    {
        var row = Box(_canvas, "row", 300, 100);
        row.Object.Add(new HorizontalGroup { Spacing = 10, Alignment = new Vector2(.5f, 1) });
        var icon = Box(row.Object, "icon", 50, 50);
        var text = SceneObject.Ui("text", row.Object);
        var label = text.Add(new TextLabel { Size = 40, Text = "12345", SmallestSize = 20 });
        text.Add(new SizeFitter { Width = true });
        UiLayout.Rebuild(row);
        // The icon, the gap and the text of 100 need 160 of 300, so the row starts at 70 and the
        // text at 70 + 50 + 10.
        Assert.Equal((70, 130), (Place(icon).X, Place(text.Rect).X));

        // Twenty letters would need 400 at full size, but only 300 - 50 - 10 = 240 is left. The
        // text gives way, while the icon keeps its 50.
        label.Text = "12345678901234567890";
        UiLayout.Rebuild(row);
        Assert.Equal((0, 0, 50, 50), Place(icon));
        Assert.Equal(60, Place(text.Rect).X);
        Assert.Equal(240, text.Rect.Size.X, .01f);

        label.Text = "12345";
        var free = Box(row.Object, "free", 7, 7);
        free.Object.Add<Filler>();
        // The filler was added last and is moved between icon and text. It gets 300 - 50 - 100 - 2
        // * 10 = 130 across and keeps its height of 7.
        free.Object.SiblingIndex = 1;
        UiLayout.Rebuild(row);
        Assert.Equal((60, 0, 130, 7), Place(free));
        Assert.Equal((200, 100), (Place(text.Rect).X, text.Rect.Size.X));
    }

    /// <summary>
    /// A zero leaves that count to the number of cells. Three columns for five cells make two rows:
    /// 3 * 100 + 2 * 5 = 310 by 110. Three rows make two columns: 205 by 170. Both fill row by row,
    /// so the fifth cell is second in row two, or first in row three.
    /// </summary>
    [Theory]
    [InlineData(3, 0, 310, 110, 105, 60)]
    [InlineData(0, 3, 205, 170, 0, 120)]
    public void A_grid_fills_rows_from_the_upper_left(int columns, int rows, float width, float height, float lastX, float lastY)
    {
        var grid = Box(_canvas, "grid", 10, 10);
        grid.Object.Add(new GridGroup { Cell = new Vector2(100, 50), Spacing = new Vector2(5, 10), Columns = columns, Rows = rows });
        grid.Object.Add(new SizeFitter { Width = true, Height = true });
        // The boxes start at 1 by 1, so the size checked for the last one comes from the grid's
        // cell.
        var boxes = Enumerable.Range(0, 5).Select(i => Box(grid.Object, $"cell {i}", 1, 1)).ToArray();
        UiLayout.Rebuild(grid);
        Assert.Equal(new Vector2(width, height), grid.Size);
        Assert.Equal((lastX, lastY, 100, 50), Place(boxes[4]));
    }

    [Fact]
    public void Nested_fitters_are_right_after_one_rebuild_also_when_hidden()
    {
        var bubble = Box(_canvas, "bubble", 1, 1);
        bubble.Object.Add(new VerticalGroup { Padding = new Padding(20), Spacing = 10 });
        bubble.Object.Add(new SizeFitter { Width = true, Height = true });
        var title = SceneObject.Ui("title", bubble.Object);
        title.Add(new TextLabel { Size = 40, Text = "a title" });
        title.Add(new SizeFitter { Width = true, Height = true });
        var lines = SceneObject.Ui("lines", bubble.Object);
        lines.Rect.Size = new Vector2(200, 0);
        // Ten letters fit into a width of 200, so the words break into "a text of", "three" and
        // "lines", 3 * 48 = 144 high.
        lines.Add(new TextLabel { Size = 40, Text = "a text of three lines", Wrap = true });
        lines.Add(new SizeFitter { Height = true });
        bubble.Object.SetActive(false);

        UiLayout.Rebuild(bubble);
        // The width is the wider child, 200, plus 20 on both sides. The height depends on the
        // children's own fitters, so they have to be done before the bubble's.
        Assert.Equal(new Vector2(240, 20 + 48 + 10 + 144 + 20), bubble.Size);
        Assert.Equal((20, 78, 200, 144), Place(lines.Rect));

        bubble.Object.Get<SizeFitter>()!.Enabled = false;
        title.SetActive(false);
        UiLayout.Rebuild(bubble);
        // With its fitter off the bubble keeps 242, though hiding the title would otherwise shrink
        // it to 20 + 144 + 20 = 184.
        Assert.Equal(242, bubble.Size.Y);
    }

    [Fact]
    public void A_changed_text_moves_what_stands_beside_it_before_the_next_picture()
    {
        var row = Box(_canvas, "row", 1000, 100);
        row.Object.Add<HorizontalGroup>();
        var price = SceneObject.Ui("price", row.Object);
        var text = price.Add(new TextLabel { Size = 40, Text = "9" });
        price.Add(new SizeFitter { Width = true });
        var icon = Box(row.Object, "icon", 50, 50);
        _stage.Host.Step();
        Assert.Equal(20, Place(icon).X);

        // No rebuild is asked for here: the step alone has to notice the text and move the icon
        // from 20 to 4 * 20 = 80.
        text.Text = "1000";
        _stage.Host.Step();
        Assert.Equal(80, Place(icon).X);
    }
}
