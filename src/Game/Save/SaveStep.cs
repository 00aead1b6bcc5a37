using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Makes one step of all that a frame saves: a kill leaves all of it or none. Files are written at once as ever, but what each held before
/// goes into an <see cref="UndoFile"/> first. The end of the frame deletes that file; a start that finds it puts the old contents back.
/// </summary>
internal static class SaveStep
{
    /// <summary>The files whose old contents are kept.</summary>
    private static readonly HashSet<string> Changed = [];

    /// <summary>There is one from the first write of a step until its end.</summary>
    private static UndoFile? _undo;

    private static bool _hasFrames, _isProlonged;

    static SaveStep() => Host.AddReset(nameof(SaveStep), static () =>
    {
        // A test ends its process between two frames, and what it has saved there by itself counts.
        if (!_isProlonged) End();
        Forget();
        _hasFrames = _isProlonged = false;
    });

    /// <summary>The step goes on while controllers have yet to save what was paid for, and while the disk lacks a part of it.</summary>
    public static void EndFrame()
    {
        _hasFrames = true;
        _isProlonged = AutoSaver.IsBehind || SaveMemory.IsFailing;
        if (!_isProlonged) End();
    }

    /// <summary>Comes before every write of a file. Fails when the disk refuses.</summary>
    public static void Include(string path)
    {
        if (!_hasFrames || Changed.Contains(path) || !SaveMemory.IsPlayers(path)) return;
        _undo ??= new UndoFile(SaveSystem.Folder);
        _undo.Add(path);
        Changed.Add(path);
    }

    /// <summary>What was saved so far stays.</summary>
    public static void End()
    {
        if (_undo is null) return;
        try
        {
            _undo.Delete();
            Forget();
        }
        catch (Exception error) when (WholeFile.IsRefusal(error))
        {
            SaveMemory.NoteFailure(_undo.Path, error);
        }
    }

    /// <summary>Takes back the step in which the last process was killed, if there is one. May itself be cut short at any point.</summary>
    public static void UndoUnfinished(string folder)
    {
        if (_undo is not null || UndoFile.Find(folder) is not { } undo) return;
        _undo = undo;
        foreach (var (path, content) in undo.Read())
        {
            Changed.Add(path);
            if (content.IsEmpty) new SaveFile(path).Delete();
            else new SaveFile(path).Write(content);
        }
        Journal.Log($"The game ended while it saved: {Changed.Count} files are as they were a moment before.");
        if (!SaveMemory.IsFailing) End();
    }

    private static void Forget()
    {
        _undo = null;
        Changed.Clear();
    }
}
