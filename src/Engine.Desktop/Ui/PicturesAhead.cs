namespace Velmora.Engine.Desktop;

/// <summary>Draws the pictures of models that hidden parts of the interface will show, so that no window opens with gaps.</summary>
internal sealed class PicturesAhead(Func<ModelPicture, Picture?> draw)
{
    private const double SecondsBetweenLooks = 1;

    private readonly HashSet<ModelPicture> known = [];
    private readonly Queue<ModelPicture> waiting = [];
    private double nextLook;

    /// <summary>Goes on with the next picture: one at a time, so that what is seen already comes first.</summary>
    public void GoOn()
    {
        if (Clock.RealTime >= nextLook)
        {
            nextLook = Clock.RealTime + SecondsBetweenLooks;
            foreach (var scene in Scenes.Loaded)
                for (int i = 0; i < scene.Roots.Count; i++) Look(scene.Roots[i]);
        }
        if (waiting.TryPeek(out var next) && draw(next) is not null) waiting.Dequeue();
    }

    private void Look(SceneObject at)
    {
        for (int i = 0; i < at.Components.Count; i++)
            if (at.Components[i] is Image { Sprite.Look: ModelPicture picture } && known.Add(picture)) waiting.Enqueue(picture);
        for (int i = 0; i < at.Children.Count; i++) Look(at.Children[i]);
    }
}
