/*
 * Installs the npm packages when needed and gives the paths of files in them. A caller takes its
 * turn first, then restores, and keeps the turn while it reads files, since another build's npm
 * run could replace node_modules meanwhile. Failures to install surface as InvalidDataException
 * with a message meant for the user.
 */
using System.ComponentModel;
using System.Diagnostics;
using System.Text.RegularExpressions;

namespace Velmora.Pack;

/// <summary>The npm packages that fonts and pictures come from.</summary>
internal sealed partial class Packages(string folder)
{
    private static readonly string[] NetworkErrors =
        ["EAI_AGAIN", "ECONNREFUSED", "ECONNRESET", "EHOSTUNREACH", "ENETUNREACH", "ENOTFOUND", "ERR_SOCKET_TIMEOUT", "ETIMEDOUT"];

    /// <summary>
    /// Only joins the path; whether the file exists is for the caller to check.
    /// </summary>
    public string PathOf(string file) => Path.Combine(folder, "node_modules", file);

    /// <summary>Waits until no other build works with these packages, and keeps others waiting until disposed.</summary>
    public IDisposable TakeTurn()
    {
        string path = Path.Combine(Directory.CreateDirectory(Path.Combine(folder, "obj")).FullName, "packages.lock");
        while (true)
        {
            try
            {
                // The open handle is the lock: with FileShare.None a second open fails until the
                // first is disposed. The file itself may stay behind, as OpenOrCreate accepts an
                // existing one.
                return new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException) when (File.Exists(path))
            {
                // Reached only if the lock file exists; other I/O failures leave the loop instead
                // of being retried forever.
                Thread.Sleep(100);
            }
        }
    }

    /// <summary>Fetches the packages unless they are there as the lock file names them.</summary>
    public void Restore()
    {
        // npm writes this file last: an interrupted restore has none.
        var restored = new FileInfo(PathOf(".package-lock.json"));
        // An equal time counts as up to date; a lock file changed later than the last restore
        // leads to a new install.
        if (restored.Exists && restored.LastWriteTimeUtc >= File.GetLastWriteTimeUtc(Path.Combine(folder, "package-lock.json"))) return;

        var (code, errors) = RunNpm("ci", "--ignore-scripts", "--prefer-offline");
        if (code == 0) return;
        // Without a match the group is an empty string, which is not among the network errors, so
        // the general message with npm's whole output is used.
        string reason = Reason().Match(errors).Groups[1].Value;
        throw new InvalidDataException(NetworkErrors.Contains(reason)
            ? $"The network is missing: npm could not fetch the game's fonts and pictures ({reason})."
            : $"npm could not install the game's fonts and pictures: {errors.ReplaceLineEndings(" ").Trim()}");
    }

    private (int Code, string Errors) RunNpm(params string[] arguments)
    {
        var start = new ProcessStartInfo(OperatingSystem.IsWindows() ? "npm.cmd" : "npm", arguments)
        {
            WorkingDirectory = folder,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        try
        {
            using var npm = Process.Start(start)!;
            // Standard output is drained in the background. Otherwise npm could block on a full
            // pipe while ReadToEnd waits for the error stream to close.
            npm.BeginOutputReadLine();
            string errors = npm.StandardError.ReadToEnd();
            npm.WaitForExit();
            return (npm.ExitCode, errors);
        }
        catch (Win32Exception)
        {
            throw new InvalidDataException("Node.js is missing: its npm brings the game's fonts and pictures.");
        }
    }

    /// <summary>
    /// The second word is left open, so both "npm ERR! code ENOTFOUND" and "npm error code
    /// ENOTFOUND" give ENOTFOUND.
    /// </summary>
    [GeneratedRegex(@"npm \S+ code (\w+)", RegexOptions.IgnoreCase)]
    private static partial Regex Reason();
}
