/*
 * Checks a dictionary that keeps its entries as a list, double keys included.
 */
namespace Velmora.Game.Tests;

public class SerializableDictionaryTests
{
    [Fact]
    public void The_first_entry_with_a_key_counts_and_entries_keep_their_order()
    {
        var map = new SerializableDictionary<string, int> { { "a", 1 }, { "b", 2 }, { "a", 3 } };
        // Setting a known key changes its first entry, and a new key goes to the end, which makes
        // four entries.
        map["a"] = 10;
        map["c"] = 4;

        Assert.Equal(["a", "b", "a", "c"], map.Keys);
        Assert.Equal((10, 4), (map["a"], map.Count));
        Assert.False(map.TryGetValue("x", out int missing));
        Assert.Equal(0, missing);
        Assert.Contains("x", Assert.Throws<KeyNotFoundException>(() => map["x"]).Message, StringComparison.Ordinal);
    }
}
