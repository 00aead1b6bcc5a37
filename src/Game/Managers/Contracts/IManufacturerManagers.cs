namespace Velmora.Game;

/// <summary>Finds the managers of production and what they add. Machines go by the ids of their buildings.</summary>
public interface IManufacturerManagers
{
    /// <summary>Those who are unlocked.</summary>
    IManufacturerManager[] GetActiveManufacturerManagers { get; }

    /// <summary>The ids of the same.</summary>
    string[] GetUnlockedManufacturerManagerStrArr { get; }

    string[] GetAllManufacturerManagers { get; }

    /// <summary>Null when this machine has no manager.</summary>
    IManufacturerManager? GetManufacturerManager(string buildingId);

    /// <summary>1 without a manager.</summary>
    double GetManufacturerManagerModifier(string buildingId);

    /// <summary>The manager allows the step to the second look of the machine; false without one.</summary>
    bool CanUpgradeToOptimization1(string buildingId);

    /// <summary>The manager allows the step to the third look of the machine; false without one.</summary>
    bool CanUpgradeToOptimization2(string buildingId);

    /// <summary>The manager's level that the next look takes.</summary>
    int ManagerRequiredForOptimization(string buildingId, int optimizationMacroLevel);

    /// <summary>The machine stands: its manager may join.</summary>
    void OnManufacturerPurchase(string buildingId);

    /// <summary>Who stands at a machine of a line: its manager's figure, counted from 1, or 0 while none is hired.</summary>
    int FigureAt(string buildingId, int id) => GetManufacturerManager(buildingId) is { Level: > 0 } ? id + 1 : 0;

    /// <summary>During a lesson: opens the window of the first tank's manager.</summary>
    void OpenTutorialManagerWindow();

    /// <summary>During a lesson: hires that manager.</summary>
    void UpgradeTutorialManager();
}
