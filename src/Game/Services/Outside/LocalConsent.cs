namespace Velmora.Game;

/// <summary>Has nothing to ask, because no data leave the device.</summary>
public sealed class LocalConsent : IConsent
{
    public bool CanRequestAds => true;

    public bool IsFormAvailable => false;

    public void Reset() { }

    public Task<string?> Update(bool underAgeOfConsent) => Answer();

    public Task<string?> ShowFormIfRequired() => Answer();

    private static async Task<string?> Answer()
    {
        await Platform.Distance();
        return null;
    }
}
