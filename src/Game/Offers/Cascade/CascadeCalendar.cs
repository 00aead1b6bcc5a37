namespace Velmora.Game;

/// <summary>On this date the cascade of this id begins.</summary>
public sealed record CascadeOffersDates(DateTime DateTime, string ID);

/// <summary>When the three cascades that follow the first one take their turns.</summary>
public static class CascadeCalendar
{
    private const int Noon = 12, Years = 10;
    private static readonly string[] Turns = ["Production", "Business", "Industrial"];

    /// <summary>The first turn is at the first noon after the pause; each lasts its time, and has its own pause after it.</summary>
    /// <param name="pauseEnd">When the pause after the first cascade ends.</param>
    public static List<CascadeOffersDates> From(DateTime pauseEnd, int thisYear, StringKeyArray<CascadeOffersBasicGameData> settings)
    {
        var date = pauseEnd.Date.AddDays(pauseEnd.Hour < Noon ? 0 : 1).AddHours(Noon);
        List<CascadeOffersDates> dates = [new(date, Turns[0])];
        while (date.Year < thisYear + Years)
        {
            var last = settings[dates[^1].ID];
            date = date.AddHours(Math.Max(1, last.OfferDuration + last.OfferTimeout));
            dates.Add(new(date, Turns[dates.Count % Turns.Length]));
        }
        return dates;
    }
}
