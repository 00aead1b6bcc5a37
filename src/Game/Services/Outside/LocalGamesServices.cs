/*
 * Keeps each saved game as one file, named after the game, in a folder below the data folder.
 * Questions go through Reply, which waits, gives back a chosen failure or runs the work on the
 * disk, and turns null or an exception into Failed. Find and ReadFile build a SavedGame from its
 * file, and Commit writes that file. Openness lives only in the SavedGame object, so each object
 * must come from Open before Read or Commit.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Signs every player in and keeps saved games in a folder; in everything else it behaves like a store far away.</summary>
public sealed class LocalGamesServices : IGamesServices
{
    private const string Ending = ".game";

    /// <summary>What every question is answered with; testers and tests choose a failure.</summary>
    public ServiceStatus Answer { get; set; }

    private static string Folder => Path.Combine(Host.DataFolder!, "SavedGames");

    public Task<ServiceAnswer<PlayerAccount>> SignIn() => Reply(static () => new PlayerAccount("local", Environment.UserName));

    public Task<ServiceAnswer<IReadOnlyList<SavedGame>>> FetchSavedGames() => Reply<IReadOnlyList<SavedGame>>(static () =>
    {
        string[] files = Directory.Exists(Folder) ? Directory.GetFiles(Folder, "*" + Ending) : [];
        return [.. files.Order().Select(static file => Find(Path.GetFileNameWithoutExtension(file)))];
    });

    public Task<ServiceAnswer<SavedGame>> Open(string name) => Reply(() =>
    {
        // A name without a file still succeeds, with an empty description and no data; the file
        // first appears with Commit.
        var game = Find(name);
        game.IsOpen = true;
        return game;
    });

    public Task<ServiceAnswer<byte[]>> Read(SavedGame game) => Reply(() => game.IsOpen ? ReadFile(game.Name).Data : null);

    public Task<ServiceAnswer<SavedGame>> Commit(SavedGame game, string description, byte[] data) => Reply(() =>
    {
        if (!game.IsOpen) return null;
        // The game is closed before the disk is touched, so after a failed write it must be opened
        // again.
        game.IsOpen = false;
        Directory.CreateDirectory(Folder);
        var content = new MemoryStream();
        // The writer is disposed before ToArray so that everything has reached the stream, which
        // still gives up its bytes once closed.
        using (var writer = new BinaryWriter(content))
        {
            writer.Write(description);
            writer.Write(data);
        }
        WholeFile.Write(PathOf(game.Name), content.ToArray());
        return Find(game.Name);
    });

    /// <summary>
    /// This goes straight to the disk and not through Reply, so a chosen failure does not stop it.
    /// </summary>
    public void Delete(SavedGame game) => File.Delete(PathOf(game.Name));

    public async Task ShowSelection(string title, int mostGames, bool canCreate, bool canDelete)
    {
        var (_, games) = await FetchSavedGames();
        ViewHolder.GetView<SavedGamesWindow>()?.Open(title, (games ?? []).Take(mostGames), canDelete ? Delete : null);
    }

    /// <summary>Never at once, as nothing comes at once from far away.</summary>
    private async Task<ServiceAnswer<T>> Reply<T>(Func<T?> find) where T : class
    {
        await Platform.Distance();
        // A chosen failure returns before the work begins, so a Commit then leaves both the file
        // and the open game as they were.
        if (Answer != ServiceStatus.Success) return new ServiceAnswer<T>(Answer);
        T? found = null;
        try
        {
            await DiskWork.Do(() => found = find());
            return found is not null ? new ServiceAnswer<T>(ServiceStatus.Success, found) : new ServiceAnswer<T>(ServiceStatus.Failed);
        }
        catch (Exception error)
        {
            Journal.Error($"The saved games in {Folder} do not answer: {error.Message}");
            return new ServiceAnswer<T>(ServiceStatus.Failed);
        }
    }

    private static SavedGame Find(string name) => new(name, ReadFile(name).Description, File.GetLastWriteTimeUtc(PathOf(name)));

    private static (string Description, byte[] Data) ReadFile(string name)
    {
        if (!File.Exists(PathOf(name))) return ("", []);
        using var reader = new BinaryReader(new MemoryStream(File.ReadAllBytes(PathOf(name))));
        string description = reader.ReadString();
        // The description carries its own length and the data are all that follows. With the
        // description "abc" that is one byte of length and three of text, so the data begin at
        // byte 4.
        return (description, reader.ReadBytes((int)(reader.BaseStream.Length - reader.BaseStream.Position)));
    }

    private static string PathOf(string name) => Path.Combine(Folder, name + Ending);
}
