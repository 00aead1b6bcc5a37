using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>The factory as a player with fingers and ears meets it.</summary>
internal sealed class WorldGame : IDisposable
{
    /// <param name="withFleets">Without them no engine is heard.</param>
    public WorldGame(bool withFleets = true)
    {
        Host = new TestHost(new HostOptions { Audio = Ears }, () =>
        {
            GameScenes.Register();
            FinishedLessons.InEveryScene();
            Ears.AddClips();
            if (withFleets) return;
            foreach (string road in FactoryRoads.Names) Resources.Add(FactoryRoads.PathOf(road), static () => "no road");
        });
        Start();
    }

    public Ears Ears { get; } = new();

    public TestHost Host { get; }

    public Controllers Game { get; private set; } = null!;

    public MainCameraView View => Game.Cameras.MainCamera!;

    public void Start()
    {
        Host.Load(LoadCanvas.MainSceneName);
        Game = EntryPoint.DirectInjectNow<Controllers>();
    }

    /// <summary>Brings something of the town to the middle of the screen, and tells where it is.</summary>
    public Vector2 LookAt(string name)
    {
        var place = Scenes.Active.All<Collider>().First(collider => collider.Object.Name == name).Pose.Position;
        Game.Camera.SetPosition(MainCameraView.Facing(place));
        Host.Step();
        var at = View.Camera.ToScreen(place);
        return new Vector2(at.X, at.Y);
    }

    public void Dispose() => Host.Dispose();

    /// <summary>What tests ask for.</summary>
    internal sealed class Controllers
    {
        [Inject] public ICamera Camera { get; private set; } = null!;
        [Inject] public IGetCameraInstance Cameras { get; private set; } = null!;
        [Inject] public ICameraSwitcher Switcher { get; private set; } = null!;
        [Inject] public IAudioController Audio { get; private set; } = null!;
    }
}
