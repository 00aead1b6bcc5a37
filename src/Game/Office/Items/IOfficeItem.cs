namespace Velmora.Game;

/// <summary>A module, a recipe or a pet.</summary>
public interface IOfficeItem
{
    string ID { get; }

    PlayerOfficeItemRarity Rarity { get; }

    /// <summary>The player has not seen it yet.</summary>
    bool IsNew { get; }

    PlayerOfficeModuleItemSnapshot GetSnapshot();
}
