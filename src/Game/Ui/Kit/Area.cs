using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// A piece of the interface that parts are put into. Everything visible is built through areas: they know the colours of their place,
/// and every part they make is dressed, sized and ready. A part goes where <see cref="Placing"/> says; in a row or a column it simply
/// follows the last one.
/// </summary>
/// <example><code>
/// var row = list.CardRow();
/// row.Tile("production/oven");
/// var texts = row.Column(Gap.Tight).Fill();
/// name = texts.Heading();
/// use = texts.Description();
/// buy = row.Price&lt;SoftMoneyButton&gt;();
/// </code></example>
public sealed partial class Area : Component
{
    /// <summary>It has colours of its own, whatever place it is in.</summary>
    [SceneData] private bool _keepsColours;

    [field: SceneData] public Theme Theme { get; private set; } = Theme.Factory;

    /// <summary>Makes an object of the interface an area, in the colours of a place.</summary>
    public static Area On(SceneObject shown, Theme theme) => shown.Add(new Area { Theme = theme });

    /// <summary>An empty area in this one.</summary>
    public Area Box(string name = "box") => On(Make(name), Theme);

    /// <summary>An area whose parts stand side by side, as large as they are.</summary>
    /// <param name="align">Where they stand when the row is longer.</param>
    public Area Row(float gap = 14, Padding padding = default, TextAlign align = TextAlign.Left) => Fitted("row").AsRow(gap, padding, align);

    /// <summary>An area whose parts stand one below the other, all as wide as the widest.</summary>
    public Area Column(float gap = 14, Padding padding = default) => Fitted("column").AsColumn(gap, padding);

    /// <summary>A row whose parts stand in its middle: in a column they keep their own width this way.</summary>
    public Area Centred(float gap = Gap.Medium) => Row(gap, align: TextAlign.Middle);

    /// <summary>A row that its parts share evenly; it is as high as the highest.</summary>
    public Area EqualRow(float gap = Gap.Medium) => Fitted("row").AsEqualRow(gap);

    /// <summary>Takes the room that is left in a row or column, and so pushes what follows to its end.</summary>
    public Area Spacer() => Box("spacer").Fill();

    /// <summary>All of this area in other colours, such as those of the VIP club.</summary>
    public Area In(Theme theme) => Make(theme.Name).Add(new Area { Theme = theme, _keepsColours = true }).Inset();

    /// <summary>Gives all that is already in this area the colours of another place, too.</summary>
    public void Wear(Theme theme)
    {
        if (theme != Theme) Repaint(Object, Theme, theme);
    }

    /// <summary>An area whose parts fill cells of one size, row by row.</summary>
    public Area Grid(int columns, float width, float height, float gap = 20)
    {
        var grid = Fitted("grid");
        grid.Object.Add(new GridGroup { Columns = columns, Cell = new Vector2(width, height), Spacing = new Vector2(gap) });
        return grid;
    }

    /// <summary>Puts the parts of this area side by side.</summary>
    public Area AsRow(float gap = 14, Padding padding = default, TextAlign align = TextAlign.Left)
    {
        Object.Add(new HorizontalGroup { Spacing = gap, Padding = padding, Alignment = new Vector2((int)align / 2f, .5f) });
        return this;
    }

    /// <summary>Divides this area evenly between its parts, side by side.</summary>
    public Area AsEqualRow(float gap = 14)
    {
        Object.Add(new HorizontalGroup { Spacing = gap, StretchWidth = true, StretchHeight = true });
        return this;
    }

    /// <summary>Puts the parts of this area one below the other.</summary>
    public Area AsColumn(float gap = 14, Padding padding = default)
    {
        Object.Add(new VerticalGroup { Spacing = gap, Padding = padding, StretchWidth = true, Alignment = new Vector2(0, .5f) });
        return this;
    }

    /// <summary>A part with a class of its own.</summary>
    public T Add<T>() where T : Component, ILayout, new() => Box(typeof(T).Name).Become<T>();

    /// <summary>Makes this area a part with a class of its own.</summary>
    private T Become<T>() where T : Component, ILayout, new()
    {
        var part = new T();
        part.Build(this);
        return Object.Add(part);
    }

    /// <summary>Makes this area a column without gaps that begins at its top: a stage, then a body or a list.</summary>
    private Area AsPage()
    {
        Object.Add(new VerticalGroup { StretchWidth = true });
        return this;
    }

    private static void Repaint(SceneObject part, Theme from, Theme to)
    {
        if (part.Get<Area>() is { } area)
        {
            if (area._keepsColours) return;
            area.Theme = to;
        }
        if (part.Get<TextLabel>() is { } label && label.Style != TextStyles.Plain) label.Style = TextStyles.Find(from.Exchange(label.Style.Name, to));
        if (part.Get<Image>() is { Sprite: { } sprite } image)
        {
            image.Sprite = Sprites.Find(from.Exchange(sprite.Name, to)) ?? sprite;
            if (image.Colour == from.Text("heading").Colour) image.Colour = to.Text("heading").Colour;
        }
        foreach (var child in part.Children) Repaint(child, from, to);
    }

    private Area Fitted(string name)
    {
        var area = Box(name);
        area.Object.Add(new SizeFitter { Width = true, Height = true });
        return area;
    }

    private SceneObject Make(string name) => SceneObject.Ui(name, Object);

    /// <summary>A part that shows a plate or an icon in its usual size.</summary>
    private Image Show(string name, Sprite sprite, bool takesHits = false)
    {
        var shown = Make(name);
        shown.Rect.Size = sprite.Size;
        return shown.Add(new Image { Sprite = sprite, TakesHits = takesHits });
    }
}
