namespace Velmora.Game;

/// <summary>How much more the pig bank holds from one level on, for others and for members of the club.</summary>
public sealed class PigBankLevel : IGDDDataTypeInt
{
    public int Level, DefaultAddition, VIPClubAddition;

    public int ID => Level;
}
