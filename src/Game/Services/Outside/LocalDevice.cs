namespace Velmora.Game;

/// <summary>A machine without peculiarities, which remembers what it was asked to show.</summary>
public class LocalDevice : IDevice
{
    public string Platform => "and";

    public virtual string Model => "Desktop";

    public virtual string SystemName => Environment.OSVersion.VersionString;

    public virtual SystemLanguage Language { get; init; } = SystemLanguage.English;

    public virtual bool StaysAwake { get; set; }

    public List<Uri> Opened { get; } = [];

    public virtual bool Open(Uri address)
    {
        Opened.Add(address);
        return true;
    }
}
