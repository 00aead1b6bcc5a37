using System.Numerics;
using Velmora.Art;
using Velmora.Engine;

namespace Velmora.Bench;

/// <summary>
/// Lists every name that the art answers to, with its kind and size. Models are measured in world units (right x up x forward);
/// a part that moves by itself also tells where its origin sits on the whole.
/// </summary>
internal static class NamesReport
{
    public static void Write(string containing)
    {
        Art.Art.Register();
        List(Models.Names, "model", SizeOfModel);
        List(Models.NamesToMeasure, "ground", _ => "made to measure");
        List(ParticleEffects.Names, "effect", name => ParticleEffects.Find(name)!.Model);
        List(Sounds.Names, "sound", _ => "");
        List(Sprites.Names.Except(Models.Names), "sprite", name => $"{Sprites.Get(name).Size.X} x {Sprites.Get(name).Size.Y}");
        List(TextStyles.Names, "text", name => $"{TextStyles.Find(name).Size}");

        void List(IEnumerable<string> names, string kind, Func<string, string> describe)
        {
            foreach (string name in names.Where(name => !name.Contains('@') && name.Contains(containing)).Order(StringComparer.Ordinal))
                Console.WriteLine($"{name,-36} {kind,-6} {describe(name)}");
        }
    }

    private static string SizeOfModel(string name)
    {
        Vector3[] corners = [.. Models.Find(name)!.Vertices.Select(vertex => vertex.Position).DefaultIfEmpty()];
        var size = corners.Aggregate(Vector3.Max) - corners.Aggregate(Vector3.Min);
        string text = $"{size.X:0.0} x {size.Y:0.0} x {size.Z:0.0}";
        return ModelSheet.Seats.TryGetValue(name, out var seat) ? $"{text,-22} at {seat.X:0.0} {seat.Y:0.0} {seat.Z:0.0}" : text;
    }
}
