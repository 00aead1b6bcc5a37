/*
 * Adds a debug tab that reads and changes the saved leaderboard snapshot, the player's cohort and
 * the count of watched adverts. The handlers that change the snapshot end in SaveAndShow, which
 * saves first and then refreshes the labels. The labels are written through setters that the label
 * items hand over, and are refreshed whenever the cheat window opens.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The leaderboard's tab of the debug menu.</summary>
internal sealed class LeaderboardCheats(
    DbValue<LeaderboardSnapshot> saved, DbValue<bool> debugIndication, LeaderboardDataContainer data, PlayerCohort cohort,
    ICityEvents cityEvents, ICityEventsAds ads, Action renewRoster)
{
    private const double MaxPayerSpent = 22, MinPayerSpent = 11;
    private static readonly Colour Red = new(255, 0, 0), Cyan = new(0, 255, 255), Green = new(0, 255, 0);

    /// <summary>
    /// Null until the menu hands them over, hence the conditional calls in ShowLabels and
    /// ShowCohort.
    /// </summary>
    private Action<string>? _setForcedRank, _setCohort, _setAdsCount, _setMods;

    /// <summary>
    /// Read afresh at each use, because ResetAll puts a new object in its place; a kept reference
    /// would go on changing the old one.
    /// </summary>
    private LeaderboardSnapshot Snapshot => saved.Value;

    public void AddTo(IAddCheatTab menu)
    {
        menu.RegisterTab(new CheatTab("Leaderboard",
            new ButtonCheatItem("New bots", renewRoster, Red),
            new ButtonCheatItem("Full reset", ResetAll, Red),
            new InputFieldCheatItem("Force rank", ForceRank) { Color = Cyan },
            new LabelCheatItem("Forced rank", set => _setForcedRank = set),
            new LabelCheatItem("Cohort", set => _setCohort = set),
            new SelectorCheatItem("Cohorts", Enum.GetNames<PayerType>(), PoseAs, "", ResetOptionsOnCallback: true),
            new ButtonCheatItem("Reset cheater cohort", ResetCohort, Red),
            new ToggleCheatItem("Debug indication", debugIndication.Save, NiceColors.darkRed, debugIndication.Value),
            new InputFieldCheatItem("Set watched\n ads count", SetAdsCount) { Color = Green },
            new LabelCheatItem("Rewarded ads watched", set => _setAdsCount = set),
            new LabelCheatItem("Mods", set => _setMods = set),
            new ButtonCheatItem("Reset mods", ResetMods, Red)));
        menu.AddOnOpenCheatsWindowCallback(ShowLabels);
    }

    /// <summary>
    /// Replaces the whole snapshot, so it is refused while the player is in an event city; the
    /// factory allows it.
    /// </summary>
    private void ResetAll()
    {
        if (cityEvents.InEventCity)
        {
            Journal.Error("Full reset isn't available in event city");
            return;
        }
        saved.Value = new LeaderboardSnapshot();
        SaveAndShow();
    }

    private void ForceRank(string text)
    {
        // Characters other than digits are dropped, so "-12" gives 12, and text without digits
        // gives 0, which the label shows as not set. The cap applies after each digit, which also
        // keeps long input from overflowing: "1234" runs 1, 12, 123, 666.
        int rank = text.Where(char.IsAsciiDigit).Aggregate(0, static (sum, digit) => Math.Min(sum * 10 + digit - '0', ILeaderboard.LastRank));
        if (rank == ILeaderboard.LastRank) Journal.Error("can't believe it. you should not test cheats!");
        Snapshot.ForcePlayerRank = rank;
        SaveAndShow();
    }

    /// <summary>
    /// Poses as a payer type by writing a matching sum as the player's spending; types other than
    /// the two payers get 0. A name that does not parse changes nothing.
    /// </summary>
    private void PoseAs(string name)
    {
        if (!Enum.TryParse(name, out PayerType posed)) return;
        Snapshot.TotalUsdSpent = posed switch
        {
            PayerType.MaxPayer => MaxPayerSpent,
            PayerType.MinPayer => MinPayerSpent,
            _ => 0,
        };
        Snapshot.CohortCheating = true;
        SaveAndShow();
        // Has to come after SaveAndShow, which writes the cohort's own answer to the same label;
        // this puts the chosen type there instead.
        ShowCohort(posed);
    }

    private void ResetCohort()
    {
        Snapshot.CohortCheating = false;
        cohort.StartAfresh();
        SaveAndShow();
    }

    private void SetAdsCount(string text)
    {
        // Text that is not a whole number leaves the count as it was, and the label is still
        // refreshed.
        if (int.TryParse(text, out int count)) ads.WatchedRewardedAdsCount = count;
        ShowLabels();
    }

    private void ResetMods()
    {
        Snapshot.CurrentBotsDifficulty = Snapshot.NextBotsDifficulty = 0;
        SaveAndShow();
    }

    private void SaveAndShow()
    {
        saved.Save();
        ShowLabels();
    }

    private void ShowLabels()
    {
        _setForcedRank?.Invoke(Snapshot.ForcePlayerRank == 0 ? "<color=grey>not set" : $"<color=red>{Snapshot.ForcePlayerRank}");
        ShowCohort(cohort.GetPlayerCohort());
        // The count is shown only while the advert cohort is in test and the player has spent
        // nothing; otherwise a red dash stands there.
        _setAdsCount?.Invoke(data.IsAdDependentCohortActiveInTest && Snapshot.TotalUsdSpent <= 0
            ? $"{ads.WatchedRewardedAdsCount}" : "<color=red>-</color>");
        // Stages are stored from 0 and shown from 1, so after ResetMods both read ModBotsStage1.
        _setMods?.Invoke(data.IsADBotsDataStagesInTest
            ? $"Current: ModBotsStage{Snapshot.CurrentBotsDifficulty + 1}\nNext: ModBotsStage{Snapshot.NextBotsDifficulty + 1}"
            : "old");
    }

    private void ShowCohort(PayerType shown)
    {
        // The type is passed in rather than worked out from the sum, so that PoseAs can show its
        // own choice.
        string text = $"{Snapshot.TotalUsdSpent:0.00}$={shown}";
        _setCohort?.Invoke(Snapshot.CohortCheating ? $"<color=red>{text}\nCHEATER</color>" : $"<color=grey>{text}</color>");
    }
}
