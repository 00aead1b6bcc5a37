namespace Velmora.Game;

/// <summary>A row of a table of game data.</summary>
public interface IGDDDataType;

/// <summary>A row that is found by a text.</summary>
public interface IGDDDataTypeString : IGDDDataType
{
    string ID { get; }
}

/// <summary>A row that is found by a number.</summary>
public interface IGDDDataTypeInt : IGDDDataType
{
    int ID { get; }
}
