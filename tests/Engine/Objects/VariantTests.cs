/*
 * Checks that a ModelView draws the variant of its model that Variant.Current names, or the plain
 * model when that is empty.
 */
namespace Velmora.Engine.Tests;

public class VariantTests
{
    [Fact]
    public void What_appears_in_a_place_takes_its_variant_unless_it_names_one()
    {
        using var host = new TestHost();
        var template = new SceneObject("template");
        template.Add(new ModelView { Model = "tree" });
        // Copies the template anew on each call, so every view appears under the variant set just
        // before.
        string Shown() => SceneObject.Copy(template).Get<ModelView>()!.Drawn;

        Variant.Current = "space";
        Assert.Equal("tree@space", Shown());
        Assert.Equal("tree@park", Variant.Of("tree@park"));

        Variant.Current = "sky";
        Assert.Equal("tree@sky", Shown());

        Variant.Current = "";
        Assert.Equal("tree", Shown());
    }
}
