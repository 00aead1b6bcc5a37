using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>What a place consists of: its light, its ground, and the blocks that are lit one by one.</summary>
internal sealed record BlockPlan(Lighting Lighting, Standing[] Flat, Dictionary<(int X, int Z), BlockContent> Blocks)
{
    /// <summary>What stands in a block, what throws its shadow there, and the ground that both can reach.</summary>
    private sealed class Draft(Box area)
    {
        public readonly List<Standing> Own = [], Around = [];
        public Box Area = area;
    }

    /// <summary>Divides a place into blocks and finds out what each one's light depends on. Most models decide about the light.</summary>
    public static BlockPlan For(Standing[] models, SceneryKey key)
    {
        string light = models.CountBy(model => model.Light).OrderByDescending(share => share.Value).FirstOrDefault().Key ?? "";
        var lighting = new Lighting(Lights.Find(light));
        return new BlockPlan(lighting, [.. models.Where(model => model.Shape.IsFlat)], Divide(models, lighting, key));
    }

    private static Dictionary<(int X, int Z), BlockContent> Divide(Standing[] models, Lighting lighting, SceneryKey key)
    {
        float side = BlockBake.Side * key.Grain;
        var drafts = new Dictionary<(int X, int Z), Draft>();
        foreach (var model in models)
        {
            if (model.Shape.IsFlat) continue;
            foreach (var cell in CellsUnder(Influence(model), side)) DraftOf(cell);
            var own = DraftOf(CellOf(model.Box.Middle, side));
            own.Own.Add(model);
            own.Area = own.Area.With(model.Box);
        }
        foreach (var model in models)
        {
            var influence = Influence(model);
            var (home, edge) = (CellOf(model.Box.Middle, side), new Vector3(side));
            // What stands in a block may reach out of it, so the neighbours are asked too.
            foreach (var cell in CellsUnder(new Box(influence.Low - edge, influence.High + edge), side))
            {
                bool isOwn = cell == home && !model.Shape.IsFlat;
                if (!isOwn && drafts.TryGetValue(cell, out var draft) && influence.MeetsFromAbove(draft.Area)) draft.Around.Add(model);
            }
        }
        return drafts.AsParallel().Select(draft =>
        {
            var middle = MiddleOf(draft.Key, key);
            return (draft.Key, new BlockContent(Stand(draft.Value.Own, middle), Stand(draft.Value.Around, middle), lighting, key.Look, key.Grain));
        }).ToDictionary();

        Draft DraftOf((int, int) cell)
        {
            if (!drafts.TryGetValue(cell, out var draft))
            {
                var (middle, half) = (MiddleOf(cell, key), new Vector3(side / 2));
                drafts[cell] = draft = new Draft(new Box(middle - half, middle + half));
            }
            return draft;
        }
    }

    public static Vector3 MiddleOf((int X, int Z) cell, SceneryKey key) =>
        new Vector3(cell.X, 0, cell.Z) * (BlockBake.Side * key.Grain) + new Vector3(0, Standing.HeightOf(key.Level), 0);

    public static (int X, int Z) CellOf(Vector3 point, float side) => ((int)MathF.Round(point.X / side), (int)MathF.Round(point.Z / side));

    private static Box Influence(Standing model) => model.Shape.Influence(model.Box);

    private static IEnumerable<(int, int)> CellsUnder(Box box, float side)
    {
        var (low, high) = (CellOf(box.Low, side), CellOf(box.High, side));
        for (int x = low.X; x <= high.X; x++)
            for (int z = low.Z; z <= high.Z; z++) yield return (x, z);
    }

    /// <summary>Always in the same order, so that equal content has an equal hash.</summary>
    private static Stood[] Stand(List<Standing> models, Vector3 middle) =>
    [
        .. models.Select(model => new Stood(model.Shape, model.Place * Matrix4x4.CreateTranslation(-middle), model.Tint))
            .OrderBy(stood => stood.Shape.Model, StringComparer.Ordinal).ThenBy(stood => stood.Place.M41).ThenBy(stood => stood.Place.M43),
    ];
}
