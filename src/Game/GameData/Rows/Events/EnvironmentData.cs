using System.Globalization;

namespace Velmora.Game;

/// <summary>How the city dresses up in one season of the year.</summary>
public sealed class EnvironmentData : IGDDDataTypeString
{
    private const string Suffix = "Environment";

    public string EnvironmentID = "";

    /// <summary>Day and month, as "24/12".</summary>
    public string StartDateString = "", EndDateString = "";

    /// <summary>A <see cref="CityEnvironmentType"/>, with "Environment" behind it.</summary>
    public string EnvironmentType = "";

    public string ID => EnvironmentID;

    public int StartDay => PartOf(StartDateString, 0);

    public int StartMonth => PartOf(StartDateString, ^1);

    public int EndDay => PartOf(EndDateString, 0);

    public int EndMonth => PartOf(EndDateString, ^1);

    /// <exception cref="NotImplementedException">There is no such season.</exception>
    public CityEnvironmentType GetCityEnvironment()
    {
        string name = EnvironmentType.Replace(Suffix, "", StringComparison.Ordinal);
        return Enum.GetNames<CityEnvironmentType>().Contains(name)
            ? Enum.Parse<CityEnvironmentType>(name)
            : throw new NotImplementedException($"CityEnvironmentType doesn't contain {name}");
    }

    private static int PartOf(string date, Index part) => int.Parse(date.Split('/')[part], CultureInfo.InvariantCulture);
}

/// <summary>The seasons for which the city dresses up.</summary>
public enum CityEnvironmentType
{
    None,
    NewYear,
    ValentineDay,
}
