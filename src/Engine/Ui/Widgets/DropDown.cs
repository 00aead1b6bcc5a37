using System.Numerics;

namespace Velmora.Engine;

/// <summary>Shows the chosen one of some options; a click opens the list of all.</summary>
public sealed class DropDown : Widget, IClickHandler
{
    [SceneData] private List<string> _options = [];
    [SceneData] private int _index;
    private SceneObject? _open;

    [field: SceneData] public TextLabel? Caption { get; set; }

    /// <summary>The list as it opens: a hidden object beside this one, of which a copy is shown.</summary>
    [field: SceneData] public DropDownList? List { get; set; }

    public IReadOnlyList<string> Options
    {
        get => _options;
        set
        {
            _options = [.. value];
            SetSilently(Math.Min(_index, _options.Count - 1));
        }
    }

    /// <summary>The chosen option; -1 for none, which keeps the caption, so that the same one can be chosen again.</summary>
    public int Index
    {
        get => _index;
        set
        {
            int before = _index;
            SetSilently(value);
            if (_index != before) Changed.Raise(_index);
        }
    }

    public bool IsOpen => _open.Exists();

    public Listeners<int> Changed { get; } = new();

    public void SetSilently(int to)
    {
        _index = Math.Clamp(to, -1, _options.Count - 1);
        if (Caption is not null && _index >= 0) Caption.Text = _options[_index];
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
        _open = Everywhere("open list", canvas.Object);
        var cover = Everywhere("cover", _open);
        cover.Add(new Image { TakesHits = true });
        cover.Add(new Button()).Clicked.Add(Close);

        var list = SceneObject.Copy(template, template.Object.Parent);
        list.Rect.Untie();
        list.Object.SetParent(_open, keepWorldPose: true);
        list.Object.SetActive(true);
        list.Fill(_options, _index, chosen =>
        {
            Close();
            Index = chosen;
        });
    }

    public void Close() => _open?.Destroy();

    protected internal override void OnCreate() => SetSilently(_index);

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
