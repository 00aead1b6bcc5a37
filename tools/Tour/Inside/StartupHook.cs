using System.Runtime.Loader;

/// <summary>The runtime calls this before the game's own start, when a tour has asked for it.</summary>
internal static class StartupHook
{
    public static void Initialize()
    {
        // The game does not know the tools that lie beside it.
        AssemblyLoadContext.Default.Resolving += static (context, name) =>
            Path.Combine(AppContext.BaseDirectory, $"{name.Name}.dll") is var file && File.Exists(file) ? context.LoadFromAssemblyPath(file) : null;
        Velmora.Tour.Insider.Begin();
    }
}
