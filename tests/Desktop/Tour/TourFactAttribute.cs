namespace Velmora.Desktop.Tests;

/// <summary>A test that needs a desktop; skipped where none can be made.</summary>
internal sealed class TourFactAttribute : FactAttribute
{
    public TourFactAttribute()
    {
        if (SpareDesktop.Missing is { Length: > 0 } missing) Skip = $"The tour needs {missing}.";
    }
}
