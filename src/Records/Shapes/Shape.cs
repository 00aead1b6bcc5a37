using System.Runtime.CompilerServices;

namespace Velmora.Records;

/// <summary>How the values of one type go into a stream and come back from it.</summary>
internal abstract class Shape(Type type)
{
    public Type Type { get; } = type;

    /// <summary>Full name as files know it.</summary>
    public virtual string Name => Type.FullName!;

    /// <summary>The name with what the format adds to it.</summary>
    public virtual string WrittenName => Name;

    /// <summary>A type of the platform, not of the game.</summary>
    public bool OfSystem => Kind != MemberKind.Class;

    public abstract MemberKind Kind { get; }

    /// <summary>Adds to the kind what a reader must know before the first value.</summary>
    public virtual void WriteKind(RecordWriter writer)
    {
    }

    /// <summary>Writes a member or an element.</summary>
    public abstract void Write(RecordWriter writer, object? value);

    /// <summary>Reads the member or element that comes next.</summary>
    [MethodImpl(Often.AtStart)]
    public virtual object? Read(RecordReader reader) => reader.Map.ReadTag() switch
    {
        RecordTag.Null => null,
        RecordTag.Reference => reader.ReadShared(this, reader.Input.ReadInt32()),
        var tag => Read(reader, tag),
    };

    /// <summary>Reads a value that lies here, and whose tag has been read.</summary>
    protected abstract object? Read(RecordReader reader, RecordTag tag);

    protected InvalidDataException Unexpected(RecordTag tag) => new($"{tag} in the place of {Name}");
}
