namespace Velmora.Game.Tests;

/// <summary>A new player in the whole game, before the first truck.</summary>
public sealed class NewFactoryTests : IDisposable
{
    private readonly PlayedGame _game = new();

    private static BrigadesCoordinationController Farm => Farming.Running;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Whoever_was_paid_for_is_there_after_a_crash()
    {
        Farm.BuyPickers();
        Farm.BuyWateringMan();
        _game.Kill();
        Assert.Equal((100, 1, 1), (_game.Money, Farm.PickersBrigades.Count, Farm.WateringManBrigades.Count));

        Farm.UpgradePickers();
        _game.Kill();
        Assert.Equal((40, 2), (_game.Money, Farm.PickersBrigades.Level));
    }

    [Fact]
    public void People_earn_until_the_boxes_are_full_and_a_new_tier_begins_with_one_picker()
    {
        Farm.BuyPickers();
        Farm.BuyWateringMan();
        _game.Host.Step(3 * 30 * 60, seconds: 1 / 3d);
        var field = Farm.Fields[0];
        Assert.Equal((100 + 10 * (4 + 2), 10, 42), (_game.Money, field.CountInStorage, field.GetBushesWithBerriesCount()));

        _game.Game.Prestige.ChangeToLevel(2);
        _game.Host.Pass(10);
        Assert.Equal((1, 0, 0), (Farm.PickersBrigades.Count, Farm.WateringManBrigades.Count, Farm.Fields[0].CountInStorage));
    }
}
