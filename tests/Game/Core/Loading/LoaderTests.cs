/*
 * Starts the game at scene 0, as a player does, and follows it through the greeting, the
 * platform's services and the hints to the loaded factory. The greeting windows sit below the
 * loading screen, where Find and Shown look them up, hidden ones included. Preferences outlast a
 * restart of the host, so a test can compare a first start with a later one, or set
 * FirstTimeBooted to skip the greeting. Two small classes replace services that never answer or
 * that fail.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class LoaderTests : IDisposable
{
    private readonly TestHost _host = new(start: GameScenes.Register);

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_new_player_is_greeted_once_and_every_later_start_goes_straight_to_the_factory()
    {
        Scenes.Load(0);
        _host.StepUntil(() => Shown<ChooseLanguageWindow>(), within: 2);
        Assert.False(LoadCanvas.Instance!.ProgressBar.Object.ActiveSelf);
        _host.Pass(.5);
        _host.Click(Find<ChooseLanguageWindow>().Object.GetAllBelow<Button>().First(button => Says(button, "Español")));
        // A click on a language only selects it; the window closes with OK.
        Assert.True(Shown<ChooseLanguageWindow>());
        _host.Click(Find<ChooseLanguageWindow>().Object.GetAllBelow<Button>().First(button => Says(button, "OK")));

        // The second window already uses the language chosen in the first.
        Assert.Contains(Find<PrivacyWindowView>().Object.GetAllBelow<TextLabel>(), label => label.Text == "Tu privacidad");
        _host.Pass(.5);
        _host.Click(Find<PrivacyWindowView>().Object.GetAllBelow<Button>().First(button => Says(button, "¡Vamos!")));
        _host.StepUntil(() => EntryPoint.GameLoaded);
        _host.Pass(1.5);
        Assert.False(LoadCanvas.Instance!.Object.ActiveSelf);
        _host.Quit();

        _host.Restart();
        Scenes.Load(0);
        // Stops at whichever comes first. A greeting shown again would end the wait before the
        // game is loaded and fail the next line.
        _host.StepUntil(() => EntryPoint.GameLoaded || Shown<ChooseLanguageWindow>() || Shown<PrivacyWindowView>());
        Assert.True(EntryPoint.GameLoaded);
        Assert.Equal(CurrentLanguage.Spanish, LocalizationController.CurrentLanguage);
    }

    [Fact]
    public void Who_leaves_before_the_services_have_started_is_greeted_again()
    {
        Scenes.Load(0);
        _host.StepUntil(() => Shown<ChooseLanguageWindow>());
        Find<ChooseLanguageWindow>().Close();
        _host.Pass(.5);
        _host.Click(Find<PrivacyWindowView>().Object.GetAllBelow<Button>().First(button => Says(button, "Let's go!")));
        // Quits right after the agreement, before the services are up. The start does not count as
        // completed, so both answers are asked for again.
        _host.Quit();

        _host.Restart();
        Scenes.Load(0);
        _host.StepUntil(() => Shown<ChooseLanguageWindow>());
    }

    [Fact]
    public void Services_that_never_answer_or_fail_keep_nobody_from_playing()
    {
        // Without this the loader would wait for a player to answer the greeting, and the services
        // would not be what is tested.
        Preferences.Set("FirstTimeBooted", 1);
        (Platform.Consent, Platform.RemoteConfiguration) = (new SilentConsent(), new BrokenConfiguration());
        Scenes.Load(0);
        // The consent never completes, so the loader has to give up waiting by itself, within 25
        // seconds.
        _host.StepUntil(() => EntryPoint.GameLoaded, within: 25);
    }

    /// <summary>
    /// Each character is one answer, and a missing one counts as no. Personalization needs the
    /// first, second and fourth: 1101 has them, 110 lacks the last. User data needs the first and
    /// third, so 1011 and 111 are enough.
    /// </summary>
    [Theory]
    [InlineData("", false, false)]
    [InlineData("0111", false, false)]
    [InlineData("1111", true, true)]
    [InlineData("110", false, false)]
    [InlineData("1101", true, false)]
    [InlineData("1011", false, true)]
    [InlineData("111", false, true)]
    public void What_a_player_agrees_to_follows_from_his_answers(string purposes, bool personalization, bool userData) =>
        Assert.Equal((personalization, userData), MainSceneLoadController.GetDMAParametersFromUMP(purposes));

    /// <summary>
    /// A referrer that is not empty wins over network and campaign. The campaign's name may sit in
    /// a nested object or under one long key, and JSON that is broken or has another shape gives
    /// unknown. Without a referrer, an empty value becomes none.
    /// </summary>
    [Theory]
    [InlineData("Organic", "", "", "Organic", "none")]
    [InlineData("", "spring", "", "none", "spring")]
    [InlineData("x", "y", """{"FbReferrerData":{"fb_install_referrer":{"campaign_group_name":"berries"}}}""", "Facebook", "berries")]
    [InlineData("x", "y", """{"FbReferrerData":{"fb_install_referrer_campaign_group_name":"jam"}}""", "Facebook", "jam")]
    [InlineData("x", "y", "[1]", "Facebook", "unknown")]
    [InlineData("x", "y", "{", "Facebook", "unknown")]
    public void Where_a_player_came_from_is_known_by_network_and_campaign(
        string network, string campaign, string referrer, string expected, string expectedCampaign)
    {
        Preferences.Set("FirstTimeBooted", 1);
        Platform.Attribution = new LocalAttribution { Origin = new Attribution(network, campaign, referrer) };
        Scenes.Load(0);
        // The network is empty until the origin of the player has been worked out.
        _host.StepUntil(() => AnalyticsController.Network.Length > 0);
        Assert.Equal((expected, expectedCampaign), (AnalyticsController.Network, AnalyticsController.Campaign));
    }

    [Fact]
    public void Hints_of_a_group_come_in_any_order_and_none_twice()
    {
        var hints = new HintsDataContainer();
        // With no hints at all the answer is null, not an exception.
        Assert.Null(new LoaderScreenHintsController(hints).ChooseNextHint());
        var chooser = new LoaderScreenHintsController(GameDataBase.Load<LoadGameData>(GameDataBase.LoadGameDataID)
            .PrepareContainer<HintsDataContainer>());
        // Fixes the random numbers in advance. Some repeat, and the four hints must differ
        // nevertheless.
        TestHost.Draw(0, .9f, .4f, .9f, 0);
        string?[] shown = [chooser.ChooseNextHint(), chooser.ChooseNextHint(), chooser.ChooseNextHint(), chooser.ChooseNextHint()];
        Assert.Equal(4, shown.Distinct().Count());
        Assert.All(shown, hint => Assert.Contains(' ', hint!));
    }

    private static T Find<T>() where T : Component => LoadCanvas.Instance!.Object.GetBelow<T>(inactiveToo: true)!;

    /// <summary>
    /// Asked from the first frame on, when there may be no loading screen yet; Find itself needs
    /// one.
    /// </summary>
    private static bool Shown<T>() where T : Component => LoadCanvas.Instance is not null && Find<T>().Object.ActiveSelf;

    private static bool Says(Button button, string text) => button.Object.GetAllBelow<TextLabel>().Any(label => label.Text == text);

    private sealed class SilentConsent : IConsent
    {
        public bool CanRequestAds => true;
        public bool IsFormAvailable => true;

        public void Reset() { }

        /// <summary>
        /// Nobody keeps the source, so this task never completes, and neither does the form's,
        /// which comes from here.
        /// </summary>
        public Task<string?> Update(bool underAgeOfConsent) => new TaskCompletionSource<string?>().Task;

        public Task<string?> ShowFormIfRequired() => Update(false);
    }

    private sealed class BrokenConfiguration : IRemoteConfiguration
    {
        public IReadOnlyDictionary<string, string> Values { get; } = new Dictionary<string, string>();

        /// <summary>
        /// The failure lies in the task, so the caller meets it when awaiting and not at the call.
        /// </summary>
        public Task Fetch(TimeSpan cacheExpiry) => Task.FromException(new HttpRequestException("no answer"));

        public Task Activate() => Task.CompletedTask;
    }
}
