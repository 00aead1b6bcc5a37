/*
 * Checks on Linux that background work runs at a higher niceness, and so a lower priority, than
 * the calling thread; elsewhere the test passes unchecked.
 */
namespace Velmora.Engine.Tests;

public class BackgroundTests
{
    [Fact]
    public async Task Work_on_Linux_too_gives_way_to_the_frame()
    {
        if (!OperatingSystem.IsLinux()) return;
        int usual = Niceness();
        Assert.True(await Background.Run(Niceness) > usual);
    }

    private static int Niceness()
    {
        const int Place = 16;
        string state = File.ReadAllText("/proc/thread-self/stat");
        // The thread's name stands in parentheses and may hold spaces, so fields are counted after
        // the last one.
        return int.Parse(state[(state.LastIndexOf(')') + 2)..].Split(' ')[Place]);
    }
}
