namespace Velmora.Game;

/// <summary>Tells analytics of each thing once when it comes, and of each level of it once.</summary>
/// <param name="tracked">The last level that was told, by the id of the thing.</param>
internal sealed class OfficeReports(IAnalyticsController analytics, Dictionary<string, int> tracked)
{
    public void Collected(string source, string id)
    {
        if (PlayerOfficeRecipeItem.IsRecipe(id)) TellFirst("receipt", "get receipt", source, id);
        else TellFirst("module", "get module", source, id);
    }

    public void Crafted(PlayerOfficeModuleItem module) => TellFirst("module", "craft", "", module.ID);

    public void PetUnlocked(PlayerOfficePetItem pet) => TellFirst("module", "get pet", "", pet.ID);

    public void Upgraded(PlayerOfficeModuleItem module)
    {
        if (tracked.TryGetValue(module.ID, out int told) && told >= module.Level) return;

        tracked[module.ID] = module.Level;
        analytics.OnOfficeModuleAction("module", "levelup", "", module.ID, module.Level);
    }

    /// <summary>What comes from the debug menu is never reported as new.</summary>
    public void PassOver(string id) => tracked.TryAdd(id, 0);

    private void TellFirst(string group, string action, string source, string id)
    {
        if (tracked.TryAdd(id, 0)) analytics.OnOfficeModuleAction(group, action, source, id, 0);
    }
}
