namespace Velmora.Records;

/// <summary>What a class says about each of its members, and an array about its elements, ahead of the first value.</summary>
internal enum MemberKind : byte
{
    Value = 0,
    Text = 1,
    Object = 2,
    SystemClass = 3,
    Class = 4,
    ObjectArray = 5,
    TextArray = 6,
    ValueArray = 7,
}
