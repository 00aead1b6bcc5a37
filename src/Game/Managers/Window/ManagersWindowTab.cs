using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A page of the managers window: blocks of managers, each under its header.</summary>
public sealed partial class ManagersWindowTab : Component
{
    private Area _blocks = null!, _currentBlock = null!;

    /// <summary>Managers that are added from now on go into this block.</summary>
    public void CreateBlock(string header, Tint tint = Tint.Blue) => _currentBlock = AddBlock(header, tint);

    public void AddItem(ManagerItem manager) => _currentBlock.Add<ManagerItemPanel>().Show(manager);
}
