namespace Velmora.Game;

/// <summary>What the fields' panel shows, and what it asks for.</summary>
public sealed partial class BrigadesCoordinationController
{
    /// <summary>The last part of the start: gives the panel its callbacks and its first numbers.</summary>
    private void StartPanel() { }

    private void OpenPanel(BerryGenerationTabType tab) { }

    /// <summary>Renews all numbers. Called for every purchase and every bush that changes.</summary>
    private void UpdateUI() { }

    /// <summary>Somebody was hired.</summary>
    private void ShowWorkersCount() { }

    /// <summary>Renews the cards of the trees.</summary>
    private void RefreshBushUIViews() { }
}
