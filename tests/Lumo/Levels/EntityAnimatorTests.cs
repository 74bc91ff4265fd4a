using Lumo.Levels.Parts;
using Lumo.Platform.Animation;

namespace Lumo.Tests.Levels;

public class EntityAnimatorTests
{
    [Fact]
    public void Each_animator_gets_its_turn()
    {
        var all = Enumerable.Range(0, 10).Select(_ => new AnimatorUpdateData(new Animator(), 1)).ToArray();
        var index = 0;
        int[] starts = [.. Enumerable.Range(0, 4).Select(_ => index = LawnEntities.UpdateEntityAnimators(all, index, 0.1f, 1, 0.25f))];
        Assert.Equal([3, 6, 9, 2], starts);
        Assert.All(all, data => Assert.False(data.animator.Enabled));
    }
}
