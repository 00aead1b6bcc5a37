using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Starts the link to the social network, and its adverts.</summary>
public sealed class FacebookController : IInit
{
    public void Init()
    {
        if (!Platform.SocialNetwork.IsStarted) Start();
        Platform.SocialNetwork.StartAudienceNetwork();
    }

    private static async void Start()
    {
        await Platform.SocialNetwork.Start();
        Journal.Milestone("SOCIAL NETWORK IS READY");
    }
}
