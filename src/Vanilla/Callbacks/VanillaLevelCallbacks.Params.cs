namespace Lumo.Vanilla.Callbacks;

// The records are copied into each trigger; what they point at is shared, so a trigger may change the damage itself.
public static partial class VanillaLevelCallbacks
{
    public record struct PreTakeDamageParams(DamageInput input, DamageOutput output);
    public record struct PostTakeDamageParams(DamageOutput output);
    public record struct PreBodyTakeDamageParams(DamageInput input, BodyDamageResult output);
    public record struct PostBodyTakeDamageParams(BodyDamageResult output);
    public record struct PreArmorTakeDamageParams(DamageInput input, Armor armor, ArmorDamageResult result);
    public record struct PostArmorTakeDamageParams(ArmorDamageResult result);
    public record struct PreHealParams(HealInput input);
    public record struct PostHealParams(HealOutput output);
    public record struct PreApplyStatusEffectParams(Entity entity, BuffDefinition buffDefinition, ILevelSourceReference? source);
    public record struct PostApplyStatusEffectParams(Entity entity, Buff buff, ILevelSourceReference? source);
    public record struct PreRemoveStatusEffectParams(Entity entity, BuffDefinition buffDefinition, ILevelSourceReference? source);
    public record struct PostRemoveStatusEffectParams(Entity entity, BuffDefinition buffDefinition, ILevelSourceReference? source);
    public record struct ContraptionSacrificeValueParams(Entity entity, Entity soulFurnace);
    public record struct ContraptionSacrificeParams(Entity entity, Entity soulFurnace, int fuel);
    public record struct WaterInteractionParams(Entity entity, int action);
    public record struct EnemyMeleeAttackParams(Entity enemy, Entity target, float amount);
    public record struct PreProjectileHitParams(ProjectileHitInput hit, DamageInput damage);
    public record struct PostProjectileHitParams(ProjectileHitOutput hit, DamageOutput damage);
}
