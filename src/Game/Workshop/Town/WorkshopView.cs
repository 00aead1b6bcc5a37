using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The workshop in the town.</summary>
public sealed class WorkshopView : Component;
