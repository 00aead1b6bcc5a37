namespace Velmora.Game;

/// <summary>The button that leads to the investor's offer, and what he would offer.</summary>
public interface IInvestorPanelButton
{
    /// <summary>Another one each time, by what the factory earns.</summary>
    double CurrentReward { get; }

    void SetActive(bool state);
}
