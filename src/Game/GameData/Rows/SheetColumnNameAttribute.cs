namespace Velmora.Game;

/// <summary>Names the column of a sheet that fills a member, where it is not called like the member itself.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SheetColumnNameAttribute(string columnName) : Attribute
{
    public string ColumnName => columnName;
}
