using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Tells what each kind of money is for, and where more of it comes from.</summary>
internal static class MoneyWords
{
    private static readonly Phrase Coins = "use.coins.hud";

    /// <summary>An icon may be that of another place. Empty for what explains itself.</summary>
    public static Phrase UseOf(Sprite? icon) => UseOf(NameOf(icon));

    /// <param name="icon">Its name.</param>
    public static Phrase UseOf(string? icon) => icon switch
    {
        "currency/hard" => "use.crystals.hud",
        "currency/manager" => "use.managercoins.hud",
        "currency/medal" => "use.medals.hud",
        "currency/park" => "use.credits.hud",
        "ticket/advert" => "description.coupons.shop",
        "ticket/minigame" => "use.tickets.hud",
        "dice/move" => "use.dice.hud",
        "material/wood" => Phrase.Of("use.material.hud", Phrase.Of("material1.workshop")),
        "material/bricks" => Phrase.Of("use.material.hud", Phrase.Of("material2.workshop")),
        "sign/experience" => "use.experience.hud",
        "event/battlepass" => "use.points.hud",
        { } name when IsCoin(name) => Coins,
        _ => default,
    };

    /// <summary>Cards have a way to more of them, too.</summary>
    public static Phrase SourceOf(Sprite? icon) => NameOf(icon) switch
    {
        "currency/hard" => "more.crystals.hud",
        "currency/manager" => "more.managercoins.hud",
        "currency/medal" => "more.medals.hud",
        "currency/park" => "more.credits.hud",
        "ticket/advert" => "more.coupons.hud",
        "ticket/minigame" => "miniGame.sources",
        "dice/move" => "more.dice.hud",
        "material/wood" or "material/bricks" => "more.material.hud",
        "sign/experience" => "more.experience.hud",
        "event/battlepass" => "more.points.hud",
        { } name when name.StartsWith("rarity/", StringComparison.Ordinal) && name.EndsWith(".card", StringComparison.Ordinal) => "more.cards.hud",
        { } name when IsCoin(name) => "more.coins.hud",
        _ => default,
    };

    /// <summary>What an icon of money is for, and the way to more.</summary>
    public static Phrase About(Sprite? icon) => UseOf(icon) is { IsEmpty: false } use ? Phrase.Plain("{0} {1}", use, SourceOf(icon)) : default;

    /// <summary>A line for each currency, with its icon. Coins need none beside other money.</summary>
    public static Phrase AboutAllIn(TextLabel text)
    {
        Sprite[] known = [.. text.Pictures.Distinct().Where(static icon => !UseOf(icon).IsEmpty)];
        if (known.Length > 1) known = [.. known.Where(static icon => UseOf(icon) != Coins)];
        return InLines(known, About);
    }

    /// <summary>The way to more of each thing that a price has too little of, or of all that it names where it marks none.</summary>
    public static Phrase WaysToPay(TextLabel price)
    {
        string[] missing = [.. Price.ShortIn(price.Text)];
        return InLines(price.Pictures.Distinct().Where(icon => missing.Length == 0 || missing.Contains(icon.Name.Split('@')[0])), SourceOf);
    }

    private static Phrase InLines(IEnumerable<Sprite> icons, Func<Sprite, Phrase> words) =>
        Phrase.Lines([.. icons.Where(icon => !words(icon).IsEmpty).Select(icon => Phrase.Plain("{0} {1}", Money.Icon(icon.Name), words(icon)))]);

    private static string? NameOf(Sprite? icon) => icon?.Name.Split('@')[0];

    private static bool IsCoin(string icon) => Enum.GetValues<CityEventType>().Any(city => Money.CoinOf(city) == icon);
}
