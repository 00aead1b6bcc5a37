using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A bay of the depot, where boxes wait under a crane.</summary>
public sealed class RecyclingBoxStorageView : Component;
