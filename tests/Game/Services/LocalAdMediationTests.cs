/*
 * Checks the local advert service on a bare host, without a game: tests load and show one unit,
 * let time pass and compare the moments the service reported, in order.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class LocalAdMediationTests : IDisposable
{
    private readonly TestHost _host = new();
    /// <summary>
    /// Field initialisers run from top to bottom, so the host exists before the service is taken
    /// from Platform.
    /// </summary>
    private readonly LocalAdMediation _service = (LocalAdMediation)Platform.AdMediation;
    private readonly List<AdMoment> _told = [];

    public LocalAdMediationTests() => _service.Reported += report => _told.Add(report.Moment);

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(AdInfo.AdType.Rewarded, false, AdMoment.Loaded, AdMoment.Rewarded, AdMoment.Hidden)]
    [InlineData(AdInfo.AdType.Rewarded, true, AdMoment.Loaded, AdMoment.Hidden)]
    [InlineData(AdInfo.AdType.Interstitial, false, AdMoment.Loaded, AdMoment.Hidden)]
    public void Only_who_watches_an_advert_to_its_end_is_rewarded(AdInfo.AdType type, bool closes, params AdMoment[] expected)
    {
        Host.Post(() => _service.Load(type, "unit"));
        // Loading takes about a second: not ready after .9, ready after 1.2.
        _host.Pass(.9);
        Assert.False(_service.IsReady("unit"));
        _host.Pass(.3);
        Assert.True(_service.IsReady("unit"));
        Host.Post(() => _service.Show("unit"));
        _host.Pass(.5);
        if (closes) _host.Click(Scenes.All<AdvertScreen>()[0].Object.GetBelow<Button>()!);
        else _host.Pass(5);
        Assert.Equal(expected, _told);
        // The advert is used up by its showing, so the unit has to be loaded again.
        Assert.Equal((false, 0), (_service.IsReady("unit"), Scenes.All<AdvertScreen>().Length));
    }

    /// <summary>
    /// Slow reports nothing at all in the 9 seconds played, neither success nor failure.
    /// </summary>
    [Theory]
    [InlineData(LocalAdMediation.Mood.WithoutAdverts, AdMoment.LoadFailed)]
    [InlineData(LocalAdMediation.Mood.Slow)]
    [InlineData(LocalAdMediation.Mood.WithoutScreen, AdMoment.Loaded, AdMoment.DisplayFailed)]
    public void Testers_see_what_happens_without_adverts(LocalAdMediation.Mood mood, params AdMoment[] expected)
    {
        _service.Today = mood;
        Host.Post(() => _service.Load(AdInfo.AdType.Rewarded, "unit"));
        _host.Pass(2);
        Host.Post(() => _service.Show("unit"));
        _host.Pass(7);
        Assert.Equal(expected, _told);
    }
}
