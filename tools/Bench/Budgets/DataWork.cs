using System.Diagnostics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>What the game's tables cost.</summary>
internal static class DataWork
{
    /// <summary>Milliseconds from the files to every container, with no code compiled before.</summary>
    public static double Load()
    {
        using var host = new TestHost();
        var containers = typeof(GameData).Assembly.GetTypes()
            .Where(static type => type.IsClass && type.IsAssignableTo(typeof(IPartialGameDataContainer)));
        Type[] all = [.. containers];

        var watch = Stopwatch.StartNew();
        GameDataBase.Load<LocalizationGameData>(GameDataBase.LocalizationDataID).PrepareContainer<LocalizationDataContainer>();
        var data = GameDataBase.Load<GameData>(GameDataBase.GameDataID);
        foreach (var container in all) data.PrepareContainer(container);
        return watch.Elapsed.TotalMilliseconds;
    }
}
