using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Tells nobody. Testers choose where the player came from.</summary>
public sealed class LocalAttribution : IAttribution
{
    /// <summary>For tests, which like to know.</summary>
    public event Action<AttributionEvent>? Tracked;

    public Attribution? Origin { get; init; } = new("Organic", "");

    public void Start(AttributionOptions options, Action? onChanged) { }

    public void ShareData(DataSharing sharing) { }

    public async Task<Attribution?> GetAttribution()
    {
        await Host.NextFrame();
        return Origin;
    }

    public void RemoveSessionParameters() { }

    public void Track(AttributionEvent sent) => Tracked?.Invoke(sent);
}
