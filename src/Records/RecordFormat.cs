namespace Velmora.Records;

/// <summary>
/// Writes objects of the game into streams of the MS-NRBF format and makes them again. Only the listed types are ever written or
/// made, whatever a stream claims.
/// </summary>
public sealed class RecordFormat(IEnumerable<StoredType> types)
{
    /// <summary>Streams of more bytes are not read.</summary>
    public const int MaxSize = 1 << 24;

    private readonly ShapeBook _shapes = new(types);

    /// <summary>The full name of a type in files; the arguments of a generic type follow it in brackets.</summary>
    public string NameOf(Type type) => _shapes.Of(type).Name;

    public void Write(Stream to, object root) => RecordWriter.Write(to, (ClassShape)_shapes.Of(root.GetType()), root);

    /// <exception cref="InvalidDataException">The content is damaged, too large, or something else than a <typeparamref name="T"/>.</exception>
    public T Read<T>(byte[] content) where T : class => Read<T>(content, keepsNames: false);

    /// <summary>
    /// Reads what is kept for ever. Its classes gain members but never rename one, so a strange name in the place of a known one is
    /// damage, and not a reason to read zero.
    /// </summary>
    /// <exception cref="InvalidDataException">The content is damaged, too large, or something else than a <typeparamref name="T"/>.</exception>
    public T ReadSaved<T>(byte[] content) where T : class => Read<T>(content, keepsNames: true);

    private T Read<T>(byte[] content, bool keepsNames) where T : class
    {
        var shape = _shapes.Of(typeof(T));
        if (content.Length > MaxSize) throw new InvalidDataException($"{content.Length} bytes are too many");
        try
        {
            return new RecordReader(content, keepsNames).ReadRoot(shape) as T ?? throw new InvalidDataException("nothing is in it");
        }
        catch (Exception error) when (error is not InvalidDataException)
        {
            throw new InvalidDataException(error.Message, error);
        }
    }
}
