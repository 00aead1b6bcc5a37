using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Makes one step of all that a frame saves: a kill leaves all of it or none. Until the frame ends, a step is only in the
/// <see cref="SaveMemory"/>; then the <see cref="SaveWriter"/> gets it. Before the first frame every write is a step of its own.
/// </summary>
internal static class SaveStep
{
    private static bool _isOpen, _isFlushWanted, _hasFrames, _isProlonged;

    static SaveStep() => Host.AddReset(nameof(SaveStep), Reset);

    /// <summary>The step goes on while controllers have yet to save what was paid for.</summary>
    public static void EndFrame()
    {
        _hasFrames = true;
        _isProlonged = AutoSaver.IsBehind;
        if (!_isProlonged) End();
    }

    public static void Write(string path, ReadOnlyMemory<byte> content)
    {
        if (SaveMemory.Files.TryGetValue(path, out var old) && old.Span.SequenceEqual(content.Span)) return;
        SaveMemory.Keep(path, content);
        _isOpen = true;
        if (!_hasFrames) End();
    }

    /// <summary>Has the disk itself hold everything soon after the step has ended.</summary>
    public static void Flush()
    {
        _isOpen = _isFlushWanted = true;
        if (!_hasFrames) End();
    }

    /// <summary>Ends the step here, and returns when the disk itself holds everything.</summary>
    public static void Finish()
    {
        Flush();
        End();
        DiskWork.Await();
    }

    /// <summary>A test ends its process between two frames, and what it has saved there by itself counts.</summary>
    public static void Reset()
    {
        if (!_isProlonged) End();
        SaveWriter.Forget();
        _isOpen = _isFlushWanted = _hasFrames = _isProlonged = false;
    }

    private static void End()
    {
        if (!_isOpen) return;
        SaveWriter.Write(SaveMemory.Files, _isFlushWanted);
        _isOpen = _isFlushWanted = false;
    }
}
