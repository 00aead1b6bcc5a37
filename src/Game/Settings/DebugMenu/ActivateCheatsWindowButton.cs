namespace Velmora.Game;

/// <summary>Opens the debug menu; only testers see it.</summary>
public sealed class ActivateCheatsWindowButton : ActivatePanelSimpleButton;
