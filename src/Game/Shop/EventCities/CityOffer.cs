namespace Velmora.Game;

/// <summary>An offer of an event, as its banner and its window show it.</summary>
public sealed record CityOffer(string Id, Phrase Title, string Hero, IReadOnlyList<Prize> Prizes)
{
    /// <summary>Smaller pictures on both sides of the hero.</summary>
    public required (string Left, string Right) Props { get; init; }

    /// <summary>The colour of its banner.</summary>
    public Tint Tint { get; init; } = Tint.Violet;

    /// <summary>The backdrop of its window.</summary>
    public Backdrop Backdrop { get; init; } = Backdrop.Gold;

    public Phrase Description { get; init; }

    /// <summary>What its sticker promises.</summary>
    public Phrase Deal { get; init; }

    public BannerLook Banner => new(Title, Hero, Tint) { Props = Props, Rewards = Prizes, Deal = Deal };
}
