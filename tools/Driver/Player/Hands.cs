namespace Velmora.Driver;

/// <summary>Hands out the acts of an automatic player: a tireless one always gets another, a person one in eight seconds.</summary>
public sealed class Hands(AutoPlayer player)
{
    private const double SecondsPerAct = 8;

    /// <summary>A person watches one advert in so many that he could.</summary>
    private const double AdvertsPerWatched = 3;

    private readonly Random mood = new(player.Manner.Seed);
    private readonly Dictionary<string, double> passedUpUntil = [];
    private double busyUntil;

    public bool AreFree => player.Played >= busyUntil;

    public void Act() => busyUntil = player.Manner.HasPersonsHands ? player.Played + SecondsPerAct : 0;

    /// <summary>To be asked last, when nothing else stands against the act.</summary>
    public bool TryAct()
    {
        if (!AreFree) return false;
        Act();
        return true;
    }

    /// <summary>Also asked last: a person makes up his mind once, and thinks of that kind of advert again only after so many minutes.</summary>
    public bool TryAdvert(string kind, double minutes = 0)
    {
        if (player.Manner.Style != Style.Person) return player.Manner.Style != Style.NoAdverts;
        if (player.Played < passedUpUntil.GetValueOrDefault(kind)) return false;
        passedUpUntil[kind] = player.Played + minutes * 60;
        return mood.NextDouble() * AdvertsPerWatched < 1;
    }
}
