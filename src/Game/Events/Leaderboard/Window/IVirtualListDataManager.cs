namespace Velmora.Game;

/// <summary>Fills the rows of a long list.</summary>
public interface IVirtualListDataManager;
