/*
 * Pins down how RecordFormat turns object graphs into the .NET binary format (NRBF) and back. Most
 * tests share one Format built from the described types and get their bytes from Written, then
 * read them back, decode them with NrbfDecoder or damage them. Two kinds of failure are kept
 * apart: InvalidOperationException for a type or description that the program got wrong,
 * InvalidDataException for bytes that do not fit what was asked for.
 */
using System.Formats.Nrbf;
using System.Text.Json;

namespace Velmora.Records.Tests;

public class RecordFormatTests
{
    /// <summary>
    /// Gives the order in which members are stored, with the inherited ID last. Changed is not
    /// stored and so not listed. The decoder test compares with this same list, so reordering it
    /// also changes what that test expects.
    /// </summary>
    private const string SampleMembers = """
        Level Ticks Speed Money Open Name Day Decided Undecided Colour Version Stamp SameStamp Seen Numbers Texts Stamps
        Start End Stages Offers Counts Cards ID
        """;

    /// <summary>
    /// Kept apart from Sample so that the test of changed classes can list them beside another
    /// class that takes the name Game.Sample.
    /// </summary>
    private static readonly StoredType[] Others =
    [
        StoredType.Of<Stamp>("Game.Stamp", "Time"),
        StoredType.Of<Moment>("Game.Moment", "Time"),
        StoredType.Of<Version>("Game.Version", "Numbers"),
        StoredType.Of<Colour>("Game.Colour"),
        StoredType.Of(typeof(OrderedMap<,>), "Game.OrderedMap", "Items Base`3+Items"),
        StoredType.Of(typeof(Entry<,>), "Game.Entry", "Key Value"),
    ];

    private static readonly RecordFormat Format = new([StoredType.Of<Sample>("Game.Sample", SampleMembers), .. Others]);

    /// <summary>
    /// The samples keep nearly all values in public fields, which the serializer skips by default;
    /// without this option Show would give equal text for unequal records.
    /// </summary>
    private static readonly JsonSerializerOptions Whole = new() { IncludeFields = true };

    private static byte[] Written(object root, RecordFormat? format = null)
    {
        var stream = new MemoryStream();
        (format ?? Format).Write(stream, root);
        return stream.ToArray();
    }

    private static string Show(object value) => JsonSerializer.Serialize(value, Whole);

    [Fact]
    public void What_is_written_is_read_again_member_by_member()
    {
        var full = Sample.Full();
        full.Stamp = full.SameStamp = new Stamp { Time = 8 };
        var saved = new Dictionary<string, Sample?> { ["full"] = full, ["nothing"] = null, ["empty_Sky"] = new(), ["twin"] = Sample.Full() };

        var read = Format.Read<Dictionary<string, Sample?>>(Written(saved));

        Assert.Equal(Show(saved), Show(read));
        Assert.Equal(DateTimeKind.Utc, read["full"]!.Day.Kind);
        // Equal text cannot tell one shared stamp from two alike, so identity is checked by
        // itself.
        Assert.Same(read["full"]!.Stamp, read["full"]!.SameStamp);
    }

    [Fact]
    public void A_reader_that_knows_nothing_of_the_game_finds_everything_under_its_stored_name()
    {
        var root = (ClassRecord)NrbfDecoder.Decode(new MemoryStream(Written(new Dictionary<string, Sample> { ["key"] = Sample.Full() })));
        var pair = (ClassRecord)((SZArrayRecord<SerializationRecord>)root.GetArrayRecord("KeyValuePairs")!).GetArray()[0]!;
        Assert.Equal("key", pair.GetString("key"));
        var sample = pair.GetClassRecord("value")!;
        Assert.Equal("Game.Sample", sample.TypeName.FullName);
        // The list spans two lines, so it is split at the line break too. Order counts in this
        // comparison.
        Assert.Equal(SampleMembers.Split([' ', '\n']), sample.MemberNames);
        Assert.Equal((3, 1e300, "Zoë 工場"), (sample.GetInt32("Level"), sample.GetDouble("Money"), sample.GetString("Name")));
        Assert.Equal(false, sample.GetRawValue("Decided"));
        // An enum is stored as a record of its own around its number; Green comes second, hence 1.
        Assert.Equal(1, sample.GetClassRecord("Colour")!.GetInt32("value__"));
        Assert.Equal([1, 2, 3], ((SZArrayRecord<int>)sample.GetArrayRecord("Numbers")!).GetArray());
    }

    [Fact]
    public void Files_outlive_changes_of_a_class()
    {
        var old = new RecordFormat([StoredType.Of<OldSample>("Game.Sample", "Level Gone GoneStamp Kept"), .. Others]);
        var stamp = new Stamp { Time = 4 };
        // One stamp fills both places. GoneStamp comes first and has no field in NewSample, yet
        // Kept must still find the shared object, as the expected 4 shows.
        byte[] file = Written(new OldSample { Level = 5, Gone = "gone", GoneStamp = stamp, Kept = stamp }, old);

        var now = new RecordFormat([StoredType.Of<NewSample>("Game.Sample", "Kept Added Level AddedNames"), .. Others]).Read<NewSample>(file);

        // Members that the file lacks come out as 0 and null, not as the 9 and the empty list that
        // NewSample's initializers give.
        Assert.Equal((5, 0, null, 4L), (now.Level, now.Added, now.AddedNames, now.Kept!.Time));
    }

    [Fact]
    public void Only_listed_types_are_written_or_made()
    {
        // The dictionary is empty, so it is the declared value type that is refused, not an item.
        Assert.Throws<InvalidOperationException>(() => Written(new Dictionary<string, Uri>()));
        // An empty stream alone would give InvalidDataException, so this shows that the type is
        // checked before the bytes.
        Assert.Throws<InvalidOperationException>(() => Format.Read<Uri>([]));

        // The stream names a type that exists and is listed, but is not the one asked for.
        byte[] stamps = Written(new Dictionary<string, Stamp> { ["a"] = new() });
        Assert.Throws<InvalidDataException>(() => Format.Read<Dictionary<string, Sample>>(stamps));
        Assert.Throws<InvalidDataException>(() => Format.Read<Dictionary<string, int>>(stamps));
    }

    [Theory]
    [InlineData("Time Missing", "no field \"Missing\"")]
    [InlineData("", "does not say whether it stores")]
    public void A_description_that_does_not_fit_its_class_is_told(string members, string fault)
    {
        var format = new RecordFormat([StoredType.Of<Stamp>("Game.Stamp", members)]);
        // Asks the same format twice, because a first failure must not leave a half-made
        // description behind that lets the second succeed.
        for (int i = 0; i < 2; i++)
            Assert.Contains(fault, Assert.Throws<InvalidOperationException>(() => format.NameOf(typeof(Stamp))).Message, StringComparison.Ordinal);
    }

    [Fact]
    public void A_damaged_stream_fails_in_one_way_only()
    {
        byte[] good = Written(new Dictionary<string, Sample> { ["key"] = Sample.Full() });
        // Stops one byte short of the whole, so each length tried is a truly cut stream, the empty
        // one included.
        for (int length = 0; length < good.Length; length++)
            Assert.Throws<InvalidDataException>(() => Format.Read<Dictionary<string, Sample>>(good[..length]));
        for (int at = 0; at < good.Length; at++)
        {
            byte[] bad = [.. good];
            // Flips the top bit of a single byte, so 0x01 becomes 0x81. That may merely change a
            // stored value, which is why reading without an error passes too.
            bad[at] ^= 0x80;
            var error = Record.Exception(() => Format.Read<Dictionary<string, Sample>>(bad));
            Assert.True(error is null or InvalidDataException, error?.ToString());
        }
        Assert.NotNull(Format.Read<Dictionary<string, Sample>>([.. good, 1, 2, 3]));
    }

    [Fact]
    public void Claims_of_size_and_depth_are_not_believed()
    {
        byte[] head = [0, 2, 0, 0, 0, 255, 255, 255, 255, 1, 0, 0, 0, 0, 0, 0, 0];
        byte[] hugeArray = [.. head, 15, 2, 0, 0, 0, 255, 255, 255, 127, 8];
        byte[] emptyPlaces = [.. head, 16, 2, 0, 0, 0, 0, 0, 15, 0, 14, 0, 0, 15, 0, 16, 3, 0, 0, 0, 0, 0, 15, 0, 14, 0, 0, 15, 0, 11];
        var deep = new List<byte>([.. head, 4, 2, 0, 0, 0, 1, (byte)'C', 1, 0, 0, 0, 1, (byte)'m', 2]);
        // Adds 199,997 groups of nine bytes, about 1.8 MB. A reader that called itself for each
        // level could overflow its stack, which .NET cannot catch, and the test run would end.
        for (int id = 3; id < 200_000; id++) deep.AddRange([1, .. BitConverter.GetBytes(id), 2, 0, 0, 0]);

        // The last stream is one byte longer than MaxSize, so it tests the limit at its very edge.
        foreach (byte[] hostile in (byte[][])[hugeArray, emptyPlaces, [.. deep], new byte[RecordFormat.MaxSize + 1]])
            Assert.Throws<InvalidDataException>(() => Format.Read<Dictionary<string, int>>(hostile));
    }
}
