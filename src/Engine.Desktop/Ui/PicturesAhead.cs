namespace Velmora.Engine.Desktop;

/// <summary>Draws the models, icons and characters that hidden parts of the interface will show, so that windows open at once and without gaps.</summary>
/// <param name="prepare">Draws what a text or an icon needs; false when there was nothing to do.</param>
internal sealed class PicturesAhead(Func<ModelPicture, Picture?> draw, Func<Graphic, bool> prepare)
{
    private const double SecondsBetweenLooks = 1;

    /// <summary>Texts and icons that a frame looks through for something new.</summary>
    private const int MostOthers = 50;

    private readonly HashSet<ModelPicture> known = [];
    private readonly Queue<ModelPicture> models = [];
    private readonly Queue<Graphic> others = [];
    private double nextLook;

    /// <summary>All models that it has found are drawn.</summary>
    public bool HasAllModels => known.Count > 0 && models.Count == 0;

    /// <summary>Goes on with the next model and the next text or icon: one at a time, so that no frame is long.</summary>
    public void GoOn()
    {
        if (Clock.RealTime >= nextLook && others.Count == 0)
        {
            nextLook = Clock.RealTime + SecondsBetweenLooks;
            foreach (var scene in Scenes.Loaded)
                for (int i = 0; i < scene.Roots.Count; i++) Look(scene.Roots[i]);
        }
        if (models.TryPeek(out var model) && draw(model) is not null) models.Dequeue();
        for (int i = 0; i < MostOthers && others.TryDequeue(out var other); i++)
            if (prepare(other)) break;
    }

    private void Look(SceneObject at)
    {
        for (int i = 0; i < at.Components.Count; i++)
            if (at.Components[i] is Image { Sprite.Look: ModelPicture picture } && known.Add(picture)) models.Enqueue(picture);
            else if (at.Components[i] is (TextLabel or Image { Sprite.Look: PictureFile }) and Graphic other && !at.ActiveInScene) others.Enqueue(other);
        for (int i = 0; i < at.Children.Count; i++) Look(at.Children[i]);
    }
}
