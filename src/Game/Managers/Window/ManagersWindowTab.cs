using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A page of managers: blocks, each under its header, or a warning in their place.</summary>
public sealed partial class ManagersWindowTab : Component
{
    private readonly List<ManagerItemPanel> _items = [];
    private Area _blocks = null!, _currentBlock = null!;
    private Area? _warningBlock;

    /// <summary>The ids of all managers.</summary>
    public string[] Cards => [.. _items.Select(static item => item.MangerId)];

    private ScrollView List => _blocks.Object.Parent!.Get<ScrollView>()!;

    /// <summary>Nothing for a block without managers.</summary>
    public void CreateBlock(string header, Tint tint, IEnumerable<IManager> managers)
    {
        foreach (var (place, manager) in managers.Index())
        {
            if (place == 0) _currentBlock = AddBlock(header, tint);
            var item = _currentBlock.Add<ManagerItemPanel>();
            item.Initialize(manager);
            _items.Add(item);
        }
    }

    /// <summary>Stands in the place of the blocks while they are hidden.</summary>
    public void CreateWarningBlock(string icon, Phrase text) => _warningBlock = AddWarning(icon, text).Hidden();

    public void SetActiveBlocks(bool state)
    {
        _blocks.Object.SetActive(state);
        _warningBlock?.Object.SetActive(!state);
    }

    public ManagerItemPanel? FindItem(string managerId) => _items.Find(item => item.MangerId == managerId);

    public void ScrollTo(ManagerItemPanel item)
    {
        if (item.Object.ActiveInScene) List.FocusOnItem(item.Rect);
    }

    public void ScrollToTop() => List.Position = default;

    public void Refresh()
    {
        foreach (var item in _items) item.RefreshIfShown();
    }
}
