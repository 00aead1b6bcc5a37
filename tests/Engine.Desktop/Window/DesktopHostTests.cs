/*
 * Runs the desktop host without a visible window and checks that queued clicks arrive, that
 * signals end it by way of Quitting, and that a failed start is told in one line. Start first
 * writes a new font table into the temporary folder, as the host does not start without one; the
 * last test leaves it out on purpose. The tests share the static state of Host, which Dispose
 * resets before it deletes the folder.
 */
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Velmora.Engine.Desktop.Tests;

public sealed unsafe partial class DesktopHostTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;
    private readonly DesktopOptions _options;

    public DesktopHostTests() => _options = new DesktopOptions
    {
        Visible = false, Size = (90, 160), Engine = new HostOptions { DataFolder = _folder, ContentFolder = _folder },
    };

    public void Dispose()
    {
        Host.ResetStatics();
        Directory.Delete(_folder, true);
    }

    [Fact]
    public void Twenty_clicks_at_once_all_arrive_within_two_seconds()
    {
        using var host = Start();
        for (int i = 0; i < 20; i++)
        {
            Push(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN);
            Push(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP);
        }
        int clicks = 0;
        // Sixty frames of a thirtieth of a second are the two seconds. The touches are counted
        // after each frame, so a click that is lost, or is seen as ended in two frames, misses the
        // 20.
        for (int frame = 0; frame < 60; frame++)
        {
            host.Frame(1 / 30d);
            foreach (var touch in Touches.All)
                if (touch.Phase == TouchPhase.Ended) clicks++;
        }
        Assert.Equal(20, clicks);
    }

    /// <param name="signal">A closed terminal, and the end of the session. Ctrl+C would also end the tests.</param>
    [Theory]
    [InlineData(1)]
    [InlineData(15)]
    public void Whoever_ends_the_program_from_outside_lets_it_save(int signal)
    {
        // This comes before Start, as it would otherwise undo a handler that the host has set for
        // the same signal.
        if (signal == 1) Handle(signal, 0); // whoever runs the tests with nohup has it ignored
        using var host = Start();
        bool hasSaved = false;
        Host.Quitting += () => hasSaved = true;
        // Posted, so that the signal is sent from within Run. The test gets past Run only if the
        // host takes the signal as a wish to quit.
        Host.Post(() => Send(Environment.ProcessId, signal));
        host.Run();
        Assert.True(hasSaved);
    }

    [Fact]
    public void What_keeps_it_from_starting_is_told_in_one_sentence()
    {
        var errors = Console.Error;
        using var said = new StringWriter();
        // The error stream belongs to the whole process, so it is put back before the checks,
        // where a failure would leave it redirected.
        Console.SetError(said);
        int code = DesktopHost.Run(() => _options, () => { });
        Console.SetError(errors);
        Assert.Equal((1, 1), (code, said.ToString().Count(c => c == '\n')));
        Assert.Contains("metrics.bin", said.ToString());
    }

    private DesktopHost Start()
    {
        Directory.CreateDirectory(Path.Combine(_folder, "fonts"));
        using (var table = File.Create(Path.Combine(_folder, "fonts", "metrics.bin"))) new FontTable().Write(table);
        return new DesktopHost(_options);
    }

    [LibraryImport("libc", EntryPoint = "kill")]
    private static partial int Send(int process, int signal);

    /// <param name="handler">0 for what the system does by itself.</param>
    [LibraryImport("libc", EntryPoint = "signal")]
    private static partial nint Handle(int signal, nint handler);

    private static void Push(SDL_EventType type)
    {
        // SDL_Event is a union whose members begin with the type, so the type set in the button
        // member is the one that SDL reads. SDL copies the event into its queue, so a local
        // variable will do.
        var click = new SDL_Event { button = new SDL_MouseButtonEvent { type = type, button = 1, x = 20, y = 30 } };
        SDL_PushEvent(&click);
    }
}
