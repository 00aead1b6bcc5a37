/*
 * Starts a test host and gives paths in its data folder and the errors it logged; disposing of it
 * disposes of the host.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>A player's save in a data folder of its own.</summary>
internal sealed class SaveFolder : IDisposable
{
    public TestHost Host { get; } = new();

    public string Path => SaveSystem.Folder;

    /// <summary>
    /// System.IO.Path is spelled out because the property Path hides it here.
    /// </summary>
    public string OldPath => System.IO.Path.Combine(Host.DataFolder, "Save");

    public string FileOf(string name) => System.IO.Path.Combine(Path, name);

    public IEnumerable<string> Errors => Host.Lines.Where(line => line.Level == JournalLevel.Error).Select(line => line.Text);

    public void Dispose() => Host.Dispose();
}
