namespace Velmora.Game;

/// <summary>The visitor who brings money.</summary>
public interface IInvestor
{
    /// <summary>He is there and waits for a tap.</summary>
    bool IsInteractable { get; }
}
