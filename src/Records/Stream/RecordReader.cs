using System.Runtime.CompilerServices;

namespace Velmora.Records;

/// <summary>Makes objects from the bytes of a stream: what the game asks for, in the shapes that it knows, and nothing else.</summary>
internal sealed class RecordReader
{
    private readonly Dictionary<int, object?> _shared = [];
    private readonly bool _keepsNames;
    private int _depth;

    public RecordReader(byte[] content, bool keepsNames)
    {
        _keepsNames = keepsNames;
        Input = new RecordInput(content);
        Map = new RecordMap(Input);
    }

    public RecordInput Input { get; }

    public RecordMap Map { get; }

    /// <summary>One box for each kind of bare value, by code.</summary>
    public object?[] Boxes { get; } = new object?[ValueShape.Codes];

    public object? ReadRoot(Shape shape) => ReadShared(shape, Map.Root);

    /// <summary>An object that others refer to as well; it is made once, wherever it lies.</summary>
    public object? ReadShared(Shape shape, int id)
    {
        if (_shared.TryGetValue(id, out object? made))
            return made?.GetType() == shape.Type ? made : throw new InvalidDataException($"{made} instead of {shape.Name}");
        int back = Input.At;
        Input.At = Map.PlaceOf(id);
        _shared[id] = made = shape.Read(this);
        Input.At = back;
        return made;
    }

    /// <summary>An object that lies here, or what it has become already.</summary>
    [MethodImpl(Often.AtStart)]
    public object ReadClass(ClassShape shape, RecordTag tag)
    {
        var (id, layout) = Map.ReadClass(tag);
        layout.Fit(shape, _keepsNames);
        if (_shared.TryGetValue(id, out object? made) && made is not null)
        {
            Map.SkipMembers(layout);
            return made;
        }
        if (++_depth > RecordMap.MaxDepth) throw new InvalidDataException("objects lie too deep in each other");
        made = shape.Make(this, layout);
        _depth--;
        if (Map.IsShared(id)) _shared[id] = made;
        return made;
    }
}
