using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Says when the workshop will order again.</summary>
public sealed partial class WaitNewWorkshopOrderPanel : Component
{
    private Sign _timerText = null!;

    public void SetTimerText(string text)
    {
        Object.SetActive(true);
        _timerText.Text = text;
    }
}
