/*
 * Checks reading a number out of a text and switching several objects at once.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class ExtensionsTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Digits are joined across letters. A number beyond the range of int gives 0, and so does a
    /// digit outside 0 to 9.
    /// </summary>
    [Theory]
    [InlineData("x12y3", 123)]
    [InlineData("abc", 0)]
    [InlineData("99999999999", 0)]
    [InlineData("٣", 0)]
    public void The_digits_of_a_text_are_one_number(string text, int number) => Assert.Equal(number, text.ExtractInt());

    [Fact]
    public void Only_what_exists_is_shown_and_hidden()
    {
        var shown = _host.Add(new SceneObject("shown"));
        var gone = _host.Add(new SceneObject("gone"));
        gone.Destroy();
        new[] { shown, null, gone }.SetActiveAll(false);
        // The destroyed object keeps its flag, which shows that it was skipped like the null.
        Assert.Equal((false, true), (shown.ActiveSelf, gone.ActiveSelf));
    }
}
