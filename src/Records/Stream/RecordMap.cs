using System.Runtime.CompilerServices;

namespace Velmora.Records;

/// <summary>
/// Walks once through a stream and finds out where everything lies that is referred to. Nothing is made yet, and a stream that is
/// damaged in its structure fails here.
/// </summary>
internal sealed class RecordMap
{
    /// <summary>How deep objects may lie in each other; those of the game lie less than twenty deep.</summary>
    public const int MaxDepth = 100;

    /// <summary>Empty places that arrays may claim beyond the bytes there are; lists keep some in reserve.</summary>
    private const int MostNulls = 1 << 20;

    private readonly RecordInput _input;
    private readonly Dictionary<int, RecordLayout> _layouts = [];
    private readonly List<(int Id, int At)> _objects = [];
    private readonly HashSet<int> _references = [];
    private readonly Dictionary<int, int> _places;
    private int _depth, _nulls;

    public RecordMap(RecordInput input)
    {
        _input = input;
        Root = ReadHeader();
        _references.Add(Root);
        while (SkipOuter())
        {
        }
        _places = _objects.Where(found => _references.Contains(found.Id)).ToDictionary(found => found.Id, found => found.At);
    }

    /// <summary>The number of the object that all others belong to.</summary>
    public int Root { get; }

    /// <summary>Whether other objects refer to this one, so that it must be made only once.</summary>
    public bool IsShared(int id) => _references.Contains(id);

    public int PlaceOf(int id) => _places.TryGetValue(id, out int place) ? place : throw new InvalidDataException($"object {id} is missing");

    /// <summary>Reads on to the members of an object that begins with the given tag.</summary>
    [MethodImpl(Often.AtStart)]
    public (int Id, RecordLayout Layout) ReadClass(RecordTag tag)
    {
        int id = _input.ReadInt32();
        if (tag == RecordTag.KnownClass) return (id, FindLayout(_input.ReadInt32()));
        if (tag is not (RecordTag.Class or RecordTag.SystemClass)) throw new InvalidDataException($"{tag} in the place of an object");
        var layout = ReadLayout();
        if (tag == RecordTag.Class) _input.ReadInt32();
        return (id, _layouts.TryGetValue(id, out var first) ? first : _layouts[id] = layout);
    }

    [MethodImpl(Often.AtStart)]
    public void SkipMembers(RecordLayout layout)
    {
        if (++_depth > MaxDepth) throw new InvalidDataException("objects lie too deep in each other");
        foreach (var value in layout.Values) SkipMember(value);
        _depth--;
    }

    public void SkipMember(ValueShape? value)
    {
        if (value is not null) _input.Take(value.Size);
        else SkipRecord(ReadTag());
    }

    /// <summary>The next tag; the names of libraries that stand between objects mean nothing here.</summary>
    [MethodImpl(Often.AtStart)]
    public RecordTag ReadTag()
    {
        var tag = _input.ReadTag();
        for (; tag == RecordTag.Library; tag = _input.ReadTag())
        {
            _input.ReadInt32();
            _input.Take(_input.ReadLength());
        }
        return tag;
    }

    /// <summary>Begins an array: how many elements follow, and their shape when they are bare values. Only plain arrays are known.</summary>
    public (int Length, ValueShape? Element) ReadArray(RecordTag tag)
    {
        bool plain = tag != RecordTag.Array || (_input.ReadByte(), _input.ReadInt32()) == (0, 1);
        if (!plain) throw new InvalidDataException("an array with more than one row");
        int length = _input.ReadCount(MostNulls);
        return (length, tag switch
        {
            RecordTag.ValueArray => ValueShape.Of(_input.ReadByte()),
            RecordTag.Array => ReadKind((MemberKind)_input.ReadByte()),
            _ => null,
        });
    }

    /// <summary>How many empty elements come next, when several are written as one.</summary>
    public int? ReadNulls()
    {
        switch (_input.PeekTag())
        {
            case RecordTag.FewNulls: return _input.Take(2)[1];
            case RecordTag.ManyNulls:
                _input.At++;
                return _input.ReadInt32();
            default: return null;
        }
    }

    private int ReadHeader()
    {
        var (tag, root, _, major, minor) = (_input.ReadTag(), _input.ReadInt32(), _input.ReadInt32(), _input.ReadInt32(), _input.ReadInt32());
        return (tag, major, minor) == (RecordTag.Header, 1, 0) ? root : throw new InvalidDataException("not a stream of objects");
    }

    /// <summary>Arrays stand only here, outside of everything else. False at the end; whatever follows it means nothing.</summary>
    private bool SkipOuter()
    {
        var tag = ReadTag();
        if (tag is RecordTag.Array or RecordTag.ValueArray or RecordTag.ObjectArray or RecordTag.TextArray) SkipArray(tag);
        else if (tag != RecordTag.End) SkipRecord(tag);
        return tag != RecordTag.End;
    }

    private void SkipArray(RecordTag tag)
    {
        int at = _input.At - 1;
        _objects.Add((_input.ReadInt32(), at));
        var (length, element) = ReadArray(tag);
        if (element is not null) _input.Take(checked(length * element.Size));
        else
            for (int left = length; left > 0;) left -= SkipElements(left);
    }

    /// <summary>One element, or several empty ones in a row.</summary>
    private int SkipElements(int left)
    {
        if (ReadNulls() is not { } count)
        {
            SkipRecord(ReadTag());
            return 1;
        }
        _nulls += count;
        return count > 0 && count <= left && _nulls <= MostNulls ? count : throw new InvalidDataException($"{count} empty places in a row");
    }

    [MethodImpl(Often.AtStart)]
    private void SkipRecord(RecordTag tag)
    {
        int at = _input.At - 1;
        switch (tag)
        {
            case RecordTag.Null: break;
            case RecordTag.Reference: _references.Add(_input.ReadInt32()); break;
            case RecordTag.Value: _input.Take(ValueShape.Of(_input.ReadByte()).Size); break;
            case RecordTag.Text:
                _objects.Add((_input.ReadInt32(), at));
                _input.Take(_input.ReadLength());
                break;
            default:
                var (id, layout) = ReadClass(tag);
                _objects.Add((id, at));
                SkipMembers(layout);
                break;
        }
    }

    private RecordLayout FindLayout(int id) =>
        _layouts.TryGetValue(id, out var layout) ? layout : throw new InvalidDataException($"object {id} does not show its class");

    private RecordLayout ReadLayout()
    {
        string name = _input.ReadText();
        string[] members = new string[_input.ReadCount()];
        for (int i = 0; i < members.Length; i++) members[i] = _input.ReadText();
        var kinds = new MemberKind[members.Length];
        for (int i = 0; i < kinds.Length; i++) kinds[i] = (MemberKind)_input.ReadByte();
        return new RecordLayout(name, members, [.. kinds.Select(ReadKind)]);
    }

    /// <summary>Reads on over what follows a kind; the shape of a bare value, null for all others.</summary>
    private ValueShape? ReadKind(MemberKind kind)
    {
        switch (kind)
        {
            case MemberKind.Value: return ValueShape.Of(_input.ReadByte());
            case MemberKind.ValueArray: _input.ReadByte(); break;
            case MemberKind.SystemClass: _input.ReadText(); break;
            case MemberKind.Class:
                _input.ReadText();
                _input.ReadInt32();
                break;
            case MemberKind.Text or MemberKind.Object or MemberKind.ObjectArray or MemberKind.TextArray: break;
            default: throw new InvalidDataException($"unknown kind {kind} of member");
        }
        return null;
    }
}
