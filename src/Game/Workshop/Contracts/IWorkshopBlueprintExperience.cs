namespace Velmora.Game;

/// <summary>What the orders of a blueprint have taught: the park pays the levels of its trade post with it. None before the workshop stands.</summary>
public interface IWorkshopBlueprintExperience
{
    int GetBlueprintExperience(string id);

    bool BlueprintHasExperience(string id, int exp);

    /// <summary>False, and nothing happens, when there is too little.</summary>
    bool BlueprintExperiencePurchase(string id, int exp);
}
