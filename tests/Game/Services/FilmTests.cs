/*
 * Plays the films of the local adverts, first each one directly on the advert screen, then four in
 * a row through the mediation service, where the test does not choose the film.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class FilmTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Every_film_moves_only_what_stands_on_its_set()
    {
        foreach (var film in Film.All)
        {
            bool? watched = null;
            AdvertScreen.Prepare(film).Open(isRewarded: true, whole => watched = whole);
            _host.Pass(Film.Length + .2);
            Assert.True(watched);
        }
        Assert.DoesNotContain(_host.Lines, static line => line.Level == JournalLevel.Warning);
    }

    [Fact]
    public void No_film_comes_twice_in_a_row()
    {
        var films = Enumerable.Range(0, 4).Select(_ => Watch()).ToList();
        // Four showings must bring every film at least once and no two neighbours alike.
        Assert.Equal(Film.All.Count, films.Distinct().Count());
        Assert.All(films.Zip(films.Skip(1)), static pair => Assert.NotEqual(pair.First, pair.Second));
    }

    private string Watch()
    {
        Host.Post(static () => Platform.AdMediation.Load(AdInfo.AdType.Interstitial, "unit"));
        _host.Pass(1.2);
        Host.Post(static () => Platform.AdMediation.Show("unit"));
        _host.Pass(1);
        // One second in, the film is still running, and its animator state serves as its name.
        string film = Scenes.All<AdvertScreen>().Single().Object.GetBelow<Animator>()!.State;
        _host.Pass(5);
        return film;
    }
}
