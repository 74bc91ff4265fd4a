namespace Lumo.Engine.Callbacks;

public static partial class LevelCallbacks
{
    /// <summary>The velocity is that of the moment of contact.</summary>
    public record struct PostEntityContactGroundParams(Entity entity, Vector3 velocity);

    public record struct PreEntityCollisionParams(EntityCollision collision);

    /// <summary>The state is 0 when entering, 1 while staying, 2 when leaving.</summary>
    public record struct PostEntityCollisionParams(EntityCollision collision, int state);

    public record struct EntityDeathParams(Entity entity, DeathInfo deathInfo);

    /// <summary>There is no <c>info</c> when armor is equipped or removed.</summary>
    public record struct ArmorParams(Entity entity, NamespaceID slot, Armor armor, ArmorDestroyInfo? info = null);

    public record struct PostArmorDestroyParams(Entity entity, NamespaceID slot, Armor armor, ArmorDestroyInfo info);

    public record struct PostWaveParams(LevelEngine level, int wave);

    public record struct PostGameOverParams(LevelEngine level, int type, Entity? killer, string? message);
}
