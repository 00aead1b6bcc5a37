using System.Runtime.InteropServices;
using Velmora.Engine;
using Velmora.Engine.Desktop;
using Velmora.Game;

namespace Velmora.Desktop;

/// <summary>The computer that the game runs on, and its user's desktop.</summary>
internal sealed class DesktopDevice : IDevice
{
    private static readonly Dictionary<string, SystemLanguage> Languages = new()
    {
        ["be"] = SystemLanguage.Belarusian, ["de"] = SystemLanguage.German, ["en"] = SystemLanguage.English, ["es"] = SystemLanguage.Spanish,
        ["fr"] = SystemLanguage.French, ["ja"] = SystemLanguage.Japanese, ["ko"] = SystemLanguage.Korean, ["pt"] = SystemLanguage.Portuguese,
        ["ru"] = SystemLanguage.Russian, ["uk"] = SystemLanguage.Ukrainian,
    };

    private bool _staysAwake;

    /// <summary>A minimised game keeps no screen on.</summary>
    public DesktopDevice() => Host.FocusChanged += shown => Desk.StaysAwake = shown && _staysAwake;

    /// <summary>What the addresses of content hosts call every device that is not an "ios".</summary>
    public string Platform => "and";

    public string Model => $"{RuntimeInformation.ProcessArchitecture} with {Environment.ProcessorCount} processors";

    public string SystemName => RuntimeInformation.OSDescription;

    public SystemLanguage Language
    {
        get
        {
            string favourite = Desk.Languages.FirstOrDefault("").Split('-')[0];
            return Languages.GetValueOrDefault(favourite, SystemLanguage.Unknown);
        }
    }

    public string DownloadFolder
    {
        get
        {
            string usual = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), "Downloads");
            return Directory.Exists(usual) ? usual : Host.DataFolder!;
        }
    }

    public bool StaysAwake { set => Desk.StaysAwake = _staysAwake = value; }

    public bool Open(Uri address) => Desk.Open(address);

    public void Crash() => Environment.FailFast("A tester wanted it.");
}
