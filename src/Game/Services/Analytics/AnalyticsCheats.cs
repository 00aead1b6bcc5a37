/*
 * Gives testers a tab whose buttons and input field write straight to the shared PlayHistory,
 * while its two labels hand over writers that are kept in delegates and called again whenever a
 * number has to be shown.
 */
using System.Globalization;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Lets testers see and change the two numbers that the gates of the reports look at.</summary>
internal sealed class AnalyticsCheats(PlayHistory history)
{
    /// <summary>A century, which keeps the first start within the calendar.</summary>
    private const float MostMinutes = 100f * 365 * 24 * 60;

    private static readonly Colour Red = new(255, 0, 0), Blue = new(0, 0, 255);

    private Action<string>? _onSessionNumberChange, _onTimeFromStartChange;

    public CheatTab Tab => new("Analytics",
        new ButtonCheatItem("Reset session number", () => SetSessionNumber(0), Red),
        new ButtonCheatItem("Reset time from start", () => history.FirstStart = GameTime.Now, Red),
        new LabelCheatItem("Session number", write =>
        {
            _onSessionNumberChange += write;
            ShowSessionNumber();
        }),
        new LabelCheatItem("Minutes from start", write => _onTimeFromStartChange += write),
        new ButtonCheatItem("Increment session", () => SetSessionNumber(history.SessionNumber + 1), Blue),
        new InputFieldCheatItem("Add minutes", AddMinutes) { Color = Blue });

    /// <summary>
    /// Does nothing until the label has handed over its writer, which is why the label asks for its
    /// first text itself.
    /// </summary>
    public void ShowSessionNumber() => _onSessionNumberChange?.Invoke($"{history.SessionNumber}");

    public void ShowMinutes() => _onTimeFromStartChange?.Invoke(history.MinutesFromStart?.ToString() ?? "null");

    private void SetSessionNumber(int number)
    {
        history.SessionNumber = number;
        ShowSessionNumber();
    }

    /// <summary>
    /// Entering 30 moves the first start 30 minutes earlier, and -30 moves it later. Without a
    /// first start nothing changes. NaN fails the comparison with the limit and is ignored, as is
    /// text that is no number.
    /// </summary>
    private void AddMinutes(string text)
    {
        if (float.TryParse(text, CultureInfo.InvariantCulture, out float minutes) && Math.Abs(minutes) <= MostMinutes)
            history.FirstStart = history.FirstStart?.SubtractMinutes(minutes);
    }
}
