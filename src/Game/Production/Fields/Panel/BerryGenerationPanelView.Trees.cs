using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The choice of a tree for a field.</summary>
public sealed partial class BerryGenerationPanelView
{
    /// <summary>The basic trees keep their places.</summary>
    private const int FirstSorted = 3;

    private readonly List<BushUIView> _cards = [];
    private Area _bushSelectionMenu = null!, _bushUIViews = null!;
    private Button _confirmTreeSelectionButton = null!, _treeSelectionCloseButton = null!;
    private TooltipButton _tooltipButton = null!;
    private string _explanation = "";
    private Action<string> _onClickCallback = static _ => { };

    /// <summary>The field whose tree is being chosen.</summary>
    public int CurrentSelectedField { get; private set; }

    /// <param name="callback">Gets the tree's name, or an empty text for one that cannot be planted.</param>
    public void SetOnClickCallback(Action<string> callback) => _onClickCallback = callback;

    /// <summary>Explains the trees.</summary>
    public void SetTreesSelectionTooltip(string text) => _tooltipButton.Text = _explanation = text;

    /// <summary>Shows what is known of a tree now.</summary>
    public void RefreshBushUIView(BushUIViewData data) => Show(_cards.Find(card => card.ID == data.Data!.TreeID) ?? AddCard(), data);

    /// <summary>Keeps a place free for a tree to come.</summary>
    public void CreateStub(BushUIViewData data) => Show(AddCard(), data);

    /// <summary>Trees that can be planted come first, then those that the player knows, and rare ones before the rest.</summary>
    public void SortTrees()
    {
        var sorted = _cards.Take(FirstSorted).Concat(_cards.Skip(FirstSorted).OrderBy(static card => card.ViewState)
            .ThenBy(static card => card.ID?.Contains("Rare", StringComparison.Ordinal) == true ? 0 : 1)).ToArray();
        _cards.Clear();
        _cards.AddRange(sorted);
        foreach (var card in _cards) card.Object.PlaceLast();
    }

    public void SetFieldCurrentTree(string treeId)
    {
        foreach (var card in _cards) card.SetChosen(card.ID == treeId);
    }

    private void OpenBushSelectMenu(int fieldId, Action<int> opened)
    {
        CurrentSelectedField = fieldId;
        _bushSelectionMenu.Object.SetActive(true);
        (_confirmTreeSelectionButton.Interactable, _tooltipButton.Text) = (true, _explanation);
        opened(fieldId);
        _bushUIViews.Object.Parent!.Rect.AnchoredPosition = Vector2.Zero;
    }

    private void CloseBushSelectMenu() => _bushSelectionMenu.Object.SetActive(false);

    private BushUIView AddCard()
    {
        var card = _bushUIViews.Add<BushUIView>();
        _cards.Add(card);
        return card;
    }

    private void Show(BushUIView card, BushUIViewData data)
    {
        card.Refresh(data);
        card.Clicked.Clear();
        card.Clicked.Add(() => Choose(card, data));
    }

    private void Choose(BushUIView card, BushUIViewData data)
    {
        bool available = card.ViewState == BushUIViewState.Available;
        _tooltipButton.Text = available ? _explanation : data.Condition;
        if (available) SetFieldCurrentTree(card.ID!);
        else _tooltipButton.SetActive(true);
        _confirmTreeSelectionButton.Interactable = available;
        _onClickCallback(available ? card.ID! : "");
    }
}
