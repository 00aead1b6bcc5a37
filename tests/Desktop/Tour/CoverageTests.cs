/*
 * Compares the game's window classes with those that the tour's cases declare, by reflection, so a
 * new window without a case fails here. Walk checks that declared windows are really looked at.
 */
using Velmora.Game;

namespace Velmora.Desktop.Tests;

public sealed class CoverageTests
{
    [Fact]
    public void Some_case_of_the_tour_leads_to_every_window()
    {
        var shown = KindsOf<TourCase>().SelectMany(static kind => ((TourCase)Activator.CreateInstance(kind)!).Windows);
        string[] unseen = [.. KindsOf<PanelBase>().Where(IsWindow).Except(shown).Select(static window => window.Name)];

        Assert.True(unseen.Length == 0, $"No case of the tour leads to {string.Join(", ", unseen)}.");
    }

    /// <summary>
    /// Leaves out T itself and abstract bases such as LessonTourCase, which could not be created.
    /// </summary>
    private static IEnumerable<Type> KindsOf<T>() =>
        typeof(T).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(T)) && !type.IsAbstract);

    /// <summary>The buttons over the town are a panel too, but one that is always there.</summary>
    private static bool IsWindow(Type panel) => !panel.IsAssignableTo(typeof(ActivateButtonsHolder)) && panel != typeof(TasksWindowView);
}
