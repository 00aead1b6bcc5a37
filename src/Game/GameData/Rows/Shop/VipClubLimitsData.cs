namespace Velmora.Game;

/// <summary>What members of the club may have on their first, second and later days, and after the sale.</summary>
public sealed class VipClubLimitsData : IGDDDataTypeString
{
    public string Id = "";
    public ObjectArray<int> D0 = new(), D1 = new(), D2 = new(), D3 = new();

    string IGDDDataTypeString.ID => Id;

    public ObjectArray<int> Column(int day) => day switch { <= 0 => D0, 1 => D1, 2 => D2, _ => D3 };
}
