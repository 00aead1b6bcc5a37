namespace Velmora.Game;

/// <summary>A machine without peculiarities, which remembers what it was asked to show.</summary>
public sealed class LocalDevice : IDevice
{
    public string Platform => "and";

    public string Model => "Desktop";

    public string SystemName => Environment.OSVersion.VersionString;

    public SystemLanguage Language { get; init; } = SystemLanguage.English;

    public bool StaysAwake { get; set; }

    public string DownloadFolder => Engine.Host.DataFolder!;

    /// <summary>It has a browser and a mail program.</summary>
    public bool Answers { get; set; } = true;

    public List<Uri> Opened { get; } = [];

    public bool Open(Uri address)
    {
        Opened.Add(address);
        return Answers;
    }

    public void Crash() => throw new InvalidOperationException("A tester wanted it.");
}
