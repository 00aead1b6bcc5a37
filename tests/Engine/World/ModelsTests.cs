/*
 * Checks that Models hands out the same mesh while somebody holds it and makes a new one once it
 * has been collected.
 */
using System.Runtime.CompilerServices;

namespace Velmora.Engine.Tests;

public class ModelsTests
{
    [Fact]
    public void A_model_stays_as_long_as_somebody_has_it()
    {
        int made = 0;
        Models.Add("seen only once", () =>
        {
            made++;
            return new Mesh();
        });

        Use();
        Assert.Equal(1, made);
        GC.Collect();
        Use();
        Assert.Equal(2, made);

        // A method of its own, so that nothing here still holds the mesh.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static void Use()
        {
            var mesh = Models.Find("seen only once");
            // Only `mesh` holds it through this collection; the comparison below keeps that
            // reference alive.
            GC.Collect();
            Assert.Same(mesh, Models.Find("seen only once"));
        }
    }
}
