using Lumo.Platform.Scenes;

namespace Lumo.Platform.Tests.Scenes;

public class PoolTests
{
    [Fact]
    public void Hands_out_what_lies_idle_and_still_exists()
    {
        var log = new List<string>();
        var made = 0;
        var pool = new Pool<SceneObject>(() => new($"bar{made++}"), b => log.Add($"take {b}"), b => log.Add($"give {b}"), b => log.Add($"drop {b}"), most: 2);
        var (first, second, third) = (pool.Take(), pool.Take(), pool.Take());
        pool.Give(first);
        pool.Give(second);
        Assert.Throws<InvalidOperationException>(() => pool.Give(first));
        pool.Give(third);
        second.Destroy();
        Assert.Same(first, pool.Take());
        Assert.Equal("take bar0, take bar1, take bar2, give bar0, give bar1, give bar2, drop bar2, take bar0", string.Join(", ", log));
    }
}
