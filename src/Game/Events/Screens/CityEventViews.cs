/*
 * Looks up the event views in the ViewHolder as the object is constructed, so the scene's views
 * must have been added before that; a contract without a view throws an exception that names it.
 */
namespace Velmora.Game;

/// <summary>The views of events in this scene.</summary>
internal sealed class CityEventViews
{
    public ICityEventsWindow Window { get; } = Find<ICityEventsWindow>();

    public ICityEventButton Button { get; } = Find<ICityEventButton>();

    public ICityEventsProgressBar ProgressBar { get; } = Find<ICityEventsProgressBar>();

    public ICityEventsRewardsWindow Goals { get; } = Find<ICityEventsRewardsWindow>();

    public ICityEventRewardsReveal Reveal { get; } = Find<ICityEventRewardsReveal>();

    private static T Find<T>() where T : class =>
        ViewHolder.FindView<T>() ?? throw new InvalidOperationException($"The scene has no {typeof(T).Name}");
}
