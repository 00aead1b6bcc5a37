using System.Globalization;

namespace Velmora.Game;

/// <summary>The data object with the schedule of city events.</summary>
public sealed class EventStartDataCommon
{
    public EventStartData[] EventStartDatas = [];
}

/// <summary>One start of a city event.</summary>
public sealed class EventStartData : IGDDDataTypeString
{
    private const string Prefix = "Event";

    public string EventID = "", DateStart = "";

    /// <summary>The date of <see cref="DateStart"/>, in universal time.</summary>
    public DateTime DateStartDT;

    public EventStartData()
    {
    }

    /// <param name="eventID">The city with "Event" before it.</param>
    /// <param name="dateStart">Day, month and year with points between them, and a time if need be.</param>
    /// <exception cref="FormatException">It is no date.</exception>
    public EventStartData(string eventID, string dateStart) =>
        (EventID, DateStart, DateStartDT) = (eventID, dateStart, DateTime.Parse(dateStart, CultureInfo.GetCultureInfo("ru-RU")));

    public string ID => EventID;

    /// <summary>None for a text that names no city.</summary>
    public CityEventType GetCityEvent()
    {
        string name = EventID.Replace(Prefix, "", StringComparison.Ordinal);
        return Enum.GetNames<CityEventType>().Contains(name) ? Enum.Parse<CityEventType>(name) : CityEventType.None;
    }
}
