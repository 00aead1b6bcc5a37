namespace Velmora.Game;

/// <summary>The button that leads to the investor's offer, and what he would offer.</summary>
public interface IInvestorPanelButton
{
    /// <summary>What he would pay: another sum each time, by what the factory earns.</summary>
    double CurrentReward { get; }

    void SetActive(bool state);
}
