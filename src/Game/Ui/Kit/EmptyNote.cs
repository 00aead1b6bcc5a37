using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Says what a list is for while nothing is in it.</summary>
public sealed class EmptyNote : Component
{
    [field: SceneData] internal Area List { get; init; } = null!;
    [field: SceneData] internal Area Note { get; init; } = null!;

    protected override void OnEnable() => Follow();

    protected override void OnFrame() => Follow();

    private void Follow() => Note.Object.SetActive(!HasEntries);

    private bool HasEntries
    {
        get
        {
            var entries = List.Object.Children;
            for (int i = 0; i < entries.Count; i++)
                if (entries[i].ActiveSelf) return true;
            return false;
        }
    }
}
