using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Asks the time servers one after another until one gives a credible answer. The game also plays without any network: while no server has
/// ever answered, the device's own clock answers in their place, soon after the first question of a run.
/// </summary>
public static class NTPUtilities
{
    /// <summary>Milliseconds that the servers get for the first answer of a run.</summary>
    private const int Patience = 1500;

    private static Task<NetworkTimeAnswer>? _workingTask;

    /// <summary>Cancelled as soon as the question is over.</summary>
    private static CancellationTokenSource? _closing;

    private static Task? _patience;
    private static bool _answered;

    static NTPUtilities() =>
        Host.AddReset(nameof(NTPUtilities), static () => (_workingTask, _closing, _patience, _answered) = (null, null, null, false));

    /// <summary>The answer comes in a later frame. Two questions at the same time get one answer.</summary>
    /// <param name="singleTimeout">Milliseconds for each server.</param>
    public static Task<NetworkTimeAnswer> GetNtpNow(int singleTimeout)
    {
        if (_closing is null or { IsCancellationRequested: true }) _workingTask = GetNetworkTime(singleTimeout);
        return _workingTask!;
    }

    /// <summary>Gives up the question that is under way.</summary>
    public static void ShutdownSocket() => _closing?.Cancel();

    private static async Task<NetworkTimeAnswer> GetNetworkTime(int timeOut)
    {
        var (asked, deviceTime) = (OSTime.Ticks, Clock.DeviceTime);
        var closing = _closing = new CancellationTokenSource();
        await Host.NextFrame();
        try
        {
            var answers = new TimeAnswers(deviceTime);
            var servers = AskServers(answers, timeOut, closing.Token);
            await Task.WhenAny(servers, _answered ? servers : _patience ??= Host.Delay(Patience));
            if (servers.IsCompleted) await servers;
            var time = answers.Best;
            if (!_answered) time ??= deviceTime;
            _answered = true;
            return time is { } known
                ? new(NetworkTimeStatus.Success, known, asked, IsGuess: !answers.IsConfirmed)
                : new(NetworkTimeStatus.Error, default, asked);
        }
        catch (OperationCanceledException)
        {
            return new(NetworkTimeStatus.SocketException, default, asked);
        }
        finally
        {
            closing.Cancel();
        }
    }

    private static async Task AskServers(TimeAnswers answers, int timeOut, CancellationToken closing)
    {
        foreach (var server in Platform.TimeServers)
        {
            try
            {
                if (await server.Ask(timeOut, closing) is { } time) answers.Add(time);
                if (answers.IsConfirmed) return;
            }
            catch (Exception)
            {
                // The next one may do better, unless the question was given up.
                closing.ThrowIfCancellationRequested();
            }
        }
    }
}
