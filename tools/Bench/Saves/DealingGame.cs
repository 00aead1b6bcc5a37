using Velmora.Driver;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>The whole game in a process that is going to be killed. It earns, buys and claims, and tells whatever the player owns.</summary>
internal sealed class DealingGame : ITick, IFixedTick
{
    /// <summary>What its lines begin with: holdings at the start, holdings later, a deal about to be made, and the end of a frame.</summary>
    public const string Found = "found ", Owns = "owns ", Deals = "deals ", FrameEnded = "frame";

    /// <summary>Seconds from one start to the next, by the game's clocks.</summary>
    private const int Lifetime = 600;

    private string? _told;

    /// <summary>Never returns, unless the game fails.</summary>
    public static void Play(string data, int life)
    {
        new Thread(EndWithTrial) { IsBackground = true }.Start();
        DealingGame? witness = null;
        var chance = new Random(life);
        var host = new HostOptions { DataFolder = data, Seed = life, Draw = () => witness?.TellChange() };
        var setup = new GameSetup { Host = host, ContinuesAfter = (life % KilledGame.LivesOfASave + 1) * Lifetime }
            .AtStart(() => Scenes.SceneLoaded += (_, _) => witness = EntryPoint.DirectCreate<DealingGame>())
            .AtStart(() => Host.FrameEnded += () => witness?.TellEnd());
        var game = new GameDriver(setup);
        game.CloseWindows();
        while (true)
        {
            var (kind, offers) = Deal.Kinds.ElementAt(chance.Next(Deal.Kinds.Count));
            if (offers().ToArray() is not { Length: > 0 } deals) continue;
            var deal = deals[chance.Next(deals.Length)];
            InFrame(deal.Prepare);
            InFrame(() =>
            {
                Console.WriteLine(Deals + kind);
                deal.Make();
            });
            InFrame(SkipShow);
            InFrame(LateGame.KeepBusy);
        }

        // As a click would be.
        void InFrame(Action act)
        {
            Host.Post(() =>
            {
                act();
                witness!.TellChange();
            });
            game.Host.Step(1, Clock.LongestFrame);
        }
    }

    /// <summary>As the first controller it looks before anything is earned.</summary>
    public void FixedTick() => Tick();

    public void Tick()
    {
        if (_told is null) Console.WriteLine(Found + (_told = Holdings.Now().ToString()));
    }

    /// <summary>Its input ends when the trial that was to kill it is gone.</summary>
    private static void EndWithTrial()
    {
        Console.OpenStandardInput().CopyTo(Stream.Null);
        Environment.Exit(1);
    }

    private static void SkipShow()
    {
        if (ViewHolder.GetView<LootboxOpenAnimationView>() is not { Activated: true } show) return;
        show.ShowAfterStages();
        show.OnCloseAsked.Raise();
    }

    /// <summary>What a frame has saved is certain once it was written, which happens while the game goes on.</summary>
    private void TellEnd()
    {
        if (_told is null) return;
        DiskWork.Await();
        Console.WriteLine(FrameEnded);
    }

    private void TellChange()
    {
        if (_told is not null && Holdings.Now().ToString() is var now && now != _told) Console.WriteLine(Owns + (_told = now));
    }
}
