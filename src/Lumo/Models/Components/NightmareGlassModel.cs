/*
 * Keeps the place, turn and scale of each shard in a model property. Init records them from the
 * scene, Break gives them speeds, logic ticks add those speeds, and frames copy the result back to
 * the shards. Init must run before Break, which changes the recorded entries.
 */
using Lumo.Platform.Scenes;

namespace Lumo.Models.Components;

/// <summary>A pane that shatters.</summary>
public sealed class NightmareGlassModel : ModelComponent
{
    private const string INFOS = "Infos";
    private const float SPEED = 0.2f;
    private const float SHRINK = -1f / 60;

    public List<SceneObject> shards = [];

    /// <summary>Degrees for each tick.</summary>
    public float maxRotationSpeed = 30;

    private NightmareGlassShardInfo?[] Infos => Model?.GetProperty<NightmareGlassShardInfo?[]>(INFOS) ?? [];

    public override void Init() => Model!.SetProperty(INFOS, shards.Select(static shard => new NightmareGlassShardInfo
    {
        position = shard.LocalPosition,
        rotation = shard.Angles,
        scale = shard.LocalScale,
    }).ToArray());

    public override void OnTrigger(string name)
    {
        if (name != "Break")
            return;
        var rng = Model!.GetRNG();
        foreach (var info in Infos.OfType<NightmareGlassShardInfo>())
        {
            // Shards fly away from the local origin, and faster the further out they lie: one at
            // (1, 0.5, 0) moves (0.2, 0.1, 0) each tick.
            info.velocity = info.position * SPEED;
            info.angularSpeed = new Vector3(Draw(), Draw(), Draw());
            // A shard of scale 1 shrinks to nothing in 60 ticks.
            info.scaleSpeed = new Vector3(SHRINK, SHRINK, SHRINK);
        }

        float Draw() => rng.Next(-maxRotationSpeed, maxRotationSpeed);
    }

    public override void UpdateLogic()
    {
        foreach (var info in Infos)
        {
            if (info is null)
                continue;
            info.position += info.velocity;
            info.rotation += info.angularSpeed;
            info.scale += info.scaleSpeed;
        }
    }

    public override void UpdateFrame(float deltaTime)
    {
        var infos = Infos;
        // Entries and shards are matched by index, so the list's order must fit the recorded one.
        for (var i = 0; i < Math.Min(shards.Count, infos.Length); i++)
        {
            if (infos[i] is not { } info)
                continue;
            shards[i].LocalPosition = info.position;
            shards[i].Angles = info.rotation;
            shards[i].LocalScale = info.scale;
        }
    }
}
