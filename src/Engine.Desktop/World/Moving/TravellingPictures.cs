using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>
/// Pictures of models that keep their shape: one for each heading, shared by all that look alike. A heading gets its picture when it
/// lasts; what is just turning is better drawn anew.
/// </summary>
internal sealed class TravellingPictures(ModelPages pages, LitModels lights, int mostEachFrame)
{
    /// <summary>Frames in a row in which a picture has to be wanted before it is drawn.</summary>
    private const int Patience = 4;

    private readonly record struct Key(Shape Shape, int Heading, Colour Tint, Lighting Lighting);

    /// <summary>A picture and the scale of the view it was drawn for; without light there is none, only since when it has been wanted.</summary>
    private readonly record struct Entry(ModelCell Cell, LitModel? Light, float Scale, long WantedSince, long WantedLast)
    {
        /// <summary>Smaller models share the picture of the largest.</summary>
        public bool IsSharp(float density, float scale) => Scale == scale && Cell.IsSharp(MathF.Max(density, Cell.Density));
    }

    private readonly Dictionary<Key, Entry> _all = [];
    private int _left;

    /// <summary>In this frame no picture was found that is too coarse.</summary>
    public bool AreSharp { get; private set; }

    public void BeginFrame() => (_left, AreSharp) = (Host.IsWorldCovered ? int.MaxValue : mostEachFrame, true);

    public void Forget() => _all.Clear();

    /// <summary>The picture for a model's heading; null while there is none.</summary>
    /// <param name="atOnce">Nothing else can stand in for it, so it does not wait until the heading lasts.</param>
    public PlacedCell? Find(in MovingModel model, StillPicture still, List<ModelOrder> orders, bool atOnce = false)
    {
        var key = new Key(model.Shape, model.Heading(model.Shape.Headings), model.Tint, still.Scenery.Lighting);
        var entry = _all.GetValueOrDefault(key);
        if (entry.Light is null || !pages.Holds(entry.Cell))
        {
            // Without the picture that all of them had, each would be drawn alone.
            bool wasThere = entry.Light is not null && pages.HasJustLost(entry.Cell);
            if (wasThere) _left++;
            long since = entry.WantedLast >= pages.Frame - 1 ? entry.WantedSince : pages.Frame;
            _all[key] = entry = new Entry(default, null, 0, since, pages.Frame);
            if ((!atOnce && !wasThere && !Host.IsWorldCovered && pages.Frame - since < Patience) || !Draw(key, model, still, orders, ref entry))
                return null;
        }
        else if (!still.IsZooming && !entry.IsSharp(Density(model, still), still.Scale)) AreSharp &= Draw(key, model, still, orders, ref entry);
        return Place(model, still, entry);
    }

    /// <summary>The picture of the nearest heading that has one.</summary>
    public PlacedCell? FindNear(in MovingModel model, StillPicture still)
    {
        int headings = model.Shape.Headings, wanted = model.Heading(headings);
        for (int away = 1; away <= headings / 2; away++)
            foreach (int heading in (ReadOnlySpan<int>)[wanted + away, wanted - away + headings])
            {
                var entry = _all.GetValueOrDefault(new Key(model.Shape, heading % headings, model.Tint, still.Scenery.Lighting));
                if (entry.Light is not null && pages.Holds(entry.Cell)) return Place(model, still, entry);
            }
        return null;
    }

    private bool Draw(Key key, in MovingModel model, StillPicture still, List<ModelOrder> orders, ref Entry entry)
    {
        if (_left == 0 || lights.Find(model, key.Lighting) is not { } light) return false;
        var turn = Matrix4x4.CreateRotationY(key.Heading * MathF.Tau / key.Shape.Headings);
        var (low, high) = key.Shape.Outline(still.Scenery.Key.Look, turn);
        if (pages.Place(low, high, Density(model, still)) is not { } cell) return false;
        _left--;
        orders.Add(new ModelOrder(cell, key.Shape, light, MaterialLook.Plain with { Tint = key.Tint }, turn));
        _all[key] = entry = new Entry(cell, light, still.Scale, 0, 0);
        return true;
    }

    private static float Density(in MovingModel model, StillPicture still) => still.Scale * MathF.Max(model.Size.X, model.LeastSize);

    private static PlacedCell Place(in MovingModel model, StillPicture still, in Entry entry)
    {
        var (size, stretch) = (model.Size, still.Scale / entry.Cell.Density);
        return new PlacedCell(entry.Cell, size * stretch, entry.Light!);
    }
}
