using System.Runtime.CompilerServices;

namespace Velmora.Desktop.Tests;

/// <summary>A test that needs a desktop; skipped where none can be made.</summary>
internal sealed class TourFactAttribute : FactAttribute
{
    public TourFactAttribute([CallerFilePath] string? file = null, [CallerLineNumber] int line = -1) : base(file, line)
    {
        if (SpareDesktop.Missing is { Length: > 0 } missing) Skip = $"The tour needs {missing}.";
    }
}
