using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Saves that the player has had every lesson. As one of the first controllers it writes before the tutorial reads.</summary>
public sealed class FinishedLessons : IDatabaseUser
{
    /// <summary>For a test that loads the game's scenes without a <see cref="GameDriver"/>; call it when the process begins.</summary>
    public static void InEveryScene() => Scenes.SceneLoaded += static (scene, _) =>
    {
        if (scene.All<EntryPoint>().Length > 0) EntryPoint.Controllers.CreateController(typeof(FinishedLessons));
    };

    public void AcquireDatabase(IDataBase db)
    {
        foreach (var step in Enum.GetValues<TutorialStep>().Where(static step => step != TutorialStep.None))
            new DbValue<bool>(db, $"tutorialFinished.{step}", true, SaveType.CityIndependent).Save(true);
    }
}
