/*
 * Checks that OwnMaterial gives a view a material nobody else sees: neither the shared one nor
 * that of the view it was copied from, even when that one already had its own.
 */
namespace Velmora.Engine.Tests;

public class ModelViewTests
{
    [Fact]
    public void A_copy_that_asks_for_a_material_of_its_own_leaves_the_others_alone()
    {
        var shared = new Material("tank") { ["_Full"] = .5f };
        var template = new SceneObject("tank");
        var first = (ModelView)template.Add(new ModelView { Material = shared });
        first.OwnMaterial["_Full"] = .75f;
        var second = SceneObject.Copy(first);

        second.OwnMaterial["_Full"] = 1;

        Assert.Equal((.5f, .75f, 1f), (shared["_Full"], first.OwnMaterial["_Full"], second.OwnMaterial["_Full"]));
        second.Object.Destroy();
    }
}
