namespace Velmora.Game;

/// <summary>The trade posts of the park and what they add.</summary>
public interface IParkCityTradePosts;
