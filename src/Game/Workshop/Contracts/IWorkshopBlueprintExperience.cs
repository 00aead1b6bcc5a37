namespace Velmora.Game;

/// <summary>The experience of blueprints: their orders bring it, and the levels of their trade posts cost it.</summary>
public interface IWorkshopBlueprintExperience
{
    int GetBlueprintExperience(string id);

    bool BlueprintHasExperience(string id, int exp);

    /// <summary>False, and nothing happens, when there is too little.</summary>
    bool BlueprintExperiencePurchase(string id, int exp);
}
