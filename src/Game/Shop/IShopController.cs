namespace Velmora.Game;

/// <summary>The shop, as others see it.</summary>
public interface IShopController;
