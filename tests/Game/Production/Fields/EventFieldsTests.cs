namespace Velmora.Game.Tests;

public sealed class EventFieldsTests
{
    [Fact]
    public void An_event_city_begins_with_one_worker_of_each_kind_and_has_prices_of_its_own()
    {
        using var farm = new Farm();
        farm.Neighbours.Answer((ICityEvents it) => it.InEventCity, true);
        farm.Neighbours.Answer((ICityEvents it) => it.CurrentCityEvent, CityEventType.Sky);
        farm.Start();

        var fields = farm.Controller;
        Assert.Equal((1, 1, 1), (fields.Fields.Count, fields.PickersBrigades.Count, fields.WateringManBrigades.Count));
        Assert.Equal(farm.Data.BerryFieldPriceData[1].EventSkyPrice, fields.NextFieldPrice);
    }
}
