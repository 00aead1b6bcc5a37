/*
 * Checks how a cell such as "12/7" becomes a list and how Id writes it back.
 */
namespace Velmora.Game.Tests;

public class ObjectArrayTests
{
    [Fact]
    public void Cells_are_lists_with_a_slash_between_the_parts()
    {
        var numbers = ObjectArray.Parse<int>(" 12/ 7 ");
        Assert.Equal([12, 7], numbers.Objects);
        Assert.Equal("12/7", numbers.Id);
        Assert.True(numbers.Contains(7));

        // Texts keep blanks and empty parts, whereas numbers are trimmed and an empty part is a
        // FormatException.
        var texts = ObjectArray.Parse<string>("1// b");
        Assert.Equal(["1", "", " b"], texts.Objects);
        Assert.Equal("1// b", texts.Id);

        Assert.Equal("", new ObjectArray<int>().Id);
        Assert.Throws<FormatException>(() => ObjectArray.Parse<int>("1//2"));
        Assert.Throws<FormatException>(() => ObjectArray.Parse<int>(""));
    }
}
