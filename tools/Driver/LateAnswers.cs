using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Driver;

/// <summary>
/// Makes every answer from outside the game late: mostly by a moment, seldom by as much as is allowed, each time another. The time servers know the
/// right time, whatever the device's clock says.
/// </summary>
/// <param name="slowest">Seconds.</param>
internal sealed class LateAnswers(int seed, double slowest)
{
    private readonly Random _chance = new(seed);
    private readonly DateTime _start = Clock.DeviceTime.AddSeconds(-Clock.Uptime);

    /// <summary>Called at every start of the process.</summary>
    public void Begin()
    {
        Platform.Distance = Wait;
        Platform.TimeServers = [new LateTimeServer(this)];
    }

    private Task Wait() => Host.Delay((int)(slowest * 1000 * Math.Pow(_chance.NextDouble(), 3)));

    private sealed record LateTimeServer(LateAnswers Answers) : TimeServer("late")
    {
        public override async Task<DateTime?> Ask(int milliseconds, CancellationToken stop)
        {
            var time = Answers._start.AddSeconds(Clock.Uptime);
            var answer = Answers.Wait();
            bool isInTime = await Task.WhenAny(answer, Engine.Host.Delay(milliseconds)) == answer;
            return isInTime ? time : null;
        }
    }
}
