using Velmora.Engine;

namespace Velmora.Art;

/// <summary>Registers everything that an artist makes with the engine, by name.</summary>
public static class Art
{
    public static void Register()
    {
        Palettes.RegisterLights();
        ModelSheet.Register();
        PlateTable.Register();
        EventPlates.Register();
        LootboxPlates.Register();
        ChestPlates.Register();
        LeaderboardPlates.Register();
        DicePlates.Register();
        IconTable.Register();
        TextTable.Register();
        GameSounds.Register();
        MissingArt.IsAFault = true;
    }
}
