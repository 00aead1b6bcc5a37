using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class Area
{
    /// <summary>Tabs for pages in another area; each has an icon, a text or both.</summary>
    public TabBar Tabs(Area pages, params ReadOnlySpan<(string? Icon, Phrase Text)> tabs)
    {
        var row = Box("tabs").Sized(height: TabBar.Height);
        row.Object.Add(new HorizontalGroup { Spacing = 10, StretchWidth = true, Alignment = Vector2.Zero });
        var bar = row.Object.Add(new TabBar());
        foreach (var (icon, text) in tabs)
        {
            // A badge needs some room beside a long text.
            var tab = row.Box("tab").AsRow(8, icon is null || text.IsEmpty ? new Padding(10) : new Padding(2, 18, 10, 10), TextAlign.Middle);
            tab.Object.Add(new Image { TakesHits = true });
            if (icon is not null) tab.Icon(icon, 86);
            var label = tab.Text("tab/on", text);
            label.Object.SetActive(!text.IsEmpty);
            bar.Add(new TabBar.Tab { Button = tab.Object.Add(new Button()), Label = label, Page = pages.Box("page").Inset().AsPage() });
            tab.Object.Add<ClickSound>();
        }
        return bar;
    }

    /// <summary>Fills this area, or the rest of this column, with a column that scrolls when it is longer.</summary>
    public Area List(float gap = Gap.Large, Padding? padding = null)
    {
        var list = ScrollView().Column(gap, padding ?? new Padding(26, 26, 30, 34)).Across(0, 0, 0);
        list.Object.Parent!.Add(new ScrollView { Content = list.Rect });
        return list;
    }

    /// <summary>Makes this area, which lies in a list, the place of hundreds of parts.</summary>
    public LongList AsLongList() => Object.Add(new LongList { View = Object.GetAbove<ScrollView>()! });

    /// <summary>What this area says for as long as a list in it is empty.</summary>
    public void SayWhileEmpty(Area list, string icon, Phrase text)
    {
        const float Width = 760;
        var note = Note(icon, text).At(0, 0, Width, from: Corner.Middle);
        Object.Add(new EmptyNote { List = list, Note = note });
    }

    /// <summary>A few words below a picture, where there is nothing else to see yet.</summary>
    public Area Note(string icon, Phrase text)
    {
        const float Height = 420, Picture = 260;
        var note = Box("note").Sized(height: Height);
        note.Icon(icon, Picture).At(0, 0, from: Corner.Top).Colour = Colour.White.WithAlpha(.85f);
        note.Description(text, 44, TextAlign.Middle).Across(0, 0, 0, Height - Picture - 20, Corner.Bottom).Height = TextHeight.Top;
        return note;
    }

    /// <summary>A card for one thing of a list; buttons and signs that are added to it stand at its end.</summary>
    public Area ListRow(out ListRow row)
    {
        var card = Card().Sized(height: Game.ListRow.Height).AsRow(20, new Padding(184, 24, 0, 6));
        var tile = card.Plate("tile/white").At(16, 15);
        var icon = tile.Icon("sign/look", 138).At(0, 0, from: Corner.Middle);
        var texts = card.Column(7).Fill();
        row = card.Object.Add(new ListRow { Tile = tile, Icon = icon, Name = texts.Heading(size: 42), Description = texts.Description() });
        return card;
    }

    /// <summary>
    /// Lets the lower end of a list fade out below a button that always shows. It goes a little beyond the list, whose last row of pixels
    /// would show through its edge.
    /// </summary>
    public Area Foot() => Plate("window/foot").Across(0, -2, 0, from: Corner.Bottom);

    /// <summary>Lets a list fade out at the lower edge of this area, and goes as far beyond it as the foot.</summary>
    public Area Fade() => Plate("window/fade").Across(0, -2, 0, from: Corner.Bottom);

    /// <summary>Fills this area with a row that scrolls sideways when it is longer.</summary>
    public Area Strip(float gap = 20, Padding padding = default)
    {
        var strip = ScrollView().Row(gap, padding).At(0, 0, from: Corner.Left);
        strip.Object.Parent!.Add(new ScrollView { Content = strip.Rect, Horizontal = true, Vertical = false });
        return strip;
    }

    /// <summary>
    /// Fills this area, or the rest of this column, with a view that hides what lies outside it. Its content and what moves that are still to come.
    /// </summary>
    public Area ScrollView()
    {
        // It has about its size before the first layout, for code that scrolls while the window opens.
        var view = Get<VerticalGroup>() is null ? Box("view").Inset() : Box("view").Sized(Rect.Size.X, Rect.Size.Y).Fill();
        view.Object.Add(new Image { TakesHits = true });
        view.Object.Add<Mask>();
        return view;
    }
}
