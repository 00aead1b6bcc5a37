/*
 * Reads all sheets into one GameData, checks it, and writes it with the smaller files cut from it
 * or from the schedule. Faults are gathered on the way and stop the work at two points, both
 * before the first write, so broken sheets leave no data file written here. The schedule has no
 * file of its own: it is split into city events and week offers.
 */
using System.Globalization;
using Velmora.Game;

namespace Velmora.Pack;

/// <summary>Ships the game's data objects, made from the designers' sheets.</summary>
internal static class GameTables
{
    /// <summary>Versions of data count the seconds from here: what is packed later is newer, on whatever machine.</summary>
    private static readonly DateTime FirstVersion = new(2026, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    /// <exception cref="BrokenSheetsException">Something is wrong in them.</exception>
    public static GameData Pack(string folder, ContentFolder content)
    {
        var faults = new Faults();
        var sheets = new SheetFolder(folder, faults);
        var data = new GameData { SupportedAppVersionData = NewVersion() };
        // These two types have no sheet to read: the version is made here, and the week offers
        // come from the schedule.
        foreach (var row in data.SupportedTypes.Except([typeof(SupportedAppVersionData), typeof(WeekOfferStartDataCommon)]))
            data.SetData(row, sheets.Read(row));
        var texts = sheets.ReadFolder<LocalizationData>("texts");
        // Places count from 0, the IDs from "nickname1". Only EnText is filled, and these join the
        // texts after the rules have run, so the demand for every language does not reach them.
        var nicknames = sheets.Read<Nickname>("nicknames").Select(static (name, place) => name.ToText(place + 1));
        var schedule = sheets.Read<ScheduledStart>("schedule");
        // This must follow the last read, or a sheet still to be read would be reported as one
        // that no table asked for.
        sheets.CheckAllRead();
        // The rules look up rows in each other's tables, so they run only once every sheet has
        // been read without a fault.
        faults.ThrowIfAny();
        TableRules.Check(data, texts, faults);
        faults.ThrowIfAny();

        var weekOffers = WeekOffersOf(schedule);
        data._weekOfferDataCommon = [weekOffers];
        Write(GameDataBase.GameDataID, data);
        Write(GameDataBase.LoadGameDataID, new LoadGameData { SupportedAppVersionData = data.SupportedAppVersionData, _hintsData = data._hintsData });
        Write(GameDataBase.LocalizationDataID, new LocalizationGameData { _localizationData = [.. texts, .. nicknames] });
        Write(GameDataBase.EventsName, EventsOf(schedule));
        Write(GameDataBase.WeekOffersName, weekOffers);
        return data;

        void Write(string name, object data)
        {
            var file = new MemoryStream();
            StoredTypes.Format.Write(file, data);
            content.Write($"Data/{name}.bytes", file.ToArray());
        }
    }

    /// <summary>Only the version of the game that these sheets belong to knows how to read them.</summary>
    private static SupportedAppVersionData NewVersion()
    {
        var game = AppVersion.Parse(typeof(GameData).Assembly.GetName().Version!.ToString());
        // An int holds about 68 years of seconds.
        return new() { GameDataVersion = (int)(DateTime.UtcNow - FirstVersion).TotalSeconds, AndroidVersion = game, IOSVersion = game };
    }

    private static EventStartDataCommon EventsOf(ScheduledStart[] schedule) => new()
    {
        EventStartDatas = [.. schedule.Where(static start => !IsWeekOffer(start)).SelectMany(static start => start.Dates,
            static (start, date) => new EventStartData(start.Name, date.ToString("dd.MM.yyyy", CultureInfo.InvariantCulture)))],
    };

    /// <summary>
    /// Lines of the schedule may overlap in time, hence the sorting by date. An offer with
    /// EveryDays 14 and Times 3 that first starts on the 1st returns on the 15th and the 29th.
    /// </summary>
    private static WeekOfferStartDataCommon WeekOffersOf(ScheduledStart[] schedule) => new()
    {
        WeekOfferStartDatas = [.. schedule.Where(IsWeekOffer).SelectMany(static start => start.Dates,
            static (start, date) => new WeekOfferStartData { OfferId = int.Parse(start.Name, CultureInfo.InvariantCulture), Date = date })
            .OrderBy(static start => start.Date)],
    };

    /// <summary>
    /// The first character decides: "12" is a week offer, any name that starts with a letter an
    /// event. A name that starts with a digit must be a whole number, since WeekOffersOf parses it.
    /// </summary>
    private static bool IsWeekOffer(ScheduledStart start) => char.IsAsciiDigit(start.Name[0]);
}
