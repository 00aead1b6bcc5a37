namespace Velmora.Game;

/// <summary>Starts the link to the social network.</summary>
[Pending]
public sealed class FacebookController : IInit, IFacebookController
{
    public void Init() { }
}
