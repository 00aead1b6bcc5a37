namespace Velmora.Game;

/// <summary>A recipe: up to three kinds of equipment make another one.</summary>
public sealed class PlayerOfficeModuleRecipeData : IGDDDataTypeString
{
    private const string Nothing = "none";

    public string ItemID = "", RecipeID = "";
    public int RecipeCount;
    public string Module1 = "";
    public int Module1Count;
    public string Module2 = "";
    public int Module2Count;
    public string Module3 = "";
    public int Module3Count;
    private Dictionary<string, int>? _reagents;

    public string ID => RecipeID;

    /// <summary>How many of each kind; a kind that is named twice keeps its first count.</summary>
    public Dictionary<string, int> Reagents => _reagents ??= FindReagents();

    public IEnumerable<string> ReagentModules => Reagents.Keys;

    /// <summary>Whether these modules are its reagents, no more and no fewer.</summary>
    public bool IsMetBy(IEnumerable<string> modules) => modules.CountBy(static id => id).ToHashSet().SetEquals(Reagents);

    private Dictionary<string, int> FindReagents()
    {
        var found = new Dictionary<string, int>();
        foreach (var (module, count) in ((string, int)[])[(Module1, Module1Count), (Module2, Module2Count), (Module3, Module3Count)])
            if (module is not ("" or Nothing)) found.TryAdd(module, count);
        return found;
    }
}
