namespace Velmora.Game;

/// <summary>The link to the social network; it is only started.</summary>
public interface ISocialNetwork
{
    bool IsStarted { get; }

    Task Start();

    /// <summary>Starts its own adverts.</summary>
    void StartAudienceNetwork();
}
