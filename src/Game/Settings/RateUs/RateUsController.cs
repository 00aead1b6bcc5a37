/*
 * Decides when players are asked for a rating and what their answer leads to. Init reads the saved
 * state, so AcquireDatabase has to come first; Init then has the question asked at the start of
 * the session if EvaluateAtStart finds it due, and listens for ovens built later. Both ways end in
 * ShowRateUsWindow, which waits for a quiet moment, and the popup reports back to OnAnswer.
 * Advance moves _rateUsState upwards from 0 to 2, where the asking is over; the debug buttons set
 * it back.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Asks players how they like the game: when they have built the second oven, and once more with the third.</summary>
public sealed class RateUsController : IInit, IDatabaseUser, IRateUs
{
    /// <summary>Where the saved state says how far the asking has come, and its last value.</summary>
    public const string StateKey = "rateUsState";
    public const int Finished = 2;

    private const int AwaitsSecondOven = 0, AwaitsThirdOven = 1;
    private const string SecondOven = "Furnace2", ThirdOven = "Furnace3";

    [Inject] private IUpdateSubscription _subscription = null!;
    [Inject] private IPrestige _prestige = null!;
    [Inject] private IGetBuilding _buildings = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IWelcomeReward _welcome = null!;
    [Inject] private ISendSupportEmail _support = null!;
    [Inject] private IAddCheatTab _cheats = null!;
    [Inject] private RateUsPopup _rateUsView = null!;

    private DbValue<int> _rateUsState = null!;
    private DbValue<bool> _isFirstShowed = null!;

    /// <summary>The question that waits for its moment.</summary>
    private IUpdateCoroutine? _question;

    /// <summary>The question was asked for that oven in this scene.</summary>
    private bool _gP2_isBuild, _gP3_isBuild;

    public bool IsRateUsShowed => _rateUsState.Value >= Finished;

    public void AcquireDatabase(IDataBase db)
    {
        _rateUsState = new DbValue<int>(db, StateKey, AwaitsSecondOven, SaveType.CityIndependent);
        _isFirstShowed = new DbValue<bool>(db, "firstShow", false, SaveType.CityIndependent);
    }

    public void Init()
    {
        _cheats.RegisterTab(new CheatTab("Extras",
            new ButtonCheatItem("Show rate us", AskAnew, new Colour(255, 0, 255)),
            new ButtonCheatItem("Reset rate us count", ForgetAnswers, new Colour(0, 255, 0))));
        _rateUsView.SetTellUsCallback(() => _support.OpenSupportEmailForm(isRateUs: true));
        _rateUsView.SetAcceptCallback(OnAnswer);
        Log.EmptyTraceLog($"Rate us state value is {_rateUsState.Value}");
        // The debug tab and the popup's callbacks are set before this point, so testers can still
        // call up the question when the asking is finished.
        if (IsRateUsShowed)
        {
            Log.EmptyTraceLog("Rate us initialization aborted");
            return;
        }
        if (EvaluateAtStart()) _welcome.SetOnTakenOrSkipped(SessionSlot.RateUs, AskAtSessionStart);
        _buildings.SetOnBuildingAdded(OnBuildingAdded);
    }

    public void ShowRateUsWindow()
    {
        Journal.Log("Rate us window requested");
        // A question still waiting is dropped, so two requests in a row lead to one popup.
        _question?.Dispose();
        _question = _subscription.On(
            () => QuietMoment.IsScreenFree(_tutorial, _welcome) && QuietMoment.HasCome(Arrival.Question), _rateUsView.Ask, once: true);
    }

    /// <summary>Catches up with ovens that were built unnoticed; answers whether the question is due.</summary>
    private bool EvaluateAtStart()
    {
        bool hasSecond = _buildings.GetBuilding(SecondOven).IsBuilt;
        bool hasThird = _buildings.GetBuilding(ThirdOven).IsBuilt;
        if (_isFirstShowed.Value)
        {
            // Compared before Advance changes the state: with both ovens built and state 0 this
            // gives false and the state becomes 1, so the third oven counts only at a later check.
            _gP3_isBuild = _rateUsState.Value == AwaitsThirdOven && hasThird;
            if (hasSecond) Advance(AwaitsThirdOven);
            return _gP3_isBuild;
        }

        bool isFirstTier = _prestige.CurrentTier == 1;
        _gP2_isBuild = isFirstTier && hasSecond;
        _gP3_isBuild = !isFirstTier && hasThird;
        // Beyond the first tier the second oven is not asked about, so the state skips ahead to
        // waiting for the third.
        if (!isFirstTier) Advance(AwaitsThirdOven);
        bool isDue = _gP2_isBuild || _gP3_isBuild;
        // Nothing is due, so later starts take the branch above, where only the third oven can
        // bring up the question.
        if (!isDue) _isFirstShowed.Save(true);
        return isDue;
    }

    private void AskAtSessionStart(bool firstTimeShow, Action next)
    {
        if (firstTimeShow) ShowRateUsWindow();
        next();
    }

    private void OnBuildingAdded(IBuilding building)
    {
        switch (_rateUsState.Value, building)
        {
            case (AwaitsSecondOven, { StringID: SecondOven, IsBuilt: true }):
                _gP2_isBuild = true;
                Advance(AwaitsThirdOven);
                ShowRateUsWindow();
                break;
            case (AwaitsThirdOven, { StringID: ThirdOven, IsBuilt: true }):
                _gP3_isBuild = true;
                ShowRateUsWindow();
                break;
        }
    }

    /// <param name="likes">Null when the player has put the question off.</param>
    private void OnAnswer(bool? likes)
    {
        if (likes == true) Review();
        else if (likes == false) Advance(Finished);
        else
        {
            // Putting it off after the second oven leaves state 1, so the third oven asks once
            // more; putting it off then gives state 2 and ends the asking.
            if (_gP2_isBuild) Advance(AwaitsThirdOven);
            if (_gP3_isBuild) Advance(Finished);
            _isFirstShowed.Save(true);
        }
    }

    /// <summary>When the store fails, the question may come again.</summary>
    private async void Review()
    {
        Log.EmptyTraceLog($"Rate us should start. State value is {_rateUsState.Value}");
        if (IsRateUsShowed) return;
        // Null means that there was no error. The popup may be gone after the await, and then the
        // state is left as it was.
        if (await Platform.Reviews.Ask() is { } error)
        {
            Journal.Error(error);
        }
        else if (_rateUsView.Exists())
        {
            Advance(Finished);
            Journal.Log("Rate us is done");
        }
    }

    private void Advance(int state)
    {
        if (state > _rateUsState.Value) _rateUsState.Save(state);
    }

    private void AskAnew()
    {
        _rateUsState.Value = AwaitsSecondOven;
        // The result is ignored, as the question is shown anyway; the call sets _gP2_isBuild and
        // _gP3_isBuild, which OnAnswer reads.
        EvaluateAtStart();
        _rateUsView.Ask();
    }

    private void ForgetAnswers()
    {
        // Saved directly, because Advance ignores a state lower than the present one.
        _rateUsState.Save(AwaitsSecondOven);
        _isFirstShowed.Save(false);
    }
}
