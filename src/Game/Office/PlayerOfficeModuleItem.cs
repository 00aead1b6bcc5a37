namespace Velmora.Game;

/// <summary>A thing that the player has for the office.</summary>
public sealed class PlayerOfficeModuleItem;
