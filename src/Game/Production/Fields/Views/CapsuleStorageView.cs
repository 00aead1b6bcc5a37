using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A bay of the pit, where capsules wait under a crane.</summary>
public sealed class CapsuleStorageView : Component;
