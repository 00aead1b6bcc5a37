using System.Text.Json;
using Velmora.Desktop.Tests;
using Velmora.Engine;

/// <summary>Lies inside the running game while a tour drives it, and answers every line it reads with a line. The runtime starts it.</summary>
internal static class StartupHook
{
    public static void Initialize() => new Thread(Answer) { IsBackground = true }.Start();

    /// <summary>An answer costs a frame, unless there may be none. The game doesn't outlive its tour.</summary>
    private static void Answer()
    {
        while (Console.ReadLine() is { } line)
        {
            var question = JsonSerializer.Deserialize<Question>(line)!;
            void Reply() => Console.WriteLine(JsonSerializer.Serialize(Insider.Answer(question), Question.Form));
            if (question.Topic == Topic.Rest) Reply();
            else Host.Post(Reply);
        }
        Host.Quit();
    }
}
