using System.Diagnostics;

namespace Velmora.Bench;

/// <summary>Runs a command of this program in a process of its own, which hears its input end when this one is gone.</summary>
internal static class OwnProcess
{
    public static Process Start(params string[] words) =>
        Process.Start(new ProcessStartInfo("dotnet", [typeof(OwnProcess).Assembly.Location, .. words])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
        })!;
}
