/*
 * Runs a small coroutine under InternetConnectionChecker and cuts the network halfway through. The
 * nested Popup records what the checker shows and passes a press of the button back through the
 * stored callback. The test moves the host frame by frame and reads from _steps how far the
 * guarded work has come.
 */
using System.Collections;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class InternetConnectionCheckerTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Popup _popup = new();
    private readonly LocalNetwork _network = (LocalNetwork)Platform.Network;
    private int _steps;

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Steps_that_need_the_network_wait_until_the_player_has_found_it_again()
    {
        IEnumerator Download()
        {
            // The increment runs only when the iterator is resumed after a yield, so its first
            // advance leaves _steps at 0.
            for (; _steps < 3; _steps++) yield return null;
        }
        var download = _host.Add<Audience>().Run(InternetConnectionChecker.StartCoroutineWithInternetCheck(Download(), _popup));

        _host.Step(2);
        Assert.Equal(1, _steps);
        _network.IsReachable = false;
        _host.Step(5);
        Assert.Equal((1, true, true), (_steps, _popup.Shown, _popup.Usable));

        // A press while still offline uses up the button, so Usable can be true again only if the
        // checker has called ResetReconnectBtn.
        _popup.PressRetry();
        _host.Step(2);
        Assert.Equal((1, true, true), (_steps, _popup.Shown, _popup.Usable));

        // The network's return alone resumes nothing; the popup stays until the next press.
        _network.IsReachable = true;
        _host.Step(5);
        Assert.Equal((1, true), (_steps, _popup.Shown));
        _popup.PressRetry();
        _host.Step();
        Assert.Equal((2, false), (_steps, _popup.Shown));
        _host.Step(2);
        Assert.Equal((3, true), (_steps, download.IsDone));
    }

    private sealed class Audience : Component;

    private sealed class Popup : INoInternetPopup
    {
        private Action? _retry;

        public bool Shown { get; private set; }
        public bool Usable { get; private set; }

        public void ShowNotInternetErrow(bool value) => Shown = value;

        public void SetReconnectCallBack(Action callback) => _retry += callback;

        public void ResetReconnectBtn() => Usable = true;

        public void PressRetry()
        {
            Assert.True(Usable);
            Usable = false;
            _retry!();
        }
    }
}
