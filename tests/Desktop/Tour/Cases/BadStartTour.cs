using Velmora.Driver;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>The one start that must complain: so the silence of all others means something.</summary>
public sealed class BadStartTour() : TourCase(typeof(ErrorPanel))
{
    /// <summary>Switching offers off would bring tables of its own.</summary>
    protected override GameSetup Setup => new() { Offers = true };

    protected override void Play()
    {
        ReceiveEmptyTables();
        LookAt<ErrorPanel>();
        StaysOpen<ErrorPanel>(() => TryToLeave<ErrorPanel>(Exit.Escape));
        StaysOpen<ErrorPanel>(() => TryToLeave<ErrorPanel>(Exit.Backdrop));
        Game.Click($"{nameof(ErrorPanel)}/{nameof(ButtonLook)}");
        Game.SeeNo(nameof(ErrorPanel));
        Assert.Contains(nameof(Exception), QuitAndListen(), StringComparison.Ordinal);
    }

    /// <summary>The last download has brought tables without rows, and the content host has gone since.</summary>
    private void ReceiveEmptyTables()
    {
        Game.AwaitScene();
        Quit();
        using var file = File.Create(Path.Combine(Data.Folder, "Data", $"{GameDataBase.GameDataID}.bytes"));
        StoredTypes.Format.Write(file, new GameData());
        Data.Services = Data.Services with { ContentHost = "http://127.0.0.1:1" };
    }
}
