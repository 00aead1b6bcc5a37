namespace Velmora.Game;

/// <summary>A bush as the people see who work on it.</summary>
public interface IBush
{
    /// <summary>Its place in the field, from 0.</summary>
    int Id { get; }

    int FieldId { get; }

    BushView BerryBushView { get; }

    /// <summary>What grows here now.</summary>
    TreeParametersData CurrentTreeParameters { get; }

    void SetParameters(BerryBushesParameters parameters);
}
