using System.Text.Json;
using Velmora.Driver;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Tour;

/// <summary>Lies inside the running game: answers every line it reads with a line, and prints the errors of the journal as complaints.</summary>
internal static class Insider
{
    public static void Begin()
    {
        var briefing = JsonSerializer.Deserialize<Briefing>(Environment.GetEnvironmentVariable(Briefing.Variable)!)!;
        TourClock.Begin(briefing.Time);
        if (briefing.Tables is { } file) GameDataController.Loaded += data => ReplaceTables(data, file);
        Journal.Written += line =>
        {
            if (Complaints.IsComplaint(line) && !briefing.ExpectedErrors.Any(line.Text.Contains)) Console.Error.WriteLine(line.Text);
        };
        new Thread(AnswerAll) { IsBackground = true }.Start();
    }

    private static void ReplaceTables(GameData data, string file)
    {
        var changed = StoredTypes.Format.Read<GameData>(File.ReadAllBytes(file));
        foreach (var table in typeof(GameData).GetFields()) table.SetValue(data, table.GetValue(changed));
    }

    /// <summary>An answer costs a frame. The game doesn't outlive its tour.</summary>
    private static void AnswerAll()
    {
        while (Console.ReadLine() is { } line)
        {
            var question = JsonSerializer.Deserialize<Question>(line)!;
            void Reply() => Console.WriteLine(Question.AnswerMark + JsonSerializer.Serialize(question.WorkOut()));
            if (question.AtOnce) Reply();
            else Host.Post(Reply);
        }
        Host.Quit();
    }
}
