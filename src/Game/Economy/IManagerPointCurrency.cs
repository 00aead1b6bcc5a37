namespace Velmora.Game;

/// <summary>The coins that managers cost.</summary>
public interface IManagerPointCurrency;
