namespace Velmora.Game;

/// <summary>A tab of the debug menu; tabs of one name become one.</summary>
public sealed record CheatTab(string TabName, params CheatItem[] CheatItems);
