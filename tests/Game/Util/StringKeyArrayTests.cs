/*
 * Checks a table that finds its rows by key, and by place if the keys are texts. The type of the
 * row's ID decides what a number in brackets means.
 */
namespace Velmora.Game.Tests;

public class StringKeyArrayTests
{
    private sealed record Named(string ID, int Value = 0) : IGDDDataTypeString;

    private sealed record Numbered(int ID) : IGDDDataTypeInt;

    [Fact]
    public void Rows_with_texts_are_found_by_text_and_place_and_the_last_of_a_name_counts()
    {
        Named[] rows = [new("A", 1), new("B", 2), new("A", 3)];
        var table = new StringKeyArray<Named>(rows);
        // The caller's array changes after the table was built; the table must still hold the old
        // row.
        rows[0] = new("changed");

        Assert.Equal((2, 3, 2), (table.Length, table["A"].Value, table.IndexOf("A")));
        Assert.Equal([1, 2, 3], table.Select(row => row.Value));
        Assert.Equal((1, 3), (table[0].Value, table[2].Value));
        // Keys lists a double name once, and Values gives the row that counts for it, here the
        // third.
        Assert.Equal(["A", "B"], table.Keys);
        Assert.Equal([3, 2], table.Values.Select(row => row.Value));
        Assert.Null(table.TryGetValue("C"));
        Assert.Throws<KeyNotFoundException>(() => table["C"]);
        Assert.Throws<KeyNotFoundException>(() => table.IndexOf("C"));
    }

    [Fact]
    public void Rows_with_numbers_are_found_by_them_and_no_number_comes_twice()
    {
        var table = new StringKeyArray<Numbered>([new(10), new(20)]);

        Assert.Equal((10, 20), (table[10].ID, table["20"].ID));
        Assert.False(table.ContainsIndex(1));
        // With number keys, 0 is looked up as an ID and not as the first place, so it is missing.
        Assert.Throws<KeyNotFoundException>(() => table[0]);
        Assert.Throws<ArgumentException>(() => new StringKeyArray<Numbered>([new(5), new(5)]));
    }
}
