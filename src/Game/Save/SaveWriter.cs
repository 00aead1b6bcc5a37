using System.Collections.Concurrent;
using System.Collections.Immutable;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Brings the player's save to the disk while the game goes on. When the disk is slow, several steps become one; when it refuses, everything
/// is written once it works again.
/// </summary>
internal static class SaveWriter
{
    private static readonly Lock Turn = new();

    /// <summary>What the files hold, as far as the program knows.</summary>
    private static readonly ConcurrentDictionary<string, ReadOnlyMemory<byte>> Written = [];

    /// <summary>What they held before a step that has not arrived whole.</summary>
    private static readonly Dictionary<string, ReadOnlyMemory<byte>> Before = [];

    private static ImmutableDictionary<string, ReadOnlyMemory<byte>>? _wanted, _flushed;
    private static bool _isFlushWanted, _hasRetried;
    private static volatile bool _isFailing, _isFailureUntold;

    static SaveWriter() => Host.AddReset(nameof(SaveWriter), SaveStep.Reset);

    /// <summary>The disk lacks something that was saved.</summary>
    public static bool IsFailing => _isFailing;

    /// <summary>Trying again has failed too, and the player does not know yet.</summary>
    public static bool IsFailureUntold { get => _isFailureUntold; set => _isFailureUntold = value; }

    /// <summary>Returns at once. The files will hold this or something newer, and with a flush the disk itself will.</summary>
    public static void Write(ImmutableDictionary<string, ReadOnlyMemory<byte>> files, bool flush)
    {
        lock (Turn)
        {
            if (_wanted is null) DiskWork.Add(WriteWanted);
            _wanted = files;
            _isFlushWanted |= flush;
        }
    }

    /// <summary>Tells what a file was found to hold.</summary>
    public static void Know(string path, ReadOnlyMemory<byte> content) => Written[path] = content;

    /// <summary>Ends the work that is under way. Other files take the place of those that were written.</summary>
    public static void Forget()
    {
        DiskWork.Await();
        SaveMemory.Forget();
        SaveBackup.Forget();
        Written.Clear();
        Before.Clear();
        _flushed = null;
        EndFailure();
    }

    private static void WriteWanted()
    {
        var (files, flush) = TakeWanted();
        if (_isFailing && !flush) return;
        try
        {
            if (flush || !Directory.Exists(SaveSystem.Folder)) NoticeLosses();
            WriteStep([.. files.Where(static file => !Written.TryGetValue(file.Key, out var written) || !written.Equals(file.Value))]);
            if (flush && files != _flushed) SaveBackup.Write(_flushed = files);
            if (_isFailing) Journal.Error("THE SAVE IS ON THE DISK AGAIN");
            EndFailure();
        }
        catch (Exception error) when (WholeFile.IsRefusal(error))
        {
            _flushed = null;
            NoteFailure(error);
        }
    }

    private static (ImmutableDictionary<string, ReadOnlyMemory<byte>> Files, bool Flush) TakeWanted()
    {
        lock (Turn)
        {
            var taken = (_wanted!, _isFlushWanted);
            (_wanted, _isFlushWanted) = (null, false);
            return taken;
        }
    }

    /// <summary>Files may have been deleted from outside.</summary>
    private static void NoticeLosses()
    {
        Directory.CreateDirectory(SaveSystem.Folder);
        foreach (string path in Written.Keys.Where(static path => !File.Exists(path))) Written.TryRemove(path, out _);
    }

    /// <summary>One file is replaced in one piece anyway. Of several, the old contents are kept until all of them are there.</summary>
    private static void WriteStep(KeyValuePair<string, ReadOnlyMemory<byte>>[] files)
    {
        bool needsUndo = files.Length > 1 || Before.Count > 0;
        if (needsUndo)
        {
            foreach (var (path, _) in files) Before.TryAdd(path, Written.GetValueOrDefault(path));
            UndoFile.Write(Before);
        }
        foreach (var (path, content) in files)
        {
            WholeFile.Write(path, content.Span);
            Written[path] = content;
        }
        // Also one that the start could not take back: it is older than this step.
        UndoFile.Delete();
        Before.Clear();
    }

    /// <summary>Only the first failure of a series is reported. The player hears of it when it lasts.</summary>
    private static void NoteFailure(Exception error)
    {
        if (_isFailing)
        {
            _isFailureUntold |= !_hasRetried;
            _hasRetried = true;
            return;
        }
        _isFailing = true;
        Journal.Error($"ERROR ON SAVE: {error}");
        Platform.CrashReporting.Report("Error on Save", error);
    }

    private static void EndFailure() => _isFailing = _isFailureUntold = _hasRetried = false;
}
