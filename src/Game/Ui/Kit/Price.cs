using System.Text.RegularExpressions;

namespace Velmora.Game;

/// <summary>Writes what something costs. Several things read as one price, and what is short also shows how much the player has.</summary>
public static partial class Price
{
    /// <summary>Both can be read on their ground; that of buttons also while they are switched off.</summary>
    private const string ShortOnButton = "#FFB3A6", ShortOnCard = "#D8332E";

    /// <summary>Nothing but the price.</summary>
    public static string Hard(double cost) => Money.Of("currency/hard", Utils.ShortPrice(cost));

    /// <summary>A part of the price, such as "30", or "12/30" with a red 12 while there are too few.</summary>
    public static string Of(string icon, double held, double cost, bool onCard = false) =>
        held < cost ? Counted(icon, held, cost, onCard) : Money.Of(icon, Utils.ShortPrice(cost));

    /// <summary>A part that is collected for this purpose, so it always shows how far that has come.</summary>
    public static string Counted(string icon, double held, double cost, bool onCard = false)
    {
        string amount = Utils.ShortBalance(held);
        if (held < cost) amount = $"<color={(onCard ? ShortOnCard : ShortOnButton)}>{amount}</color>";
        return Money.Of(icon, $"{amount}/{Utils.ShortPrice(cost)}");
    }

    /// <summary>All parts are to be paid.</summary>
    public static string Sum(params IEnumerable<string> parts) => string.Join(" + ", parts);

    /// <summary>The icons of those parts of which there is too little.</summary>
    internal static IEnumerable<string> ShortIn(string price) => ShortPart().Matches(price).Select(static part => part.Groups[1].Value);

    [GeneratedRegex($"<sprite name=\"([^\"]+)\"> <color=(?:{ShortOnButton}|{ShortOnCard})>")]
    private static partial Regex ShortPart();
}
