/*
 * Checks how the words of a command line become typed values, and which sentence a StartException
 * carries when they cannot. Each test goes through Read, which splits a line at its spaces, gives
 * the words to Arguments together with the three known option names, and asks for the values.
 */
namespace Velmora.Engine.Desktop.Tests;

public sealed class ArgumentsTests
{
    [Theory]
    [InlineData("--colour red", "There is no option --colour; there are --day, --days, --night.")]
    [InlineData("--days", "The option --days needs a value.")]
    [InlineData("--days many", "The option --days cannot be \"many\".")]
    [InlineData("--day Moonday", "--day cannot be \"Moonday\"; there are Sunday, Monday, Tuesday, Wednesday, Thursday, Friday, Saturday.")]
    [InlineData("--night Monday", "--night cannot be \"Monday\"; there are Friday, Saturday.")]
    [InlineData("--day 3", "--day cannot be \"3\"; there are Sunday, Monday, Tuesday, Wednesday, Thursday, Friday, Saturday.")]
    public void Wrong_words_are_told_in_a_sentence(string words, string sentence) =>
        Assert.Equal(sentence, Assert.Throws<StartException>(() => Read(words)).Message);

    [Fact]
    public void What_is_not_given_is_as_usual()
    {
        // An empty line gives no words at all, because Read drops empty entries, so both values
        // are the fallbacks that Read passes.
        Assert.Equal((DayOfWeek.Friday, 7), Read(""));
        Assert.Equal((DayOfWeek.Monday, 3), Read("--days 3 --day monday"));
    }

    private static (DayOfWeek Day, int Days) Read(string words)
    {
        var given = new Arguments(words.Split(' ', StringSplitOptions.RemoveEmptyEntries), "--day", "--days", "--night");
        // The result is dropped: the call is here so that a --night other than Friday or Saturday
        // throws.
        given.Choice("--night", DayOfWeek.Friday, DayOfWeek.Friday, DayOfWeek.Saturday);
        return (given.Choice("--day", DayOfWeek.Friday), given.Number("--days", 7));
    }
}
