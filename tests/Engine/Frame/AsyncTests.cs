/*
 * Checks on which thread and in which frame code after an await goes on. Each test starts async
 * void methods under a host, steps it and compares the notes, which carry the frame number. Frame
 * 0 is the time before the first step.
 */
namespace Velmora.Engine.Tests;

public sealed class AsyncTests
{
    private readonly List<string> _log = [];

    private void Note(string what) => _log.Add($"{what} {Clock.Frame}");

    [Fact]
    public void What_ends_on_the_main_thread_resumes_its_caller_inside_the_completing_call()
    {
        using var host = new TestHost();
        var ended = new TaskCompletionSource();
        async Task Inner() => await ended.Task;
        async void Outer()
        {
            await Inner();
            Note("resumed");
        }

        // Runs up to the await and returns. SetResult then resumes Inner and Outer within its own
        // call, so the note is there without a step.
        Outer();
        ended.SetResult();

        Assert.Equal(["resumed 0"], _log);
    }

    [Fact]
    public void What_ends_on_a_worker_resumes_its_caller_on_the_main_thread_in_a_later_frame()
    {
        using var host = new TestHost();
        int main = Environment.CurrentManagedThreadId, resumedOn = 0;
        // Holds the worker back until Wait has reached its await; a task already finished would
        // let Wait run straight on.
        using var released = new ManualResetEventSlim();
        var worker = Task.Run(released.Wait, TestContext.Current.CancellationToken);
        async void Wait()
        {
            await worker;
            resumedOn = Environment.CurrentManagedThreadId;
        }

        Wait();
        released.Set();
        SpinWait.SpinUntil(() => worker.IsCompleted);
        // The worker is done, but without a step nothing resumes. 0 stands for not yet.
        Assert.Equal(0, resumedOn);
        SpinWait.SpinUntil(() => { host.Step(); return resumedOn != 0; }, TimeSpan.FromSeconds(10));
        Assert.Equal(main, resumedOn);
    }

    [Fact]
    public void Next_frame_costs_exactly_one_frame_wherever_it_is_asked_for()
    {
        using var host = new TestHost();
        async void Count(string from)
        {
            for (int i = 0; i < 2; i++)
            {
                await Host.NextFrame();
                Note(from);
            }
        }

        Count("outside");
        host.Step();
        Host.Post(() => Count("posted"));
        host.Add<Probe>().Framing = () => Count("frame");
        host.Step();
        // Left in place, the delegate would start another Count in every further frame.
        Scenes.Active.All<Probe>()[0].Framing = null;
        host.Step(3);

        // Counts begun in frame 2, by a post or in a component's frame, go on in 3 and 4, just as
        // the one begun before frame 1 goes on in 1 and 2.
        Assert.Equal(["outside 1", "outside 2", "posted 3", "frame 3", "posted 4", "frame 4"], _log);
    }

    [Fact]
    public void A_delay_counts_real_time_and_never_comes_back_without_its_owner()
    {
        using var host = new TestHost();
        var owner = host.Add<Probe>();
        async void After(int milliseconds, object? of, string what)
        {
            await Host.Delay(milliseconds, of);
            Note(what);
        }
        After(100, null, "free");
        After(50, owner, "owned");
        After(100, owner.Object, "orphan");
        After(100, Scenes.Active, "scene");
        // With the scale at 0 game time stands still, so only real time can end these delays.
        Clock.Scale = 0;

        host.Step(2);
        owner.Object.Destroy();
        host.Step(3);

        // At 30 frames a second 50 ms are over in frame 2 and 100 ms in frame 3. The owner is
        // destroyed between the two, so "orphan" never returns.
        Assert.Equal(["owned 2", "free 3", "scene 3"], _log);
    }

    [Fact]
    public void An_error_after_an_await_is_reported_and_ends_nothing_else()
    {
        using var host = new TestHost();
        host.ExpectsFailures = true;
        async void Fail()
        {
            await Host.NextFrame();
            throw new InvalidOperationException("late");
        }

        Fail();
        host.Step(3);

        // The exception is thrown out of an async void method, has no task to hold it, and arrives
        // among the host's failures.
        Assert.Equal("late", host.Failures.Single().Message);
    }

    [Fact]
    public void Nothing_of_an_earlier_process_comes_back()
    {
        using var host = new TestHost();
        async void Wait()
        {
            await Host.NextFrame();
            Note("old");
        }
        Wait();
        Host.Post(() => Note("old post"));

        // The wait and the post both belong to the process before the restart, so neither may
        // write to the log, which outlives it.
        host.Restart();
        host.Step(2);

        Assert.Empty(_log);
    }
}
