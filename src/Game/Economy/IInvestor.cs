namespace Velmora.Game;

/// <summary>The visitor who brings money.</summary>
public interface IInvestor;
