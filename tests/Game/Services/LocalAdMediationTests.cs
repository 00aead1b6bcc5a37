using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class LocalAdMediationTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly LocalAdMediation service = (LocalAdMediation)Platform.AdMediation;
    private readonly List<AdMoment> told = [];

    public LocalAdMediationTests() => service.Reported += report => told.Add(report.Moment);

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(AdInfo.AdType.Rewarded, false, AdMoment.Loaded, AdMoment.Rewarded, AdMoment.Hidden)]
    [InlineData(AdInfo.AdType.Rewarded, true, AdMoment.Loaded, AdMoment.Hidden)]
    [InlineData(AdInfo.AdType.Interstitial, false, AdMoment.Loaded, AdMoment.Hidden)]
    public void Only_who_watches_an_advert_to_its_end_is_rewarded(AdInfo.AdType type, bool closes, params AdMoment[] expected)
    {
        Host.Post(() => service.Load(type, "unit"));
        host.Pass(.9);
        Assert.False(service.IsReady("unit"));
        host.Pass(.3);
        Assert.True(service.IsReady("unit"));
        Host.Post(() => service.Show("unit"));
        host.Pass(.5);
        if (closes) host.Click(Scenes.All<AdvertScreen>()[0].Object.GetBelow<Button>()!);
        else host.Pass(5);
        Assert.Equal(expected, told);
        Assert.Equal((false, 0), (service.IsReady("unit"), Scenes.All<AdvertScreen>().Length));
    }

    [Theory]
    [InlineData(LocalAdMediation.Mood.WithoutAdverts, AdMoment.LoadFailed)]
    [InlineData(LocalAdMediation.Mood.Slow)]
    [InlineData(LocalAdMediation.Mood.WithoutScreen, AdMoment.Loaded, AdMoment.DisplayFailed)]
    public void Testers_see_what_happens_without_adverts(LocalAdMediation.Mood mood, params AdMoment[] expected)
    {
        service.Today = mood;
        Host.Post(() => service.Load(AdInfo.AdType.Rewarded, "unit"));
        host.Pass(2);
        Host.Post(() => service.Show("unit"));
        host.Pass(7);
        Assert.Equal(expected, told);
    }
}
