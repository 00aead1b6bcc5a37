using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Gives a new player the progress that a setup asks for. As the first controller it writes before any other reads.</summary>
internal sealed class Preparation(GameSetup setup) : IDatabaseUser, IGameDataConsumer
{
    private PreparedEvent _preparedEvent = null!;

    public Type ContainerType => typeof(EventDataContainer);

    public void AcquireDatabase(IDataBase db)
    {
        Write(db, "prestige.current_tier", setup.Tier);
        if (setup.Lessons && setup.Tier > 1)
        {
            // The first tier cannot be left without them.
            for (var step = TutorialStep.HirePickers; step <= TutorialStep.Prestige; step++) Write(db, $"tutorialFinished.{step}", true);
        }
        if (!setup.Lessons)
        {
            new FinishedLessons().AcquireDatabase(db);
            Write(db, RateUsController.StateKey, RateUsController.Finished);
            Write(db, HelperFamily.ExpertPresentedKey, true);
        }
        if (!setup.Offers) PastOffers.Write(db);
        _preparedEvent = new PreparedEvent(setup, db);
        foreach (var write in setup.SavedValues) write(db);
    }

    public void AcquireGameData(IPartialGameDataContainer container) => _preparedEvent.Write((EventDataContainer)container);

    private static void Write<T>(IDataBase db, string key, T value) => new DbValue<T>(db, key, value, SaveType.CityIndependent).Save(value);
}
