namespace Velmora.Driver;

/// <summary>Hands out the acts of an automatic player: a tireless one always gets another, a person one in eight seconds.</summary>
public sealed class Hands(AutoPlayer player)
{
    private const double SecondsPerAct = 8;

    /// <summary>A person passes up two adverts and watches the third. The seed decides with which one that begins.</summary>
    private const int AdvertsPerWatched = 3;

    /// <summary>Seconds after which a person looks at the same thing again.</summary>
    private const double ShortestPause = 60, LongestPause = 120;

    private readonly Dictionary<string, double> _decidedUntil = [], _nextLooks = [];
    private readonly Random _whim = new(player.Manner.Seed);
    private int _adverts = player.Manner.Seed;
    private double _lastAct = -SecondsPerAct;

    public bool AreFree => !player.Manner.HasPersonsHands || Rest >= SecondsPerAct;

    /// <summary>Seconds since the last act.</summary>
    public double Rest => player.Played - _lastAct;

    public void Act() => _lastAct = player.Played;

    /// <summary>To be asked last, when nothing else stands against the act.</summary>
    public bool TryAct()
    {
        if (!AreFree) return false;
        Act();
        return true;
    }

    /// <summary>Whether the player looks at something now. A person does so every minute or two; the others see all at once.</summary>
    public bool TryLook(string thing)
    {
        if (!player.Manner.HasPersonsHands) return true;
        if (!AreFree || player.Played < _nextLooks.GetValueOrDefault(thing)) return false;
        _nextLooks[thing] = player.Played + ShortestPause + _whim.NextDouble() * (LongestPause - ShortestPause);
        return true;
    }

    /// <summary>Whether the player buys something in the shop now. Between two purchases a paying player goes on building, however rich.</summary>
    public bool TryShop() => player.Manner.Style != Style.Paying || TryLook("shop");

    /// <summary>Also asked last: a person decides once, and thinks of that kind of advert again only after so many minutes.</summary>
    public bool TryAdvert(string kind, double minutes = 0)
    {
        if (player.Manner.Style != Style.Person) return player.Manner.Style != Style.NoAdverts;
        if (player.Played < _decidedUntil.GetValueOrDefault(kind)) return false;
        _decidedUntil[kind] = player.Played + minutes * 60;
        return ++_adverts % AdvertsPerWatched == 0;
    }
}
