namespace Velmora.Engine.Tests;

/// <summary>Notes its hooks, each with the name of its object, and does what a test asks for.</summary>
internal class Probe : Component
{
    public static List<string> Log { get; } = [];

    public Action? Creating { get; set; }
    public Action? Enabling { get; set; }
    public Action? Disabling { get; set; }
    public Action? Starting { get; set; }
    public Action? Framing { get; set; }

    /// <summary>The hooks of one kind since the last call, such as "B C A".</summary>
    public static string Of(string hook) =>
        string.Join(' ', Log.Where(line => line.StartsWith(hook + ' ', StringComparison.Ordinal)).Select(line => line[(hook.Length + 1)..]));

    protected override void OnCreate() => Note("create", Creating);

    protected override void OnEnable() => Note("enable", Enabling);

    protected override void OnDisable() => Note("disable", Disabling);

    protected override void OnStart() => Note("start", Starting);

    protected override void OnFrame() => Note("frame", Framing);

    protected override void OnDestroy() => Note("destroy", null);

    private void Note(string hook, Action? action)
    {
        Log.Add($"{hook} {Object.Name}");
        action?.Invoke();
    }
}
