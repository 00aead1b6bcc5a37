/*
 * Checks how BlockPlan.For divides standing things into blocks: which blocks change when a
 * building is added, and that the hash of a block depends on its surroundings and light but not on
 * where it lies.
 */
using System.Numerics;

namespace Velmora.Engine.Desktop.Tests;

public class BlockPlanTests
{
    private static readonly SceneryKey Town = new(new Look(Quaternion.Identity), 0, uint.MaxValue, 1);
    private static readonly Shape House = new("house", TestModels.Box(10, 10, 10, Vector3.One));
    private static readonly Shape Ground = new("ground", TestModels.Box(600, 1, 600, Vector3.One));

    private static Standing At(Shape shape, float x, float z) => new(shape, Matrix4x4.CreateTranslation(x, 0, z), Colour.White, "", 0);

    [Fact]
    public void A_new_building_touches_only_the_blocks_it_can_shade()
    {
        var before = BlockPlan.For([At(Ground, 0, 0), At(House, 0, 0), At(House, 60, 0), At(House, 300, 0)], Town).Blocks;
        var after = BlockPlan.For([At(Ground, 0, 0), At(House, 0, 0), At(House, 60, 0), At(House, 300, 0), At(House, 20, 0)], Town).Blocks;
        // A block is touched when it was not there before or is no longer the same. The house at
        // 300 is far from the new one, so its block must not turn up.
        var touched = after.Where(block => !before.TryGetValue(block.Key, out var old) || !old.IsSameAs(block.Value)).Select(block => block.Key);
        Assert.Equal([(0, 0), (1, 0)], touched.Order());
    }

    [Fact]
    public void Equal_surroundings_have_an_equal_hash_wherever_they_lie_and_in_whatever_order_they_came()
    {
        // The second pair is the first one moved by 300 and in the other order: 5 and -15 become
        // 305 and 285. Blocks 0 and 5 therefore see the same around them.
        var plan = BlockPlan.For([At(House, 5, 5), At(House, -15, 5), At(House, 285, 5), At(House, 305, 5)], Town).Blocks;
        Assert.Equal(plan[(0, 0)].Hash(), plan[(5, 0)].Hash());
        Assert.NotEqual(plan[(0, 0)].Hash(), (plan[(0, 0)] with { Lighting = new Lighting(new Light { SunStrength = .5f }) }).Hash());
    }
}
