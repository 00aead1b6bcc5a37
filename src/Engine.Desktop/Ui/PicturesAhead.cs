namespace Velmora.Engine.Desktop;

/// <summary>Draws the models and characters that hidden parts of the interface will show, so that windows open at once and without gaps.</summary>
/// <param name="write">Draws the characters of a text; false when there was nothing to do.</param>
internal sealed class PicturesAhead(Func<ModelPicture, Picture?> draw, Func<TextLabel, bool> write)
{
    private const double SecondsBetweenLooks = 1;

    /// <summary>Texts that a frame looks through for new characters.</summary>
    private const int MostTexts = 50;

    private readonly HashSet<ModelPicture> known = [];
    private readonly Queue<ModelPicture> models = [];
    private readonly Queue<TextLabel> texts = [];
    private double nextLook;

    /// <summary>Goes on with the next model and the next text: one at a time, so that what is seen already comes first.</summary>
    public void GoOn()
    {
        if (Clock.RealTime >= nextLook && texts.Count == 0)
        {
            nextLook = Clock.RealTime + SecondsBetweenLooks;
            foreach (var scene in Scenes.Loaded)
                for (int i = 0; i < scene.Roots.Count; i++) Look(scene.Roots[i]);
        }
        if (models.TryPeek(out var model) && draw(model) is not null) models.Dequeue();
        for (int i = 0; i < MostTexts && texts.TryDequeue(out var text); i++)
            if (write(text)) break;
    }

    private void Look(SceneObject at)
    {
        for (int i = 0; i < at.Components.Count; i++)
            if (at.Components[i] is Image { Sprite.Look: ModelPicture picture } && known.Add(picture)) models.Enqueue(picture);
            else if (at.Components[i] is TextLabel text && !at.ActiveInScene) texts.Enqueue(text);
        for (int i = 0; i < at.Children.Count; i++) Look(at.Children[i]);
    }
}
