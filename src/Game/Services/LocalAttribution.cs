/*
 * Takes every attribution event and drops it, so callers need no check.
 */
namespace Velmora.Game;

/// <summary>Tells nobody.</summary>
public sealed class LocalAttribution : IAttribution
{
    public void Track(AttributionEvent sent) { }
}
