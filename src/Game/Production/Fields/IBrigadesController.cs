namespace Velmora.Game;

/// <summary>The fields and the people who work there. A purchase that the player cannot pay, or that is complete, does nothing.</summary>
public interface IBrigadesController
{
    /// <summary>A waterer was paid for a bush.</summary>
    event Action? OnWatering;

    /// <summary>A picker was paid for a bush.</summary>
    event Action? OnPickBerry;

    /// <summary>In the order in which they were bought.</summary>
    IReadOnlyList<IFieldController> Fields { get; }

    IBrigade PickersBrigades { get; }

    IBrigade WateringManBrigades { get; }

    /// <summary>The pickers find too little: there are fewer ripe bushes than people to pick them.</summary>
    bool IsPickedBare { get; }

    /// <summary>The pickers find too little, since those who water cannot keep up.</summary>
    bool IsThirsty { get; }

    /// <summary>What all who work there earn in a minute of work: the one income of the fields that the player is shown.</summary>
    double IncomeOfWorkers { get; }

    /// <summary>The ripe bushes of a field.</summary>
    int BushesWithBerriesCount(int id) => Fields[id].GetBushesWithBerriesCount();

    void BuyPickers();

    void BuyWateringMan();

    void UpgradePickers();

    void UpgradeWatering();

    /// <summary>All bushes become this tree at once, and wait for water. An empty id stands for the first tree.</summary>
    void CheatSetTrees(string treeId);

    /// <summary>All bushes go to this stage of their growth at once.</summary>
    void CheatSetState(BerryBushState state);
}
