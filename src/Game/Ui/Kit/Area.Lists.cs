using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class Area
{
    /// <summary>Tabs for pages in another area; each has an icon, a text or both.</summary>
    public TabBar Tabs(Area pages, params ReadOnlySpan<(string? Icon, string Text)> tabs)
    {
        var row = Box("tabs").Sized(height: TabBar.Height);
        row.Object.Add(new HorizontalGroup { Spacing = 10, StretchWidth = true, Alignment = Vector2.Zero });
        var bar = row.Object.Add(new TabBar());
        foreach (var (icon, text) in tabs)
        {
            var tab = row.Box("tab").AsRow(8, new Padding(10), TextAlign.Middle);
            tab.Object.Add(new Image { TakesHits = true });
            if (icon is not null) tab.Icon(icon, 86);
            var label = tab.Text("tab/on", text);
            label.Object.SetActive(text.Length > 0);
            bar.Add(new TabBar.Tab { Button = tab.Object.Add(new Button()), Label = label, Page = pages.Box("page").Inset() });
        }
        return bar;
    }

    /// <summary>Fills this area with a column that scrolls when it is longer.</summary>
    public Area List(float gap = 26, Padding? padding = null)
    {
        var view = Box("view").Inset();
        view.Object.Add(new Image { TakesHits = true });
        view.Object.Add<Mask>();
        var list = view.Column(gap, padding ?? new Padding(26, 26, 30, 34)).Across(0, 0, 0);
        view.Object.Add(new ScrollView { Content = list.Rect });
        return list;
    }
}
