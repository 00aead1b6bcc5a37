using System.Numerics;
using Velmora.Engine;

namespace Velmora.Art.Tests;

public class ModelTests
{
    /// <summary>The most triangles a model may have, by the first name that fits. What stands around by the hundred must be cheap.</summary>
    private static readonly (string Start, int Triangles)[] Budgets =
    [
        ("ground/", 8000), ("field/", 640), ("produce/box.fine", 520), ("produce/", 260), ("place/", 800), ("production/depot", 6500),
        ("people/tutor", 6000), ("people/", 1500), ("transport/", 2400), ("stage/", 30000), ("", 6000),
    ];

    /// <summary>Little scenes that windows show; none of them stands in the town.</summary>
    private static readonly string[] OnlyPictured = [".patch", "field/meadow", "field/pickers", "field/waterers"];

    /// <summary>Held here, as the engine would make them anew for each test.</summary>
    private static readonly Lazy<(string Name, Mesh Mesh)[]> All =
        new(() => [.. Models.Names.AsParallel().Select(name => (name, Models.Find(name)!))]);

    static ModelTests() => Art.Register();

    private static bool MovesOnItsWhole(string name) => ModelSheet.Seats.ContainsKey(name.Split('@')[0]);

    private static void EveryModel(Func<string, Mesh, string?> fault)
    {
        var faults = All.Value.AsParallel().Select(model => fault(model.Name, model.Mesh) is { } text ? $"{model.Name}: {text}" : null)
            .OfType<string>();
        Assert.True(!faults.Any(), string.Join('\n', faults.Order().Take(30)));
    }

    [Fact]
    public void Every_model_stands_on_the_ground()
    {
        EveryModel((name, mesh) =>
        {
            if (MovesOnItsWhole(name) || name.Contains(".body") || name.Contains("/crane.")
                || name.StartsWith("effect/glint", StringComparison.Ordinal))
                return null;

            // These have their height in the office.
            if (name.EndsWith(".placed", StringComparison.Ordinal)) return null;

            // The counter in front of the chest's room goes down to the window's edge.
            if (name.StartsWith("stage/chestroom", StringComparison.Ordinal)) return null;

            // The board of the dice game lies on an island that floats, or among boats.
            if (name.StartsWith("stage/dice.", StringComparison.Ordinal)) return null;

            // The postcard of a city looks down on floating islands, or into its water.
            if (name.StartsWith("stage/city.", StringComparison.Ordinal)) return null;

            float foot = mesh.Vertices.Min(v => v.Position.Y);
            return foot is > -1 and < .6f ? null : $"its foot is at {foot}";
        });
    }

    [Fact]
    public void Every_surface_faces_outwards()
    {
        EveryModel((_, mesh) =>
        {
            float volume = 0;
            for (int i = 0; i < mesh.Indices.Count; i += 3)
            {
                Vertex a = mesh.Vertices[mesh.Indices[i]], b = mesh.Vertices[mesh.Indices[i + 1]], c = mesh.Vertices[mesh.Indices[i + 2]];
                var outwards = Vector3.Cross(b.Position - a.Position, c.Position - a.Position);
                if (!(Vector3.Dot(outwards, a.Normal + b.Normal + c.Normal) > 0)) return "a triangle runs against its normals";
                volume += Vector3.Dot(outwards, a.Position);
            }
            return volume > 0 || mesh.Triangles == 0 ? null : "it is inside out";
        });
    }

    [Fact]
    public void Every_model_keeps_to_its_budget_of_triangles()
    {
        EveryModel((name, mesh) =>
        {
            bool isOnlyPictured = OnlyPictured.Any(name.Contains);
            int most = Budgets.First(b => name.StartsWith(b.Start, StringComparison.Ordinal) && (!isOnlyPictured || b.Start == "")).Triangles;
            return (mesh.Triangles > 0 || MovesOnItsWhole(name)) && mesh.Triangles <= most ? null : $"{mesh.Triangles} triangles, at most {most}";
        });
    }

    [Fact]
    public void A_machine_is_its_body_and_its_moving_parts()
    {
        foreach (var (part, seat) in ModelSheet.Seats)
        {
            var whole = Models.Find(part[..part.LastIndexOf('.')])!;
            var places = whole.Vertices.Select(v => v.Position).ToArray();
            Assert.True(Models.Find(part)!.Vertices.Any(v => places.Any(p => Vector3.Distance(p, v.Position + seat) < .01f)),
                $"{part} is not on its whole");
        }
    }

    [Fact]
    public void The_scene_on_the_table_names_only_models_that_exist() =>
        Assert.All(TableScene.Placements, thing => Assert.Contains(thing.Model, Models.Names));

    [Theory]
    [InlineData("park", false)]
    [InlineData("space", true)]
    public void A_building_is_pictured_in_the_colours_of_its_own_town(string theme, bool hasFactory)
    {
        foreach (string building in (string[])["warehouse/hall", "workshop/hall", "stage/investor"])
            Assert.Equal(hasFactory, Sprites.Find($"{building}@{theme}") != Sprites.Find(building));
    }
}
