/*
 * Compares src/Art/names.txt with the names that the art registers, in both directions. Five tests
 * build the lines that ought to be there and pass them to Holds, which looks each up in the list
 * and shows the missing ones. The last test goes the other way and looks up each listed name in
 * the registry of its kind. Names with an '@' are left out of the lists of models, grounds,
 * sprites and text styles.
 */
using System.Globalization;
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Art.Tests;

public class NamesTests
{
    /// <summary>
    /// The registries are asked for names in every test, so they are filled once before the first
    /// one runs.
    /// </summary>
    static NamesTests() => Art.Register();

    /// <summary>A missing or wrong line fails the test with the right one, to be copied into the list.</summary>
    [Fact]
    public void The_list_of_names_holds_every_model_with_its_size() =>
        Holds(Models.Names.Where(name => !name.Contains('@')).Order(StringComparer.Ordinal).Select(Line));

    [Fact]
    public void The_list_of_names_holds_every_piece_of_ground() =>
        Holds(Models.NamesToMeasure.Where(name => !name.Contains('@')).Order(StringComparer.Ordinal).Select(name => $"{name,-36} ground made to measure"));

    /// <summary>
    /// The line includes the model that the effect sends out, so changing it calls for a new line
    /// as well.
    /// </summary>
    [Fact]
    public void The_list_of_names_holds_every_effect_with_what_it_sends_out() =>
        Holds(ParticleEffects.Names.Order(StringComparer.Ordinal).Select(name => $"{name,-36} effect {ParticleEffects.Find(name)!.Model}"));

    [Fact]
    public void The_list_of_names_holds_every_sound_with_its_seconds() =>
        Holds(GameSounds.Effects.Select(effect => Line(effect.Name, effect.Seconds, effect.Type.ToString()))
            .Concat(GameSounds.Tunes.Select(item => Line(item.Name, item.Tune.Seconds, "Music"))).Order(StringComparer.Ordinal));

    /// <summary>
    /// A sprite that shares its name with a model is left out, as the list holds it as a model
    /// already.
    /// </summary>
    [Fact]
    public void The_list_of_names_holds_every_part_of_the_interface() =>
        Holds(Sprites.Names.Except(Models.Names).Where(name => !name.Contains('@')).Order(StringComparer.Ordinal).Select(name => Line(Sprites.Find(name)!))
            .Concat(TextStyles.Names.Where(name => !name.Contains('@')).Order(StringComparer.Ordinal).Select(name => Line(TextStyles.Find(name)))));

    [Fact]
    public void The_list_of_names_holds_nothing_that_is_gone()
    {
        // The keys are the second word of a line, as the tests above write it. A line with any
        // other word there fails with a missing key.
        var known = new Dictionary<string, IReadOnlyCollection<string>>
        {
            ["model"] = Models.Names, ["ground"] = Models.NamesToMeasure, ["effect"] = ParticleEffects.Names, ["sound"] = Sounds.Names, ["plate"] = Sprites.Names, ["icon"] = Sprites.Names, ["text"] = TextStyles.Names,
        };
        // Lines of fewer than three words, and those whose first word is a lone "#", count as
        // remarks. Sizes and seconds are not looked at here.
        Assert.All(File.ReadLines(ListPath()).Select(line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries)).Where(cells => cells.Length > 2 && cells[0] != "#"),
            cells => Assert.Contains(cells[0], known[cells[1]]));
    }

    /// <summary>
    /// Neither the order of the list nor the width of its columns matters, as both sides go through
    /// Cells. The message keeps the padded form, ready for copying.
    /// </summary>
    private static void Holds(IEnumerable<string> lines)
    {
        var listed = File.ReadLines(ListPath()).Select(Cells).ToHashSet();
        var missing = lines.Where(line => !listed.Contains(Cells(line)));
        Assert.True(!missing.Any(), "names.txt lacks:\n" + string.Join('\n', missing));
    }

    private static string Line(Sprite sprite) =>
        string.Create(CultureInfo.InvariantCulture, $"{sprite.Name,-36} {(sprite.Look is Plate ? "plate" : "icon"),-6} {sprite.Size.X} x {sprite.Size.Y}");

    private static string Line(TextStyle style) => string.Create(CultureInfo.InvariantCulture, $"{style.Name,-36} text   {style.Size}");

    /// <summary>
    /// The invariant culture keeps the decimal point on every machine. 1.5 seconds become "1.50 s",
    /// and a change that rounding hides needs no new line.
    /// </summary>
    private static string Line(string sound, double seconds, string type) =>
        string.Create(CultureInfo.InvariantCulture, $"{sound,-36} sound  {seconds,6:0.00} s  {type}");

    private static string Line(string name)
    {
        var mesh = Models.Find(name)!;
        // Both corners start at the opposite extreme, so the first vertex replaces them. Vertices
        // from (-1, 0, -2) to (1, 3, 2) give "2.0 x 3.0 x 4.0".
        Vector3 low = mesh.Vertices.Aggregate(new Vector3(float.MaxValue), (v, p) => Vector3.Min(v, p.Position));
        Vector3 high = mesh.Vertices.Aggregate(new Vector3(float.MinValue), (v, p) => Vector3.Max(v, p.Position)), size = high - low;
        string line = string.Create(CultureInfo.InvariantCulture, $"{name,-36} model  {size.X:0.0} x {size.Y:0.0} x {size.Z:0.0}");
        // A moving part also states its seat, the offset that takes it to its place on the whole
        // machine.
        return ModelSheet.Seats.TryGetValue(name, out var at)
            ? string.Create(CultureInfo.InvariantCulture, $"{line,-66} at {at.X:0.0} {at.Y:0.0} {at.Z:0.0}") : line;
    }

    private static string Cells(string line) => string.Join(' ', line.Split(' ', StringSplitOptions.RemoveEmptyEntries));

    private static string ListPath()
    {
        // Climbs from the folder of the built tests to the one with the solution, so the list is
        // read from the sources. The tests must therefore run from somewhere below that folder.
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "Velmora.slnx"))) folder = folder.Parent!;
        return Path.Combine(folder.FullName, "src", "Art", "names.txt");
    }
}
