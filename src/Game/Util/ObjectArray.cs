using System.Globalization;

namespace Velmora.Game;

/// <summary>A cell of game data that holds a short list of texts or numbers, written with "/" between them.</summary>
public sealed class ObjectArray<T>
{
    public T[] Objects = [];
    private string? _id;

    /// <summary>The cell as a text, made once; it serves as a key.</summary>
    public string Id => _id ??= ToString();

    public int Length => Objects.Length;

    public T this[int index] => Objects[index];

    public bool Contains(T value) => Objects.Contains(value);

    public override string ToString() => string.Join('/', Objects.Select(static part => Convert.ToString(part, CultureInfo.InvariantCulture)));
}

/// <summary>Reads such cells from the designers' sheets.</summary>
public static class ObjectArray
{
    /// <exception cref="FormatException">A part is not the number it should be.</exception>
    public static ObjectArray<T> Parse<T>(string text) => new()
    {
        Objects = [.. text.Split('/').Select(static part => (T)Convert.ChangeType(part, typeof(T), CultureInfo.InvariantCulture))],
    };
}
