/*
 * Leaves a trail of weakness gas by counting down a cooldown kept on the javelin and spawning a
 * cloud where it is whenever the count runs out.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

[AutoEntityBehaviourDefinition(VanillaProjectileNames.poisonJavelin)]
public class PoisonJavelin(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public const int MAX_COOLDOWN = 3;
    public static readonly VanillaEntityPropertyMeta<int> PROP_GAS_COOLDOWN = new("GasCooldown");

    public override void Update(Entity entity)
    {
        base.Update(entity);
        // Counts before testing: 3 goes to 2, then 1, then spawns at 0 and returns to 3, which
        // makes one cloud every third update. A stored 0 spawns at once.
        var cooldown = GetGasCooldown(entity) - 1;
        if (cooldown <= 0)
        {
            entity.SpawnWithParams(VanillaEffectID.weaknessGas, entity.Position);
            cooldown = MAX_COOLDOWN;
        }
        SetGasCooldown(entity, cooldown);
    }

    public static int GetGasCooldown(Entity entity) => entity.GetBehaviourField(PROP_GAS_COOLDOWN);
    public static void SetGasCooldown(Entity entity, int value) => entity.SetBehaviourField(PROP_GAS_COOLDOWN, value);
}
