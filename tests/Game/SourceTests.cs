using System.Runtime.CompilerServices;

namespace Velmora.Game.Tests;

/// <summary>Habits that the compiler does not hold.</summary>
public sealed class SourceTests
{
    private const int LongestLine = 150;

    [Fact]
    public void No_line_of_code_is_too_long()
    {
        string[] tooLong =
        [
            .. from folder in (string[])["src", "tests", "tools"]
               from file in Directory.EnumerateFiles(Path.Combine(Repository(), folder), "*.cs", SearchOption.AllDirectories)
               where !file.Split(Path.DirectorySeparatorChar).Contains("obj")
               from line in File.ReadLines(file).Index()
               where line.Item.Length > LongestLine
               select $"{file}:{line.Index + 1}",
        ];
        Assert.True(tooLong.Length == 0, string.Join('\n', tooLong));
    }

    private static string Repository([CallerFilePath] string here = "") => Path.GetFullPath("../../..", here);
}
