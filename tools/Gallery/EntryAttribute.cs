namespace Velmora.Gallery;

/// <summary>
/// Makes a method that builds something visible an entry of the gallery. It is static, takes a <see cref="Stage"/>, and lies in its
/// feature's folder under <c>Features</c>; nothing else has to know of it.
/// </summary>
/// <example><code>[Entry("shop", "offers", "gifts")]
/// private static void Shop(Stage stage) => ...</code></example>
[AttributeUsage(AttributeTargets.Method)]
internal sealed class EntryAttribute(string name, params string[] states) : Attribute
{
    public string Name { get; } = name;

    /// <summary>The states it can be shown in, the usual one first.</summary>
    public string[] States { get; } = states;
}
