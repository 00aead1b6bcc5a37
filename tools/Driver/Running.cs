using Velmora.Game;

namespace Velmora.Driver;

/// <summary>The controllers and views of the scene that is running, for whatever has no <see cref="GameDriver"/> at hand.</summary>
internal static class Running
{
    /// <summary>A controller by any of its interfaces, or a view by its class.</summary>
    public static T Get<T>() where T : class => EntryPoint.Controllers.Get<T>();

    /// <summary>All controllers with an interface, or all views of a class.</summary>
    public static T[] All<T>() where T : class => (T[])EntryPoint.Controllers.GetDependencies(typeof(T));
}
