namespace Velmora.Game;

/// <summary>Looks at a lootbox while it opens.</summary>
public sealed class LootboxCameraView : BaseCameraView;
