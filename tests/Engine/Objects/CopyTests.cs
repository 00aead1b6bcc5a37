/*
 * Checks what SceneObject.Copy does with the references a component holds. Those that lead into
 * the template's own tree must lead to the copied parts, those that lead outside stay shared, and
 * the template itself must not change. Card keeps such references in plain fields, a list, an
 * array and a dictionary, which Build fills; Clicked and Created carry no SceneData mark and are
 * not taken over from the template.
 */
namespace Velmora.Engine.Tests;

public sealed class CopyTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// A class, so the copy needs rows of its own: redirecting Place in a shared row would change
    /// the template too.
    /// </summary>
    [SceneData]
    private sealed class Row
    {
        public SceneObject? Place;
        public string Text = "";
    }

    /// <summary>
    /// Has no SceneData mark, yet the Holder inside each array element must be redirected as well.
    /// </summary>
    private readonly record struct Slot(int Number, Card? Holder);

    private sealed class Card : Component
    {
        [SceneData] private string _title = "";
        [SceneData] private Card? _next;
        [SceneData] private Card? _outside;
        [SceneData] private List<Row> _rows = [];
        [SceneData] private Slot[] _slots = [];
        [SceneData] private Dictionary<string, (int, SceneObject)> _places = [];

        public Listeners Clicked { get; } = new();
        public List<string> Created { get; } = [];
        public string Title => _title;
        public Card? Next => _next;
        public Card? Outside => _outside;
        public List<Row> Rows => _rows;
        public Slot[] Slots => _slots;
        public Dictionary<string, (int Number, SceneObject Place)> Places => _places;

        public void Build(string title, Card next, Card outside)
        {
            (_title, _next, _outside) = (title, next, outside);
            _rows = [new Row { Place = next.Object, Text = "row" }];
            _slots = [new Slot(3, next), new Slot(4, null)];
            _places = new() { ["next"] = (5, next.Object) };
        }

        protected override void OnCreate() => Created.Add(_title);
    }

    [Fact]
    public void A_copy_points_into_itself_shares_the_rest_and_has_listeners_of_its_own()
    {
        var outside = _host.Add<Card>();
        // Made without _host.Add, the template is in no scene. Its hooks do not run, which is why
        // its Created is still empty at the end.
        var template = new SceneObject("card").Add<Card>();
        var inner = new SceneObject("inner", template.Object).Add<Card>();
        // Hidden and on another layer, so that a copy which fell back to defaults below the top
        // object would be noticed.
        inner.Object.SetActive(false);
        inner.Object.Layer = 7;
        template.Build("gold", inner, outside);
        template.Clicked.Add(() => { });
        template.Enabled = false;

        var parent = _host.Add(new SceneObject("parent"));
        // Takes index 0, so that the copy, added behind it, stands at index 1.
        _ = new SceneObject("first", parent);
        // Given a component, Copy copies the whole object with all below it and returns the
        // matching component of the copy.
        var copy = SceneObject.Copy(template, parent);

        Assert.Equal("card", copy.Object.Name);
        Assert.Equal(1, copy.Object.SiblingIndex);
        Assert.Equal(["gold"], copy.Created); // the fields are there before the hook
        Assert.False(copy.Enabled);
        Assert.Equal(0, copy.Clicked.Count);

        var copiedInner = copy.Object.Find("inner")!;
        Assert.NotSame(inner.Object, copiedInner);
        Assert.False(copiedInner.ActiveSelf);
        Assert.Equal(7, copiedInner.Layer);
        Assert.Same(copiedInner, copy.Next!.Object);
        Assert.Same(copiedInner, copy.Rows[0].Place);
        // The same inner card is reached by field, row, slot and dictionary, and all of them must
        // lead to one copy, not to one each.
        Assert.Same(copy.Next, copy.Slots[0].Holder);
        Assert.Equal(4, copy.Slots[1].Number);
        Assert.Equal((5, copiedInner), copy.Places["next"]);
        Assert.Same(outside, copy.Outside);

        Assert.Same(inner, template.Slots[0].Holder); // the template stays as it was
        Assert.Empty(template.Created);
    }

    [Fact]
    public void Without_a_parent_a_copy_is_a_root_of_the_active_scene()
    {
        var copy = SceneObject.Copy(new SceneObject("thing"));

        Assert.Same(Scenes.Active, copy.Scene);
        Assert.Same(copy, Scenes.Active.Roots[^1]);
    }
}
