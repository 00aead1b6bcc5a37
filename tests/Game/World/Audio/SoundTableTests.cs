/*
 * Reads the trigger names from the public static fields of AudioController by reflection, so a
 * newly added trigger without a row, or with a row whose AudioID has no clip, fails without any
 * change here.
 */
using System.Reflection;

namespace Velmora.Game.Tests;

public sealed class SoundTableTests
{
    [Fact]
    public void Every_trigger_has_a_row_and_a_sound()
    {
        using var game = new GameDriver();
        var rows = game.Tables<SoundDataContainer>().Audio;
        var triggers = typeof(AudioController).GetFields(BindingFlags.Public | BindingFlags.Static).Select(field => (string)field.GetValue(null)!);

        Assert.All(triggers, trigger => Assert.NotNull(game.Get<IGetAudioBundle>().GetAudioClipByName(rows[trigger].AudioID)));
    }
}
