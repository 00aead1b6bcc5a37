namespace Velmora.Game;

/// <summary>Opens the investor's offer.</summary>
public interface IInvestorPanelShow
{
    void ShowOffer();

    /// <summary>An open window offers the VIP club only as long as the player can join it.</summary>
    void UpdateCurrentWindowPosition();
}
