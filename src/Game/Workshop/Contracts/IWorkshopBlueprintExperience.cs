namespace Velmora.Game;

/// <summary>What a blueprint's orders have taught, which pays the levels of its trade post in the park. None before the workshop stands.</summary>
public interface IWorkshopBlueprintExperience
{
    int GetBlueprintExperience(string id);

    bool BlueprintHasExperience(string id, int exp);

    /// <summary>False, and nothing happens, when there is too little.</summary>
    bool BlueprintExperiencePurchase(string id, int exp);
}
