namespace Velmora.Engine;

/// <summary>Everything that moves by itself between the frame hooks: tweens first, then clips, animators and particles by age.</summary>
internal static class Moving
{
    private static readonly HookList Components = new(static component => ((MovingComponent)component).Advance());

    public static void Add(MovingComponent component) => Components.Add(component);

    public static void Remove(MovingComponent component) => Components.Remove(component);

    public static void Advance()
    {
        Tweens.Advance();
        Components.Run();
    }

    public static void Reset()
    {
        Tweens.Reset();
        Components.Clear();
    }
}
