/*
 * Plays the promotion of other games against a local web server, which Start names in the service
 * keys. The game looks the player up there, asks whether a reward is due and claims it once taken;
 * tests hold back or spoil the answers and look at the windows and the purse. A due reward is
 * offered after another window has closed, so the tests open and close the settings for that.
 */
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Velmora.Game.Tests;

public sealed class CrossPromoTests : IDisposable
{
    private const string Window = nameof(CrossPromoOfferWindow), Button = nameof(ActivateCrossPromoWindowButton);

    private readonly LocalServer _server = new();

    public void Dispose() => _server.Dispose();

    [Fact]
    public void Who_has_tried_the_game_is_paid_once_by_his_country_and_offered_the_next()
    {
        var late = new TaskCompletionSource<string>();
        // The status answer is held back until after the restart, so the reward becomes due in a
        // later session than the click.
        _server.Answer = request => request.Path.Contains("status")
            ? late.Task : Task.FromResult("""{ "data": { "country_code": "DE" }, "status": "success" }""");
        using var game = Start();
        AwaitAnswers(game, 1);
        var lookup = Assert.Single(_server.Requests);
        string id = JsonDocument.Parse(lookup.Body).RootElement.GetProperty("user_id").GetString()!;
        // The token is worked out here on its own: the id, a dot and the HMAC-SHA256 of the id in
        // lower-case hex, all in Base64.
        string digest = Convert.ToHexStringLower(HMACSHA256.HashData("secret"u8, Encoding.UTF8.GetBytes(id)));
        string token = Convert.ToBase64String(Encoding.UTF8.GetBytes($"{id}.{digest}"));
        string body = $$"""{"user_id":"{{id}}","game":"honeyhollow","event":"hh1a2b","token":"{{token}}"}""";
        Assert.Equal(new LocalServer.Request("/api/marlowind/lookup", body, "text/plain; charset=utf-8"), lookup);

        game.Click(Button);
        game.Click($"{Window}/play");
        Assert.Equal($"https://links.example/h0ney1?campaign=jam%26co&idfv=&gps_adid=&game_id={id}",
            ((LocalDevice)Platform.Device).Opened.Single().AbsoluteUri);

        game.Restart();
        int before = game.Purse.Crystals;
        late.SetResult("""{ "data": { "need_reward": "True", "claimed": "" }, "status": 0 }""");
        AwaitAnswers(game, 2);
        Assert.False(game.Sees(Window));
        OpenAndCloseAWindow(game);
        game.Click($"{Window}/get");
        LocalServer.Await(game, () => _server.Requests.Count == 3);
        game.Pass(3);
        Assert.False(game.Sees(Button));

        game.Kill();
        // After a kill the 70 crystals are still there, so the payment was saved; the last request
        // is the claim.
        Assert.Equal((70, "/api/marlowind/claim"), (game.Purse.Crystals - before, _server.Requests.Last().Path));
        game.Click(Button);
        Assert.Contains(game.Texts(Window), static text => text.Contains("Tiny Harbour"));
    }

    /// <summary>
    /// Case does not matter, and "yes" counts as true. A filled claimed field, the status "error",
    /// a page that is not JSON or no answer at all leaves no reward due.
    /// </summary>
    [Theory]
    [InlineData("""{ "data": { "need_reward": "yes" } }""", true)]
    [InlineData("""{ "data": { "need_reward": "FALSE" } }""", false)]
    [InlineData("""{ "data": { "need_reward": "true", "claimed": "2026" } }""", false)]
    [InlineData("""{ "data": { "need_reward": "true" }, "status": "error" }""", false)]
    [InlineData("<html>", false)]
    [InlineData(null, false)]
    public void Only_a_clear_answer_makes_a_reward_due(string? answer, bool isDue)
    {
        _server.Answer = _ => answer is null ? new TaskCompletionSource<string>().Task : Task.FromResult(answer);
        Dictionary<string, CrossPromoController.RewardStatus> offered = new() { ["withdrawn"] = default, ["honeyhollow"] = default };
        using var game = Start(new GameSetup().Saved("crosspromo.userID", "rosa")
            .Saved("crosspromo.usercountrycode", "FR").Saved("crosspromo.rewards", offered));
        LocalServer.Await(game, () => _server.Requests.Count == 1);
        if (answer is null) game.Skip(31);
        else AwaitAnswers(game, 1);
        OpenAndCloseAWindow(game);
        Assert.Equal(isDue, game.Sees($"{Window}/×50"));
    }

    [Fact]
    public void As_shipped_nothing_is_promoted_and_nobody_is_asked()
    {
        using var game = Start(isOn: false);
        Assert.False(game.Sees(Button));
        Assert.Empty(_server.Requests);
    }

    private static void AwaitAnswers(GameDriver game, int count)
    {
        // Waits for the journal line, since a request reaches the server before the game has
        // handled its answer. Lines add up over the test, so count is a total.
        LocalServer.Await(game, () => game.Host.Lines.Count(static line => line.Text.Contains("CROSS PROMO WEB RESPONSE")) >= count);
        game.Pass(1);
    }

    private static void OpenAndCloseAWindow(GameDriver game)
    {
        game.Click(nameof(ActivateSettingsWindow));
        game.Click($"{nameof(SettingsWindow)}/WindowCloser");
        game.Pass(3);
    }

    /// <summary>
    /// With isOn false the |= leaves the row as shipped. The campaign contains an ampersand to show
    /// that links escape it as %26.
    /// </summary>
    private GameDriver Start(GameSetup? setup = null, bool isOn = true) => new((setup ?? new())
        .Switch("0.8.8", row => row.A8 |= isOn)
        .Sheet<CrossPromoData>(static row => row.Campaign = "jam&co")
        .Replace(new StandIn<ISpecialOfferState>().Answer(offer => offer.FirstShowSpecialOfferIsWillActivated, true))
        .AtStart(() =>
        {
            Platform.Web = new SocketsHttpHandler { UseProxy = false };
            Platform.Keys = new ServiceKeys
            {
                Promotion = new ServiceAccess(_server.Address, "secret"), TrackerLinks = new Uri("https://links.example"),
            };
        }));
}
