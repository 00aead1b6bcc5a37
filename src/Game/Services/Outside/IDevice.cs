namespace Velmora.Game;

/// <summary>The machine that the game runs on.</summary>
public interface IDevice
{
    /// <summary>The kind of device, as the addresses of downloads name it.</summary>
    string Platform { get; }

    string Model { get; }

    /// <summary>The operating system with its version.</summary>
    string SystemName { get; }

    SystemLanguage Language { get; }

    /// <summary>Where the player looks for new files.</summary>
    string DownloadFolder { get; }

    /// <summary>Keeps the screen from going dark while the game can be seen.</summary>
    bool StaysAwake { set; }

    /// <summary>Shows a page in the browser, or a letter in the mail program; false when there is none.</summary>
    bool Open(Uri address);

    /// <summary>Ends the program as a fault would, for testers.</summary>
    void Crash();
}
