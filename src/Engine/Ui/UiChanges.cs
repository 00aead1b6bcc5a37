namespace Velmora.Engine;

/// <summary>Remembers which parts of the interface must be laid out again before the next picture.</summary>
internal static class UiChanges
{
    public static void Mark(SceneObject? changed)
    {
        _ = changed;
    }
}
