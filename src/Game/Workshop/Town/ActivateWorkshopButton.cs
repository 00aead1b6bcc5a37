namespace Velmora.Game;

/// <summary>Opens the workshop.</summary>
public sealed class ActivateWorkshopButton : ActivateWarehousePanelButton;
