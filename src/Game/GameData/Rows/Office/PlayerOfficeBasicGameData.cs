namespace Velmora.Game;

/// <summary>The settings of the office: one row, and each group of settings is a line of its sheet.</summary>
public sealed class PlayerOfficeBasicGameData : IGDDDataTypeString
{
    [SheetGroup("Office")] public readonly OfficeData BaseOfficeData = new();

    public static IReadOnlyDictionary<string, Type> RowTypes { get; } = SheetGroupAttribute.RowTypesOf(typeof(PlayerOfficeBasicGameData));

    public string ID => "OfficeBasic";

    /// <summary>The tier that opens the office.</summary>
    public sealed class OfficeData
    {
        public int PrestigeRequirement;
    }
}
