using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Where the board of the dice game lies in a location.</summary>
public sealed class DiceGameRoot : Component;
