/*
 * Sets up a scene with ground, a camera and an offscreen target, where tests put models and look
 * at pixels. Draw moves the host on by a frame, draws, and notes whether the renderer has settled;
 * DrawAfresh, Settle and LightAhead repeat it. Models, scenes and the host are static, so two
 * worlds at once would share them, and Dispose ends with a reset.
 */
using System.Numerics;

namespace Velmora.Engine.Desktop.Tests;

/// <summary>A small place seen from straight above: x runs right, z up, and a world unit is two pixels.</summary>
internal sealed class TestWorld : IDisposable
{
    /// <summary>
    /// This holds for a target 160 pixels high and a camera Size of 40: 160 / (2 * 40) = 2. Tests
    /// with another height or Size have to convert what they give to At.
    /// </summary>
    private const int PixelsPerUnit = 2;

    private readonly SceneObject _place = new("place");
    private readonly Gpu _gpu;
    private readonly WorldRenderer _renderer;
    private DrawTarget _target;
    /// <summary>
    /// Whether the last Draw was settled for each camera it drew; Settle waits for this.
    /// </summary>
    private bool _areSettled;

    public TestWorld(Gpu gpu)
    {
        (_gpu, _renderer, _target) = (gpu, new WorldRenderer(gpu), new DrawTarget(gpu, 160, 160));
        Models.Add("ground", () => TestModels.Box(300, .1f, 300, new Vector3(.5f)));
        Models.Add("tower", () => TestModels.Box(6, 20, 6, new Vector3(.8f, 0, 0)));
        Models.Add("cart", () => TestModels.Box(6, 6, 6, new Vector3(0, 0, .8f)));
        Camera = AddCamera(height: 100);
        Scenes.Enter(Scenes.Active, _place);
        Put("ground", ModelUse.Standing);
    }

    public Camera Camera { get; }

    public float Progress => _renderer.Progress;

    public SceneObject Put(string model, ModelUse use, float x = 0, float z = 0, float y = 0)
    {
        var put = new SceneObject(model, _place);
        put.Pose.LocalPosition = new Vector3(x, y, z);
        put.Add(new ModelView { Model = model, Use = use });
        return put;
    }

    /// <summary>
    /// A camera that looks straight down and sees 200 deep. The usual one at 100 does not see what
    /// is put at 1000, and one at 1100 sees that but not the ground at 0, so one scene holds two
    /// separate places.
    /// </summary>
    public Camera AddCamera(float height)
    {
        var eye = new SceneObject("camera", _place);
        eye.Pose.LocalRotation = Turn.FromAngles(90, 0, 0);
        eye.Pose.LocalPosition = new Vector3(0, height, 0);
        return eye.Add(new Camera { Size = 40, Far = 200 });
    }

    public void Resize(int width, int height)
    {
        _target.Dispose();
        _target = new DrawTarget(_gpu, width, height);
    }

    /// <param name="from">Another camera in the place of the usual one.</param>
    public Picture Draw(Camera? over = null, Camera? from = null, double seconds = 1 / 30d)
    {
        Host.Frame(seconds);
        _target.Clear();
        _renderer.Draw(from ?? Camera, _target);
        // IsSettled is read after each camera, as the next Draw of the renderer may change it.
        _areSettled = _renderer.IsSettled;
        if (over is not null)
        {
            _renderer.Draw(over, _target);
            _areSettled &= _renderer.IsSettled;
        }
        return _target.Read();
    }

    /// <summary>The camera looks aside and back, so that nothing of earlier frames can be used.</summary>
    public Picture DrawAfresh()
    {
        Camera.Pose.LocalPosition += Vector3.UnitX;
        Draw();
        Camera.Pose.LocalPosition -= Vector3.UnitX;
        return Draw();
    }

    /// <summary>The picture when nothing is missing in it any more.</summary>
    public Picture Settle(Camera? over = null)
    {
        // Other threads make the light, so each round sleeps a little: 2000 rounds give them at
        // least four seconds.
        for (int i = 0; i < 2000; i++, Thread.Sleep(2))
        {
            var picture = Draw(over);
            if (_areSettled) return picture;
        }
        throw new TimeoutException("The picture was never complete.");
    }

    /// <summary>Has all done that was asked for ahead of time.</summary>
    public void LightAhead()
    {
        for (int i = 0; i < 2000 && ViewAhead.Next is not null; i++, Thread.Sleep(2))
        {
            Draw();
            _renderer.LightAhead(_target.Width, _target.Height);
        }
    }

    /// <summary>
    /// Places are counted from the middle of the picture, not of the world: once the camera has
    /// moved by 140, what stands at 140 is found at 0. In a picture of 160 by 160, x = 10 and z = 0
    /// is the pixel (100, 80).
    /// </summary>
    public static Colour At(Picture picture, float x, float z) =>
        picture[picture.Width / 2 + (int)(x * PixelsPerUnit), picture.Height / 2 + (int)(z * PixelsPerUnit)];

    public void Dispose()
    {
        _renderer.Dispose();
        _target.Dispose();
        Host.ResetStatics();
    }
}
