using System.Numerics;

namespace Velmora.Engine;

/// <summary>Shows the chosen one of some options; a click opens the list of all.</summary>
public sealed class DropDown : Widget, IClickHandler
{
    [SceneData] private List<string> options = [];
    [SceneData] private int index;
    private SceneObject? open;

    [field: SceneData] public TextLabel? Caption { get; set; }

    /// <summary>The list as it opens: a hidden object beside this one, of which a copy is shown.</summary>
    [field: SceneData] public DropDownList? List { get; set; }

    public IReadOnlyList<string> Options
    {
        get => options;
        set
        {
            options = [.. value];
            SetSilently(Math.Min(index, options.Count - 1));
        }
    }

    /// <summary>The chosen option; -1 for none, which keeps the caption, so that the same one can be chosen again.</summary>
    public int Index
    {
        get => index;
        set
        {
            int before = index;
            SetSilently(value);
            if (index != before) Changed.Raise(index);
        }
    }

    public bool IsOpen => open.Exists();

    public Listeners<int> Changed { get; } = new();

    public void SetSilently(int to)
    {
        index = Math.Clamp(to, -1, options.Count - 1);
        if (Caption is not null && index >= 0) Caption.Text = options[index];
        LookChanged.Raise();
    }

    public void OnClick(Touch touch)
    {
        if (!IsUsable) return;
        Select();
        if (IsOpen) Close();
        else Open();
    }

    /// <summary>The list lies over everything on its canvas, on a clear cover that closes it.</summary>
    public void Open()
    {
        if (IsOpen || List is not { } template || Object.GetAbove<Canvas>() is not { } canvas) return;
        open = Everywhere("open list", canvas.Object);
        var cover = Everywhere("cover", open);
        cover.Add(new Image { TakesHits = true });
        cover.Add(new Button()).Clicked.Add(Close);

        var list = SceneObject.Copy(template, template.Object.Parent);
        list.Rect.Untie();
        list.Object.SetParent(open, keepWorldPose: true);
        list.Object.SetActive(true);
        list.Fill(options, index, chosen =>
        {
            Close();
            Index = chosen;
        });
    }

    public void Close() => open?.Destroy();

    protected internal override void OnCreate() => SetSilently(index);

    protected internal override void OnDisable()
    {
        base.OnDisable();
        Close();
    }

    private static SceneObject Everywhere(string name, SceneObject parent)
    {
        var made = SceneObject.Ui(name, parent);
        (made.Rect.AnchorMin, made.Rect.AnchorMax) = (Vector2.Zero, Vector2.One);
        return made;
    }
}

/// <summary>The open list of a drop-down: one row for each option, copied from a hidden one.</summary>
public sealed class DropDownList : Component
{
    [field: SceneData] public Toggle? Row { get; set; }

    internal void Fill(IReadOnlyList<string> options, int chosen, Action<int> choose)
    {
        if (Row is not { } template) return;
        for (int i = 0; i < options.Count; i++)
        {
            int option = i;
            var row = SceneObject.Copy(template, template.Object.Parent);
            if (row.Object.GetBelow<TextLabel>(true) is { } label) label.Text = options[i];
            row.SetSilently(i == chosen);
            row.Changed.Add(_ => choose(option));
            row.Object.SetActive(true);
        }
    }
}
