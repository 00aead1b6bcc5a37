/*
 * Builds the factory town and four event cities, collects the models in their trees and looks each
 * up in the registered art. An event city's models are sought as "model@city", with the city in
 * lower case.
 */
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

[Collection(nameof(WithEngine))]
public class TownModelsTests
{
    [Fact]
    public void The_art_has_every_model_that_the_town_shows()
    {
        Art.Art.Register();
        var missing = ModelsIn(FactoryTown.Build()).Distinct().Where(model => Models.Find(model) is null);

        Assert.Empty(missing);
    }

    [Theory]
    [InlineData(CityEventType.Space), InlineData(CityEventType.Sky), InlineData(CityEventType.Asia), InlineData(CityEventType.Water)]
    public void The_art_has_every_model_that_an_event_city_shows(CityEventType city)
    {
        Art.Art.Register();

        Assert.DoesNotContain(ModelsIn(CityTown.Build(city)).Distinct(), model => Models.Find($"{model}@{city.LowerName()}") is null);
    }

    /// <summary>
    /// Walks the whole tree, children before their parent; an object without a ModelView adds
    /// nothing.
    /// </summary>
    private static IEnumerable<string> ModelsIn(SceneObject at) =>
        at.Children.SelectMany(ModelsIn).Concat(at.Get<ModelView>() is { } view ? [view.Model] : []);
}
