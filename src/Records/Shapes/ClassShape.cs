namespace Velmora.Records;

/// <summary>Whatever lies in a stream as a class with named members.</summary>
internal abstract class ClassShape(Type type, ClassName name) : Shape(type)
{
    public override string Name => name.Plain;

    public override string WrittenName => name.Written;

    public override MemberKind Kind => name.OfSystem ? MemberKind.SystemClass : MemberKind.Class;

    /// <summary>Name and shape of each member, in stored order. Set once the shape is known to others, since classes may hold themselves.</summary>
    public (string Name, Shape Shape)[] Members { get; set; } = [];

    public override void WriteKind(RecordWriter writer) => writer.WriteClassName(this);

    public override void Write(RecordWriter writer, object? value)
    {
        if (value is null) writer.WriteNull();
        else if (writer.BeginClass(this, value)) WriteMembers(writer, value);
    }

    protected override object Read(RecordReader reader, RecordTag tag) => reader.ReadClass(this, tag);

    protected abstract void WriteMembers(RecordWriter writer, object value);

    /// <summary>Makes an object whose members come next.</summary>
    public abstract object Make(RecordReader reader, RecordLayout layout);

    protected void WriteAll(RecordWriter writer, params ReadOnlySpan<object?> values)
    {
        for (int i = 0; i < values.Length; i++) Members[i].Shape.Write(writer, values[i]);
    }

    /// <summary>Reads all members; null for those that the stream lacks.</summary>
    protected object?[] ReadMembers(RecordReader reader, RecordLayout layout)
    {
        object?[] values = new object?[Members.Length];
        for (int i = 0; i < layout.Targets.Length; i++)
            if (layout.Targets[i] is >= 0 and var target) values[target] = Members[target].Shape.Read(reader);
            else reader.Map.SkipMember(layout.Values[i]);
        return values;
    }
}
