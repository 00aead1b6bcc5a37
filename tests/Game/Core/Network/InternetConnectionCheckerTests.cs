using System.Collections;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class InternetConnectionCheckerTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly Popup popup = new();
    private readonly LocalNetwork network = (LocalNetwork)Platform.Network;
    private int steps;

    public void Dispose() => host.Dispose();

    [Fact]
    public void Steps_that_need_the_network_wait_until_the_player_has_found_it_again()
    {
        IEnumerator Download()
        {
            for (; steps < 3; steps++) yield return null;
        }
        var download = host.Add<Audience>().Run(InternetConnectionChecker.StartCoroutineWithInternetCheck(Download(), popup));

        host.Step(2);
        Assert.Equal(1, steps);
        network.IsReachable = false;
        host.Step(5);
        Assert.Equal((1, true, true), (steps, popup.Shown, popup.Usable));

        popup.PressRetry();
        host.Step(2);
        Assert.Equal((1, true, true), (steps, popup.Shown, popup.Usable));

        network.IsReachable = true;
        host.Step(5);
        Assert.Equal((1, true), (steps, popup.Shown));
        popup.PressRetry();
        host.Step();
        Assert.Equal((2, false), (steps, popup.Shown));
        host.Step(2);
        Assert.Equal((3, true), (steps, download.IsDone));
    }

    private sealed class Audience : Component;

    private sealed class Popup : INoInternetPopup
    {
        private Action? retry;

        public bool Shown { get; private set; }
        public bool Usable { get; private set; }

        public void ShowNotInternetErrow(bool value) => Shown = value;

        public void SetReconnectCallBack(Action callback) => retry += callback;

        public void ResetReconnectBtn() => Usable = true;

        public void PressRetry()
        {
            Assert.True(Usable);
            Usable = false;
            retry!();
        }
    }
}
