using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class AutoTapTests : IDisposable
{
    private const double Frame = .005;

    private readonly WorldGame _game = new();
    private readonly AutoTapSoftMoneyButton _price;
    private readonly List<double> _purchases = [];

    public AutoTapTests()
    {
        _price = _game.Host.AddCanvas().Row().At(400, 900).Price<AutoTapSoftMoneyButton>();
        _game.Host.Pass(3);
        _price.onClick.Add(() => _purchases.Add(Clock.Time));
    }

    private TextLabel? Reason => _price.Object.GetBelow<Toast>(inactiveToo: true)?.Object.GetBelow<TextLabel>(inactiveToo: true);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Every_purchase_and_every_milestone_shorten_the_wait_until_the_finger_lets_go()
    {
        var pace = GameDataBase.Load<GameData>(GameDataBase.GameDataID)._basicGameData[0].AutoTapData;
        float[] divisors = [pace.IntervalMod0MacroLevels, pace.IntervalMod1MacroLevels, pace.IntervalMod2MacroLevels, pace.IntervalMod2MacroLevels];
        _price.MacroLevel = 1;
        _price.MacroGain = (Phrase.Plain("×2!"), "sign/star");
        _price.onClick.Add(() => _price.MacroLevel += _purchases.Count % 2 == 0 ? 1 : 0);
        for (int hold = 0; hold < 2; hold++)
        {
            _purchases.Clear();
            double begin = Clock.Time;
            _game.Host.Press(_price.Object);
            _game.Host.Step(800, Frame);
            _game.Host.Release(TestHost.PointOf(_price.Object));

            Assert.Equal(pace.StartDelay, _purchases[0] - begin, 2 * Frame);
            for (int click = 1; click < 2 * divisors.Length; click++)
            {
                bool isMilestone = click % 2 == 0;
                double wait = isMilestone ? pace.MacroLevelPause : pace.TapInterval / divisors[click / 2] * pace.MaxTapCount / click;
                Assert.Equal(wait, _purchases[click] - _purchases[click - 1], 2 * Frame);
            }
        }
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Whoever_reaches_a_milestone_is_told_what_it_has_brought(bool holds)
    {
        _price.MacroLevel = 10;
        _price.MacroGain = (Phrase.Plain("×2!"), "currency/income");
        _price.onClick.Add(() => (_price.MacroLevel, _price.MacroGain) = (25, (Phrase.Plain("×3!"), "currency/income")));
        if (holds) _game.Host.Press(_price.Object);
        else _game.Host.Click(TestHost.PointOf(_price.Object));
        _game.Host.StepUntil(() => _purchases.Count == 1);
        _game.Host.Step(10);
        Assert.Equal("×2!", _price.Object.GetBelow<Toast>()!.Object.GetBelow<TextLabel>()!.Text);
    }

    [Fact]
    public void Why_it_buys_no_more_is_said_for_as_long_as_the_finger_rests_on_it()
    {
        const int PastGoal = 25;
        (_price.MacroLevel, _price.MacroGain) = (10, (Phrase.Plain("×2!"), "currency/income"));
        EntryPoint.Controllers.Get<ISoftCurrency>().AddSoftCurrency("", "", 100);
        _price.SetPrice(10);
        _price.onClick.Add(() => _price.MacroLevel = PastGoal);
        _game.Host.Press(_price.Object);
        _game.Host.StepUntil(() => Reason?.Text.StartsWith("Goal reached", StringComparison.Ordinal) == true);
        _game.Host.Pass(3 * Toast.Length);
        Assert.Single(_purchases);
        Assert.True(Reason!.Object.ActiveInScene);

        _game.Host.Release(TestHost.PointOf(_price.Object));
        _game.Host.Pass(Toast.Length);
        Assert.False(Reason.Object.ActiveInScene);
    }

    [Fact]
    public void A_purchase_is_seen_and_heard_and_leaves_no_button_pressed_even_if_it_was_the_last()
    {
        var face = _price.ActualButton!.Face!;
        var resting = face.Sprite;
        _game.Host.Press(_price.Object);
        _game.Host.StepUntil(() => _purchases.Count == 1);
        _game.Host.Step(3);
        Assert.Contains("UpgradeButtonClick", _game.Ears.Heard);

        _game.Host.StepUntil(() => _purchases.Count == 2);
        Assert.NotEqual(resting, face.Sprite);
        _price.Object.SetActive(false);
        _game.Host.Release(TestHost.PointOf(_price.Object));
        _price.Object.SetActive(true);
        _game.Host.Step();
        Assert.Equal(resting, face.Sprite);
    }
}
