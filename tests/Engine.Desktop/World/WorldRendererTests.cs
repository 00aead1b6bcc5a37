using System.Numerics;

namespace Velmora.Engine.Desktop.Tests;

public sealed class WorldRendererTests : IDisposable
{
    public void Dispose() => Host.ResetStatics();

    [Fact]
    public void A_building_stands_in_the_picture_and_throws_its_shadow_away_from_the_sun() => OffscreenGpu.Run(gpu =>
    {
        Models.Add("test/ground", () => TestModels.Box(200, .1f, 200, new Vector3(.5f)));
        Models.Add("test/tower", () => TestModels.Box(6, 20, 6, new Vector3(.8f, 0, 0)));
        var scene = new SceneObject("place");
        foreach (string model in (string[])["test/ground", "test/tower"]) new SceneObject(model, scene).Add(new ModelView { Model = model });
        var camera = new Camera { Size = 40 };
        var rig = new SceneObject("camera", scene);
        rig.Add(camera);
        rig.Pose.LocalRotation = Turn.FromAngles(90, 0, 0);
        rig.Pose.LocalPosition = new Vector3(0, 100, 0);
        Scenes.Enter(Scenes.Active, scene);

        using var world = new WorldRenderer(gpu);
        using var picture = new DrawTarget(gpu, 90, 160);
        for (int i = 0; i < 2000 && !world.IsSettled; i++)
        {
            Host.Frame(1 / 30d);
            world.Draw(camera, picture);
            Thread.Sleep(5);
        }
        var drawn = picture.Read();

        // Seen from above, x runs right and z up; a world unit is 2 pixels.
        Colour At(float x, float z) => drawn[(int)(45 + x * 2), (int)(80 + z * 2)];
        var shadow = -new Light().ToSun * 8;
        Assert.True(At(0, 0) is { R: > 180, G: < 80 }, $"roof {At(0, 0)}");
        Assert.True(At(shadow.X, shadow.Z).G < At(-shadow.X, -shadow.Z).G * .9f, $"shadow {At(shadow.X, shadow.Z)}, light {At(-shadow.X, -shadow.Z)}");
    });

    [Fact]
    public void A_model_can_be_a_picture_on_clear_ground() => OffscreenGpu.Run(gpu =>
    {
        Models.Add("test/tower", () => TestModels.Box(6, 20, 6, new Vector3(.8f, 0, 0)));
        using var world = new WorldRenderer(gpu);
        Picture? picture = null;
        for (int i = 0; i < 2000 && picture is null; i++, Thread.Sleep(5)) picture = world.Draw(new ModelPicture("test/tower") { Width = 32, Height = 64 });

        Assert.Equal((32, 64, 0), (picture!.Width, picture.Height, picture[0, 0].A));
        Assert.True(picture[16, 32] is { R: > 120, G: < 80, A: 255 }, $"middle {picture[16, 32]}");
    });
}
