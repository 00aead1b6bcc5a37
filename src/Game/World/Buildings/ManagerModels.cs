using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The managers that a place may have, of whom one at most is there.</summary>
internal static class ManagerModels
{
    /// <summary>Shows one of them, counted from 1, or with 0 none. A number too high changes nothing.</summary>
    public static void ShowOnly(this IReadOnlyList<SceneObject> managers, int value, SceneObject place)
    {
        if (value > managers.Count)
        {
            Journal.Error($"Manager value is out of range ({place.Name}, have only {managers.Count} managers.)");
            return;
        }
        foreach (var (i, manager) in managers.Index()) manager.SetActive(i == value - 1);
    }
}
