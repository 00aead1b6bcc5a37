namespace Velmora.Records;

/// <summary>The first byte of each record of a stream.</summary>
internal enum RecordTag : byte
{
    Header = 0,
    KnownClass = 1,
    SystemClass = 4,
    Class = 5,
    Text = 6,
    Array = 7,
    Value = 8,
    Reference = 9,
    Null = 10,
    End = 11,
    Library = 12,
    FewNulls = 13,
    ManyNulls = 14,
    ValueArray = 15,
    ObjectArray = 16,
    TextArray = 17,
}
