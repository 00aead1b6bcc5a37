/*
 * Registers the art, loads the game's data and looks up the AudioID of each sound row, failing on
 * any that finds nothing.
 */
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

[Collection(nameof(WithEngine))]
public class SoundTableTests
{
    [Fact]
    public void The_art_has_every_sound_that_the_table_names()
    {
        Art.Art.Register();
        Assert.DoesNotContain(GameDataBase.Load<GameData>(GameDataBase.GameDataID)._soundData, static row => Sounds.Find(row.AudioID) is null);
    }
}
