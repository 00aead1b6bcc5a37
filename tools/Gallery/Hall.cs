using System.Numerics;
using Velmora.Engine;

namespace Velmora.Gallery;

/// <summary>Shows one entry at a time, and lets a visitor choose entry, theme, language and state from a list.</summary>
internal sealed class Hall(View view)
{
    private readonly List<SceneObject> shown = [];

    public void Show(Entry entry)
    {
        Clear();
        Show(entry, view);
    }

    public void ShowList()
    {
        Clear();
        var canvas = AddCanvas();
        var list = AddColumn(canvas, 40, 1000);
        foreach (var theme in View.Themes) AddButton(list, theme, () => Change(view with { Theme = theme }), view.Theme == theme);
        foreach (var language in View.Languages) AddButton(list, language, () => Change(view with { Language = language }), view.Language == language);
        var entries = AddColumn(canvas, 400, 640);
        foreach (var entry in Entry.All)
            foreach (var state in entry.States.DefaultIfEmpty(""))
                AddButton(entries, $"{entry.Name} {state}", () => Visit(entry, state), false);
    }

    private void Visit(Entry entry, string state)
    {
        Clear();
        Show(entry, view with { State = state });
        AddButton(AddColumn(AddCanvas(), 20, 90), "≡", ShowList, false);
    }

    private void Change(View to)
    {
        view = to;
        ShowList();
    }

    private void Show(Entry entry, View how)
    {
        var stage = new Stage(how);
        shown.Add(stage.Root);
        entry.Build(stage);
    }

    private void Clear()
    {
        foreach (var root in shown) root.Destroy();
        shown.Clear();
    }

    private SceneObject AddCanvas()
    {
        var canvas = SceneObject.Ui("hall");
        canvas.Add(new Canvas { Order = 1000 });
        Scenes.Enter(Scenes.Active, canvas);
        shown.Add(canvas);
        return canvas;
    }

    private static SceneObject AddColumn(SceneObject canvas, float left, float width)
    {
        var column = SceneObject.Ui("column", canvas);
        var rect = column.Rect;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (Vector2.UnitY, Vector2.UnitY, Vector2.UnitY);
        (rect.AnchoredPosition, rect.SizeDelta) = (new Vector2(left, -40), new Vector2(width, 0));
        column.Add(new VerticalGroup { Spacing = 12 });
        return column;
    }

    private static void AddButton(SceneObject column, string text, Action click, bool chosen)
    {
        var made = SceneObject.Ui(text, column);
        made.Rect.Size = new Vector2(320, 80);
        made.Add(new Image { Sprite = new Sprite("row", new Vector2(100), new Plate(new PlateLayer(chosen ? "55C42B" : "6B3A63") { Radius = 30 })), TakesHits = true });
        made.Add(new TextLabel { Text = text });
        made.Add(new Button()).Clicked.Add(click);
    }
}
