using System.Globalization;
using Velmora.Engine;

namespace Velmora.Desktop;

/// <summary>Keeps the journal of this run and that of the last one in the data folder, for whoever looks into a fault.</summary>
internal sealed class JournalFile : IDisposable
{
    /// <summary>Characters after which the journal begins anew, so that months of play fill no disk.</summary>
    private const int MostLength = 5_000_000;

    private readonly string path;
    private readonly Lock turn = new();
    private StreamWriter file;
    private int length;

    public JournalFile(string folder)
    {
        path = Path.Combine(folder, "journal.txt");
        file = Begin();
        Journal.Written += Write;
    }

    public void Dispose()
    {
        Journal.Written -= Write;
        lock (turn) file.Dispose();
    }

    private StreamWriter Begin()
    {
        if (File.Exists(path)) File.Move(path, Path.ChangeExtension(path, ".last.txt"), overwrite: true);
        length = 0;
        return new StreamWriter(path) { AutoFlush = true };
    }

    private void Write(JournalLine line)
    {
        string text = $"{DateTime.Now.ToString("HH:mm:ss.fff", CultureInfo.InvariantCulture)} {line.Level,-7} {line.Stack ?? line.Text}";
        lock (turn)
        {
            if ((length += text.Length) > MostLength)
            {
                file.Dispose();
                file = Begin();
            }
            file.WriteLine(text);
        }
    }
}
