namespace Velmora.Engine;

/// <summary>Has the place before a camera that is still off lit in spare time, for the first look at it. Then it switches itself off.</summary>
public sealed class ViewAhead : Component
{
    private static readonly List<ViewAhead> Waiting = [];

    [field: SceneData] public Camera Camera { get; init; } = null!;

    /// <summary>It will draw over what another camera shows.</summary>
    [field: SceneData] public bool IsOver { get; init; }

    /// <summary>Null when none waits.</summary>
    public static ViewAhead? Next => Waiting.Count > 0 ? Waiting[0] : null;

    protected internal override void OnEnable() => Waiting.Add(this);

    protected internal override void OnDisable() => Waiting.Remove(this);
}
