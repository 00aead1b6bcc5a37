namespace Velmora.Game;

/// <summary>A machine without peculiarities, which remembers what it was asked to show.</summary>
public sealed class LocalDevice : IDevice
{
    public string Platform => "and";

    public string Model => "Desktop";

    public string SystemName => Environment.OSVersion.VersionString;

    public SystemLanguage Language { get; init; } = SystemLanguage.English;

    public bool StaysAwake { get; set; }

    public List<Uri> Opened { get; } = [];

    public bool Open(Uri address)
    {
        Opened.Add(address);
        return true;
    }

    public void Crash() => throw new InvalidOperationException("A tester wanted it.");
}
