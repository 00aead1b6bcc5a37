using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What save files held before they were replaced, as <see cref="PackedFiles"/>. No content stands for a file that was not there.</summary>
internal static class UndoFile
{
    private static string UndoPath => Path.Combine(SaveSystem.Folder, "step.undo");

    /// <param name="files">By path.</param>
    public static void Write(IEnumerable<KeyValuePair<string, ReadOnlyMemory<byte>>> files)
    {
        var content = new MemoryStream();
        PackedFiles.Write(content, files.Select(static file => (Path.GetFileName(file.Key), file.Value)));
        WholeFile.Write(UndoPath, content.GetBuffer().AsSpan(0, (int)content.Length));
    }

    public static void Delete() => File.Delete(UndoPath);

    /// <summary>Takes back the step in which the last process was killed, if there is one. May itself be cut short at any point.</summary>
    public static void TakeBack()
    {
        if (!File.Exists(UndoPath)) return;
        var (files, _) = PackedFiles.Read(WholeFile.Read(UndoPath));
        foreach (var (name, content) in files)
        {
            string path = Path.Combine(SaveSystem.Folder, name);
            if (content.IsEmpty) File.Delete(path);
            else WholeFile.Write(path, content.Span);
        }
        Delete();
        Journal.Log($"The game ended while it saved: {files.Count} files are as they were a moment before.");
    }
}
