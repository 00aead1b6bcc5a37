using System.Runtime.CompilerServices;

namespace Velmora.Records;

/// <summary>Marks what runs so often while the game starts that the runtime should optimise it at once.</summary>
internal static class Often
{
    public const MethodImplOptions AtStart = MethodImplOptions.AggressiveOptimization;
}
