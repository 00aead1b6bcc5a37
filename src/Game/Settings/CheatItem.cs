using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Something in the debug menu that testers can use.</summary>
public abstract record CheatItem(string Name, Colour Color, Key Shortcut);

/// <summary>A button of the debug menu.</summary>
public sealed record ButtonCheatItem(string Name, Action OnClick, Colour Color, bool DeleteOnClick, Key Shortcut) : CheatItem(Name, Color, Shortcut);
