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

    private readonly RecordInput input;
    private readonly Dictionary<int, RecordLayout> layouts = [];
    private readonly List<(int Id, int At)> objects = [];
    private readonly HashSet<int> references = [];
    private readonly Dictionary<int, int> places;
    private int depth, nulls;

    public RecordMap(RecordInput input)
    {
        this.input = input;
        Root = ReadHeader();
        references.Add(Root);
        while (SkipOuter())
        {
        }
        places = objects.Where(found => references.Contains(found.Id)).ToDictionary(found => found.Id, found => found.At);
    }

    /// <summary>The number of the object that all others belong to.</summary>
    public int Root { get; }

    /// <summary>Whether other objects refer to this one, so that it must be made only once.</summary>
    public bool IsShared(int id) => references.Contains(id);

    public int PlaceOf(int id) => places.TryGetValue(id, out int place) ? place : throw new InvalidDataException($"object {id} is missing");

    /// <summary>Reads on to the members of an object that begins with the given tag.</summary>
    [MethodImpl(Often.AtStart)]
    public (int Id, RecordLayout Layout) ReadClass(RecordTag tag)
    {
        int id = input.ReadInt32();
        if (tag == RecordTag.KnownClass) return (id, FindLayout(input.ReadInt32()));
        if (tag is not (RecordTag.Class or RecordTag.SystemClass)) throw new InvalidDataException($"{tag} in the place of an object");
        var layout = ReadLayout();
        if (tag == RecordTag.Class) input.ReadInt32();
        return (id, layouts.TryGetValue(id, out var first) ? first : layouts[id] = layout);
    }

    [MethodImpl(Often.AtStart)]
    public void SkipMembers(RecordLayout layout)
    {
        if (++depth > MaxDepth) throw new InvalidDataException("objects lie too deep in each other");
        foreach (var value in layout.Values) SkipMember(value);
        depth--;
    }

    public void SkipMember(ValueShape? value)
    {
        if (value is not null) input.Take(value.Size);
        else SkipRecord(ReadTag());
    }

    /// <summary>The next tag; the names of libraries that stand between objects mean nothing here.</summary>
    [MethodImpl(Often.AtStart)]
    public RecordTag ReadTag()
    {
        var tag = input.ReadTag();
        for (; tag == RecordTag.Library; tag = input.ReadTag())
        {
            input.ReadInt32();
            input.Take(input.ReadLength());
        }
        return tag;
    }

    /// <summary>Begins an array: how many elements follow, and their shape when they are bare values. Only plain arrays are known.</summary>
    public (int Length, ValueShape? Element) ReadArray(RecordTag tag)
    {
        bool plain = tag != RecordTag.Array || (input.ReadByte(), input.ReadInt32()) == (0, 1);
        if (!plain) throw new InvalidDataException("an array with more than one row");
        int length = input.ReadCount(MostNulls);
        return (length, tag switch
        {
            RecordTag.ValueArray => ValueShape.Of(input.ReadByte()),
            RecordTag.Array => ReadKind((MemberKind)input.ReadByte()),
            _ => null,
        });
    }

    /// <summary>How many empty elements come next, when several are written as one.</summary>
    public int? ReadNulls()
    {
        switch (input.PeekTag())
        {
            case RecordTag.FewNulls: return input.Take(2)[1];
            case RecordTag.ManyNulls:
                input.At++;
                return input.ReadInt32();
            default: return null;
        }
    }

    private int ReadHeader()
    {
        var (tag, root, _, major, minor) = (input.ReadTag(), input.ReadInt32(), input.ReadInt32(), input.ReadInt32(), input.ReadInt32());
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
        int at = input.At - 1;
        objects.Add((input.ReadInt32(), at));
        var (length, element) = ReadArray(tag);
        if (element is not null) input.Take(checked(length * element.Size));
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
        nulls += count;
        return count > 0 && count <= left && nulls <= MostNulls ? count : throw new InvalidDataException($"{count} empty places in a row");
    }

    [MethodImpl(Often.AtStart)]
    private void SkipRecord(RecordTag tag)
    {
        int at = input.At - 1;
        switch (tag)
        {
            case RecordTag.Null: break;
            case RecordTag.Reference: references.Add(input.ReadInt32()); break;
            case RecordTag.Value: input.Take(ValueShape.Of(input.ReadByte()).Size); break;
            case RecordTag.Text:
                objects.Add((input.ReadInt32(), at));
                input.Take(input.ReadLength());
                break;
            default:
                var (id, layout) = ReadClass(tag);
                objects.Add((id, at));
                SkipMembers(layout);
                break;
        }
    }

    private RecordLayout FindLayout(int id) =>
        layouts.TryGetValue(id, out var layout) ? layout : throw new InvalidDataException($"object {id} does not show its class");

    private RecordLayout ReadLayout()
    {
        string name = input.ReadText();
        string[] members = new string[input.ReadCount()];
        for (int i = 0; i < members.Length; i++) members[i] = input.ReadText();
        var kinds = new MemberKind[members.Length];
        for (int i = 0; i < kinds.Length; i++) kinds[i] = (MemberKind)input.ReadByte();
        return new RecordLayout(name, members, [.. kinds.Select(ReadKind)]);
    }

    /// <summary>Reads on over what follows a kind; the shape of a bare value, null for all others.</summary>
    private ValueShape? ReadKind(MemberKind kind)
    {
        switch (kind)
        {
            case MemberKind.Value: return ValueShape.Of(input.ReadByte());
            case MemberKind.ValueArray: input.ReadByte(); break;
            case MemberKind.SystemClass: input.ReadText(); break;
            case MemberKind.Class:
                input.ReadText();
                input.ReadInt32();
                break;
            case MemberKind.Text or MemberKind.Object or MemberKind.ObjectArray or MemberKind.TextArray: break;
            default: throw new InvalidDataException($"unknown kind {kind} of member");
        }
        return null;
    }
}
