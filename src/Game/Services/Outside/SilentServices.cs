/*
 * Takes the place of adverts, social network and reviews where there are none. Start and Ask both
 * wait for Platform.Distance before they end, Start by setting IsStarted and Ask with null.
 */
namespace Velmora.Game;

/// <summary>What a desktop does without: it says yes and shows nothing.</summary>
public sealed class SilentServices : IWorldAdverts, ISocialNetwork, IReviews
{
    public event Action<WorldImpression>? Impression
    {
        // Impression is never raised here, so its handlers are not kept.
        add { }
        remove { }
    }

    public string Name => "none";

    public bool IsStarted { get; private set; }

    public void SetPrivacy(bool isRegulated, string purposeConsents) { }

    public void StartAudienceNetwork() { }

    public async Task Start()
    {
        await Platform.Distance();
        IsStarted = true;
    }

    public async Task<string?> Ask()
    {
        await Platform.Distance();
        return null;
    }
}
