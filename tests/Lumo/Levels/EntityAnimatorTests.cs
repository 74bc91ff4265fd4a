using Lumo.Levels.Parts;
using Lumo.Platform.Animation;

namespace Lumo.Tests.Levels;

public class EntityAnimatorTests
{
    // Whoever wants none moved still has to see who rises from the ground.
    [Theory]
    [InlineData(0.25f, new[] { 3, 6, 9, 2 })]
    [InlineData(0, new[] { 1, 2, 3, 4 })]
    public void Each_animator_gets_its_turn(float share, int[] starts)
    {
        var all = Enumerable.Range(0, 10).Select(_ => new AnimatorUpdateData(new Animator(), 1)).ToArray();
        var index = 0;
        Assert.Equal(starts, starts.Select(_ => index = LawnEntities.UpdateEntityAnimators(all, index, 0.1f, 1, share)).ToArray());
    }
}
