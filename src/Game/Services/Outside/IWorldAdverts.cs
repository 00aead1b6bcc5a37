namespace Velmora.Game;

/// <summary>Puts banners up in the city.</summary>
public interface IWorldAdverts
{
    /// <summary>A banner was seen.</summary>
    event Action<WorldImpression>? Impression;

    /// <summary>What the reports call the service.</summary>
    string Name { get; }

    /// <summary>What the law of the player's country lets them know, and what the player has agreed to.</summary>
    void SetPrivacy(bool isRegulated, string purposeConsents);
}

/// <summary>What the sight of a banner has earned.</summary>
public sealed record WorldImpression(string PlacementId, string Currency, double NetRevenue, string LineItemType);
