using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Lies over the fields while the player chooses a tree for one of them.</summary>
public sealed partial class TreeChoiceView : Component
{
    /// <summary>The basic trees keep their places.</summary>
    private const int FirstSorted = 3;

    private readonly List<BushUIView> _bushUIViews = [];
    private Area _list = null!, _grid = null!;
    private TextLabel _heading = null!, _explanation = null!;
    private TooltipButton _tooltipButton = null!;
    private TreeParametersData _chosen = null!;
    private int _field;

    /// <summary>Tells the field and the tree that is to grow there.</summary>
    public event Action<int, TreeParametersData>? Confirmed;

    /// <param name="trees">In the order of their table.</param>
    /// <param name="help">How long the kinds of trees take.</param>
    public void Show(IReadOnlyList<BushUIViewData> trees, Phrase help)
    {
        _tooltipButton.Say(help);
        _tooltipButton.Object.SetActive(!help.IsEmpty);
        var sorted = trees.Take(FirstSorted)
            .Concat(trees.Skip(FirstSorted).OrderBy(static tree => tree.State).ThenBy(static tree => tree.Rarity != Rarity.Rare));
        while (_bushUIViews.Count < trees.Count) AddCard();
        foreach (var (card, tree) in _bushUIViews.Zip(sorted)) card.Show(tree);
    }

    /// <summary>The choice begins at the tree that grows there.</summary>
    public void Open(int field, TreeParametersData current)
    {
        _field = field;
        Object.SetActive(true);
        _list.Rect.AnchoredPosition = Vector2.Zero;
        _heading.Say(Phrase.Fact(Phrase.Of("number.fields.field", field + 1), Phrase.Of("choose.trees.field")));
        Choose(current);
    }

    public void Close() => Object.SetActive(false);

    private void Confirm()
    {
        Close();
        Confirmed?.Invoke(_field, _chosen);
    }

    private void AddCard()
    {
        var card = _grid.Add<BushUIView>();
        card.Clicked.Add(() =>
        {
            if (card.Tree.State == BushUIViewState.Available) Choose(card.Tree.Data!);
        });
        _bushUIViews.Add(card);
    }

    private void Choose(TreeParametersData tree)
    {
        _chosen = tree;
        foreach (var card in _bushUIViews) card.SetChosen(card.Tree.Data == tree);
        _explanation.Say("about.tree.field", Phrase.Of($"name.{tree.TreeID}"), tree.IncomeMod, Phrase.Time(tree.GrowthTime));
    }
}
