using System.ComponentModel;
using System.Diagnostics;
using Velmora.Engine;
using Velmora.Engine.Desktop;
using Velmora.Game;

namespace Velmora.Desktop;

/// <summary>What a developer can have done to the data folder before the game starts, with "--tool NAME".</summary>
internal static class DeveloperTools
{
    public const string Option = "--tool";

    public static string Help => $"  {Option} NAME       does something to that folder first: {Names}";

    private static readonly IReadOnlyDictionary<string, Action> All = new Dictionary<string, Action>
    {
        ["clear-save"] = SaveTools.ClearSaveFile,
        ["open-folder"] = OpenFolder,
        ["drop-migration-flag"] = SaveTools.DropMigrateLdbFlag,
    };

    /// <summary>Null when none is named.</summary>
    public static Action? Find(string? name) =>
        name is null ? null : All.GetValueOrDefault(name) ?? throw new StartException($"There is no tool {name}; there are {Names}.");

    private static string Names => string.Join(", ", All.Keys);

    private static void OpenFolder()
    {
        try
        {
            Process.Start(new ProcessStartInfo(Path.GetFullPath(Host.DataFolder!)) { UseShellExecute = true })?.Dispose();
        }
        catch (Win32Exception error)
        {
            Journal.Error($"No file browser shows {Host.DataFolder}: {error.Message}");
        }
    }
}
