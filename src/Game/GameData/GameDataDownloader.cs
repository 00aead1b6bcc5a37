/*
 * Returns a completed task for whatever file names it is given.
 */
namespace Velmora.Game;

/// <summary>Fetches newer game data.</summary>
[Pending]
public static class GameDataDownloader
{
    public static Task TryLoadRemoteGameDataBytesTask(IEnumerable<string> filenames) => Task.CompletedTask;
}
