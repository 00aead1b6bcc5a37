namespace Velmora.Game;

/// <summary>The names of what lies in boxes. Cards and things have their ID behind the kind: "managerCard#syrup1.Manager".</summary>
public static class LootKeys
{
    public const string Soft = "soft", Hard = "hard", ManagerCoins = "managercoins";
    public const string ManagerCard = "managerCard", Fragment = "fragmentprints", TreeCard = "treeCard", OfficeModule = "officeModule";

    /// <summary>What a stage of a box holds when it is empty.</summary>
    public const string Nothing = "-";

    public static IReadOnlyList<string> Cards { get; } = [ManagerCard, Fragment, TreeCard];

    public static string Of(string kind, string id) => $"{kind}#{id}";

    public static string KindOf(string key) => key.Split('#')[0];

    public static string IdOf(string key) => key[(key.LastIndexOf('#') + 1)..];
}
