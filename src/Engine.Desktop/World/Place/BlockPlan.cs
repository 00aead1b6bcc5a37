using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>Divides a place into blocks and finds out what each one's light depends on.</summary>
internal static class BlockPlan
{
    /// <summary>A thing throws its shadow, and takes some of the sky, this many times its height away. What lies flat throws none.</summary>
    private const float ShadowReach = 1.2f;

    public static Dictionary<(int X, int Z), BlockContent> Divide(IReadOnlyCollection<Standing> models, Lighting lighting, SceneryKey key)
    {
        float side = BlockBake.Side * key.Grain;
        var solid = models.Where(model => !model.Shape.IsFlat).ToArray();
        var own = solid.ToLookup(model => CellOf(model.Box.Middle, side));
        var cells = solid.SelectMany(model => CellsUnder(Influence(model), side)).ToHashSet();
        var plan = new Dictionary<(int X, int Z), BlockContent>();
        foreach (var cell in cells)
        {
            var middle = MiddleOf(cell, key);
            var half = new Vector3(side / 2);
            var area = own[cell].Aggregate(new Box(middle - half, middle + half), (box, model) => box.With(model.Box));
            var around = models.Where(model => (model.Shape.IsFlat || CellOf(model.Box.Middle, side) != cell) && Influence(model).MeetsFromAbove(area));
            plan[cell] = new BlockContent(Stand(own[cell], middle), Stand(around, middle), lighting, key.Look, key.Grain);
        }
        return plan;
    }

    public static Vector3 MiddleOf((int X, int Z) cell, SceneryKey key) =>
        new Vector3(cell.X, 0, cell.Z) * (BlockBake.Side * key.Grain) + new Vector3(0, Standing.HeightOf(key.Level), 0);

    public static (int X, int Z) CellOf(Vector3 point, float side) => ((int)MathF.Round(point.X / side), (int)MathF.Round(point.Z / side));

    private static Box Influence(Standing model)
    {
        var reach = new Vector3(model.Box.Size.Y * ShadowReach);
        return new Box(model.Box.Low - reach, model.Box.High + reach);
    }

    private static IEnumerable<(int, int)> CellsUnder(Box box, float side)
    {
        var (low, high) = (CellOf(box.Low, side), CellOf(box.High, side));
        for (int x = low.X; x <= high.X; x++)
            for (int z = low.Z; z <= high.Z; z++) yield return (x, z);
    }

    /// <summary>Always in the same order, so that equal content has an equal hash.</summary>
    private static Stood[] Stand(IEnumerable<Standing> models, Vector3 middle) =>
    [
        .. models.Select(model => new Stood(model.Shape, model.Place * Matrix4x4.CreateTranslation(-middle), model.Tint))
            .OrderBy(stood => stood.Shape.Model, StringComparer.Ordinal).ThenBy(stood => stood.Place.M41).ThenBy(stood => stood.Place.M43),
    ];
}
