using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Where the game of chests lies in a location.</summary>
public sealed class MiniGameRoot : Component;
