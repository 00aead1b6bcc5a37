/*
 * Offers buttons that move the ends of the season and of the day's tasks, reset the pass or add
 * points. The timer buttons write the new time straight away, whether the pass is on or not;
 * resetting and adding points go through WhileOn.
 */
namespace Velmora.Game;

/// <summary>The tab of the debug menu that hurries the season.</summary>
internal static class PassCheats
{
    private const int Soon = 10;

    public static CheatTab Tab(BattlePassController pass)
    {
        var season = pass.Season;
        return new("Battle Pass",
            new ButtonCheatItem("Reset", () => WhileOn(pass.ResetBattlePass)),
            new ButtonCheatItem("Reset Timer", () => season.End = GameTime.Now.AddSeconds(Soon)),
            new ButtonCheatItem("Set Timer 10h", () => season.End = GameTime.Now.AddHours(10)),
            new ButtonCheatItem("Reset task timer", () => pass.Tasks.RenewAt(GameTime.Now.AddSeconds(Soon))),
            new InputFieldCheatItem("Add points", AddPoints),
            new ButtonCheatItem("Skip 5 hours", () => season.End = season.End?.SubtractHours(5)),
            new ButtonCheatItem("Skip 30 min", () => season.End = season.End?.SubtractMinutes(30)));

        void AddPoints(string typed)
        {
            // Text that is not a whole number is ignored.
            if (int.TryParse(typed, out int points)) WhileOn(() => pass.AddPoints(points));
        }

        void WhileOn(Action cheat)
        {
            // Asked at the click, not when the tab is built.
            if (pass.IsOn) cheat();
        }
    }
}
