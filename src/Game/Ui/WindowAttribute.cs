using System.Reflection;

namespace Velmora.Game;

/// <summary>Has a window built on the main canvas of every location; nothing else has to know of it. Whichever opens last lies on top.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class WindowAttribute : Attribute
{
    private static readonly MethodInfo AddWindow = typeof(Area).GetMethod(nameof(Area.AddWindow))!;

    /// <summary>All windows that carry the mark, by name.</summary>
    public static IReadOnlyList<Type> Marked { get; } =
    [
        .. typeof(WindowAttribute).Assembly.GetTypes()
            .Where(static type => type.IsDefined(typeof(WindowAttribute), inherit: false))
            .OrderBy(static type => type.Name, StringComparer.Ordinal),
    ];

    public static IEnumerable<PanelBase> Build(Area canvas, IEnumerable<Type> windows) =>
        windows.Select(window => AddWindow.MakeGenericMethod(window).CreateDelegate<Func<PanelBase>>(canvas)());
}
