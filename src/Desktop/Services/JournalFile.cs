using System.Globalization;
using System.Text;
using Velmora.Engine;

namespace Velmora.Desktop;

/// <summary>Keeps the journal of this run and that of the last one in the data folder, for whoever looks into a fault.</summary>
internal sealed class JournalFile : IDisposable
{
    /// <summary>Characters after which the journal begins anew, so that months of play fill no disk.</summary>
    private const int MostLength = 5_000_000;

    private readonly string path;
    private readonly Lock turn = new();
    private FileStream? file;
    private int length;

    public JournalFile(string folder)
    {
        path = Path.Combine(folder, "journal.txt");
        Journal.Written += Write;
    }

    public void Dispose()
    {
        Journal.Written -= Write;
        lock (turn) file?.Dispose();
    }

    private void Append(string text)
    {
        if (length > MostLength)
        {
            file?.Dispose();
            file = null;
        }
        file ??= Begin();
        file.Write(Encoding.UTF8.GetBytes(text + Environment.NewLine));
        length += text.Length;
    }

    private FileStream Begin()
    {
        if (File.Exists(path)) File.Move(path, Path.ChangeExtension(path, ".last.txt"), overwrite: true);
        length = 0;
        return new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.Read, bufferSize: 0);
    }

    private void Write(JournalLine line)
    {
        string text = $"{DateTime.Now.ToString("HH:mm:ss.fff", CultureInfo.InvariantCulture)} {line.Level,-7} {line.Stack ?? line.Text}";
        lock (turn)
        {
            try
            {
                Append(text);
            }
            catch (Exception error) when (WholeFile.IsRefusal(error))
            {
                // The line is lost, and the game goes on. Logging that would only fail again.
            }
        }
    }
}
