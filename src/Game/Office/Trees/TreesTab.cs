using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The player's collection of trees: a card for each, grouped by rarity.</summary>
public abstract class TreesTab : Component, ILayout
{
    private const int Columns = 4;

    /// <summary>A button at the foot of the window may lie over the end of the list.</summary>
    private const int RoomAtEnd = 200;

    private readonly List<TreeItem> _items = [];
    private Area _groups = null!;
    private TextLabel _whereToFind = null!;

    /// <summary>Hears the id of a tree.</summary>
    public Listeners<string> Clicked { get; } = new();

    /// <summary>The ids of all trees.</summary>
    public string[] Cards => [.. _items.Select(static item => item.Object.Name)];

    public void Build(Area area)
    {
        _groups = area.List(Gap.Small, new Padding(24, 24, Gap.Large, RoomAtEnd));
        _whereToFind = _groups.Description("source.trees", align: TextAlign.Middle);
    }

    /// <param name="trees">Always the same, in the order of their rarities.</param>
    public void Show(IReadOnlyList<Tree> trees, int medals)
    {
        if (_items.Count == 0)
            foreach (var group in trees.GroupBy(static tree => tree.Look)) AddGroup(group.Key, group);

        _whereToFind.Object.SetActive(trees.Any(static tree => tree.State == BushUIViewState.Hidden));
        foreach (var (item, tree) in _items.Zip(trees)) item.Show(tree, tree.IsUpgradable(medals));
    }

    private void AddGroup(Rarity rarity, IEnumerable<Tree> trees)
    {
        var grid = _groups.Section($"head.{rarity.Name()}.trees",
            rarity == Rarity.Epic ? Tint.Pink : Tint.Blue, Columns, TreeItem.Width, TreeItem.Height, Gap.Small);
        grid.Get<GridGroup>()!.Alignment = Corner.Top.Anchor();
        foreach (var tree in trees)
        {
            var item = grid.Add<TreeItem>().Named(tree.ID);
            item.Button.Clicked.Add(() => Clicked.Raise(tree.ID));
            _items.Add(item);
        }
    }
}

/// <summary>The trees in the managers' window.</summary>
public sealed class ManagerWindowTreesTab : TreesTab;
