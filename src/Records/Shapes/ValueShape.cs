using System.Reflection;
using System.Runtime.CompilerServices;

namespace Velmora.Records;

/// <summary>Numbers, flags and dates, which lie in the stream as their bare bytes.</summary>
internal abstract class ValueShape(Type type, byte code, int size) : Shape(type)
{
    /// <summary>Above all codes.</summary>
    public const int Codes = 20;

    private const int KindShift = 62;
    private const long TicksOfDate = (1L << KindShift) - 1;

    /// <summary>Every kind that the game stores.</summary>
    private static readonly ValueShape[] Known =
    [
        new ValueShape<bool>(1, sizeof(byte), (to, value) => to.Write(value), from => from.ReadByte() != 0),
        new ValueShape<double>(6, sizeof(double), (to, value) => to.Write(value), from => BitConverter.Int64BitsToDouble(from.ReadInt64())),
        new ValueShape<short>(7, sizeof(short), (to, value) => to.Write(value), from => BitConverter.ToInt16(from.Take(sizeof(short)))),
        new ValueShape<int>(8, sizeof(int), (to, value) => to.Write(value), from => from.ReadInt32()),
        new ValueShape<long>(9, sizeof(long), (to, value) => to.Write(value), from => from.ReadInt64()),
        new ValueShape<float>(11, sizeof(float), (to, value) => to.Write(value), from => BitConverter.Int32BitsToSingle(from.ReadInt32())),
        new ValueShape<DateTime>(13, sizeof(long), WriteDate, ReadDate),
    ];

    public override MemberKind Kind => MemberKind.Value;

    public byte Code => code;

    /// <summary>Bytes in a stream.</summary>
    public int Size => size;

    public static ValueShape? Of(Type type) => Array.Find(Known, shape => shape.Type == type);

    public static ValueShape Of(byte code) =>
        Array.Find(Known, shape => shape.Code == code) ?? throw new InvalidDataException($"unknown value {code}");

    public override void WriteKind(RecordWriter writer) => writer.Output.Write(code);

    /// <summary>Reads a value straight into a field.</summary>
    public abstract void ReadInto(FieldInfo field, object owner, RecordReader reader);

    public abstract void WriteArray(BinaryWriter output, Array values);

    public abstract Array ReadArray(RecordInput input, int length);

    protected override object Read(RecordReader reader, RecordTag tag) => throw Unexpected(tag);

    /// <summary>The upper two bits say whether the date counts in universal or local time.</summary>
    private static void WriteDate(BinaryWriter output, DateTime date) => output.Write(date.Ticks | (long)date.Kind << KindShift);

    private static DateTime ReadDate(RecordInput input)
    {
        long bits = input.ReadInt64();
        return new DateTime(bits & TicksOfDate, (DateTimeKind)Math.Min(bits >>> KindShift, (long)DateTimeKind.Local));
    }
}

/// <summary>One kind of bare value.</summary>
internal sealed class ValueShape<T>(byte code, int size, Action<BinaryWriter, T> write, Func<RecordInput, T> read)
    : ValueShape(typeof(T), code, size) where T : struct
{
    public override void Write(RecordWriter writer, object? value) => write(writer.Output, (T)value!);

    public override object Read(RecordReader reader) => read(reader.Input);

    /// <summary>Fields take their values from a box, and hundreds of thousands of boxes would be thrown away: one serves them all.</summary>
    [MethodImpl(Often.AtStart)]
    public override void ReadInto(FieldInfo field, object owner, RecordReader reader)
    {
        object box = reader.Boxes[Code] ??= default(T);
        Unsafe.Unbox<T>(box) = read(reader.Input);
        field.SetValue(owner, box);
    }

    public override void WriteArray(BinaryWriter output, Array values)
    {
        foreach (var value in (T[])values) write(output, value);
    }

    public override Array ReadArray(RecordInput input, int length)
    {
        var values = new T[length];
        for (int i = 0; i < length; i++) values[i] = read(input);
        return values;
    }
}
