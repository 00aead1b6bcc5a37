/*
 * Writes a settings file into the data folder of a test host and checks what ServiceSettings makes
 * of it. The helper Read does both steps; given null it writes nothing, as for a player without
 * the file. Unreadable content does not throw but leaves an error line with the host, and these
 * are counted.
 */
using System.Text;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

[Collection(nameof(WithEngine))]
public sealed class ServiceSettingsTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_player_names_other_time_servers()
    {
        // The comma after the last server and the remark at the end must be accepted. A server
        // without a port gets 123, the standard port of NTP.
        var settings = Read("""{ "timeServers": [ { "host": "clock.example", "port": 1123 }, { "host": "other.example" }, ] } // at home""");
        Assert.Equal([new TimeServer("clock.example", 1123), new TimeServer("other.example", 123)], settings.TimeServers);
    }

    [Fact]
    public void A_tester_chooses_what_the_services_say()
    {
        var settings = Read("""
            { "sandbox": true, "privacyPolicy": "https://velmora.example/privacy", "attribution": { "network": "Radio", "campaign": "spring" },
              "remoteConfiguration": { "experiment_name": "prices" } }
            """);
        Assert.Equal((true, "https://velmora.example/privacy", new Attribution("Radio", "spring"), "prices"),
            (settings.Sandbox, $"{settings.PrivacyPolicy}", settings.Attribution, settings.RemoteConfiguration["experiment_name"]));
    }

    [Fact]
    public void An_address_of_the_players_joins_the_key_that_is_shipped()
    {
        // Comes before the next line, whose file stays in the folder and would change this result.
        var shipped = Read(null).Keys.Promotion;
        var own = Read("""{ "Keys": { "promotion": { "address": "https://games.example" } } }""").Keys.Promotion;
        Assert.Equal((null, 27), (shipped.Address, shipped.Key.Length));
        Assert.Equal(shipped with { Address = new Uri("https://games.example") }, own);
    }

    [Theory]
    [InlineData(null, 0)]
    [InlineData("{}", 0)]
    [InlineData("", 1)]
    [InlineData("null", 1)]
    [InlineData("""{ "timeServers": null }""", 1)]
    [InlineData("""{ "timeServers": [ { "host": null } ] }""", 1)]
    [InlineData("""{ "timeServers": [ "clock.example" ] }""", 1)]
    public void What_is_missing_or_unreadable_keeps_its_usual_value(string? content, int errors)
    {
        // Four is the number of usual servers, so one bad entry drops the player's list as a
        // whole. Reading comes first, or there would be no errors to count.
        Assert.Equal(4, Read(content).TimeServers.Count);
        Assert.Equal(errors, _host.Lines.Count(line => line.Level == JournalLevel.Error));
    }

    /// <summary>As editors on Windows save it.</summary>
    [Theory]
    [InlineData("utf-8")]
    [InlineData("utf-16")]
    public void A_mark_of_the_byte_order_before_the_text_is_no_fault(string encoding) =>
        Assert.True(Read("""{ "sandbox": true }""", Encoding.GetEncoding(encoding)).Sandbox);

    private ServiceSettings Read(string? content, Encoding? encoding = null)
    {
        // A new UTF8Encoding writes no byte order mark, while the one from GetEncoding does, which
        // the test above relies on.
        if (content is not null) File.WriteAllText(Path.Combine(_host.DataFolder, ServiceSettings.FileName), content, encoding ?? new UTF8Encoding());
        return ServiceSettings.Read(_host.DataFolder);
    }
}
