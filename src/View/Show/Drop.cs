using System.Collections;
using Lumo.Foundation.Timing;
using Lumo.Platform.Scenes;

namespace Lumo.View.Show;

/// <summary>Energy that jumps onto the lawn, waits there, and flies into the purse.</summary>
public sealed class Drop : Component
{
    private const float Gravity = 9;

    public int Worth { get; set; } = 25;

    protected override void OnStart() => Run(Live());

    private IEnumerator Live()
    {
        var ground = Object.Position.Y - 0.12f;
        var speed = new Vector3(0.3f + Random.Shared.NextSingle() * 0.5f, 3, 0);
        for (var jumps = 0; jumps < 3;)
        {
            yield return null;
            speed += Vector3.Down * (Gravity * Tree.DeltaTime);
            Object.Position += speed * Tree.DeltaTime;
            if (Object.Position.Y > ground || speed.Y > 0)
                continue;
            speed = new(speed.X * 0.5f, speed.Y * -0.4f, 0);
            jumps++;
        }
        yield return new WaitSeconds(3);
        if (Object.GetInParents<Battle>()?.Purse is not { } purse)
            yield break;
        var (start, size) = (Object.Position, Object.LocalScale);
        for (var way = 0f; way < 1; way += Tree.DeltaTime / 0.8f)
        {
            var eased = way * way * (3 - 2 * way);
            Object.Position = start + (purse.Place - start) * eased;
            Object.LocalScale = size * (1 - 0.5f * eased);
            yield return null;
        }
        purse.Add(Worth);
        Object.Destroy();
    }
}
