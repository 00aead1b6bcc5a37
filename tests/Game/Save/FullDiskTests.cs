/*
 * Plays the first lesson on a disk that refuses saves and expects the error panel after the
 * lesson, not at the start.
 */
using Velmora.Driver;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class FullDiskTests
{
    [Fact]
    public void Whoever_begins_on_a_full_disk_hears_of_it_after_the_first_lesson()
    {
        var setup = new GameSetup { Lessons = true }.AtStart(static () =>
        {
            // A file where the folder should be makes creating the folder fail, and saving with
            // it.
            if (!File.Exists(SaveSystem.Folder)) File.WriteAllText(SaveSystem.Folder, "in the way of the folder");
        });
        using var game = new GameDriver(setup.ExpectError("SAVE").ExpectError("ZarovUrev"));
        var tutorial = game.Get<ITutorialBehaviour>();
        game.Pass(3);
        Assert.Null(game.Window);
        while (tutorial.IsShowingTutorial) Pupil.Follow(game);
        game.Until(() => game.Window is ErrorPanel);
        game.Click($"{nameof(ErrorPanel)}/button.accept.UI");
        game.Until(() => game.Window is null);
    }
}
