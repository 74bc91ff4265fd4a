/*
 * Turns a detonating bomb into a hole. Explode chooses by the evoked state between a black hole
 * that does damage and an annihilation field; both ways meet in Open, which sets the range, spawns
 * the hole and the blast, and announces the detonation. The bomb itself is not removed here.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter4;

/// <summary>Its explosion leaves a hole that pulls everybody in. Evoked, the hole leaves nothing.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.blackHoleBomb)]
public class BlackHoleBomb(string nsp, string name) : ContraptionBehaviour(nsp, name), IExplodeContraptionBehaviour
{
    // The almanac reckons with it, too.
    private const float DAMAGE_PER_HIT = 0.01f;

    /// <summary>
    /// The interface wants no result, so the hole that the static method returns is dropped.
    /// </summary>
    void IExplodeContraptionBehaviour.Explode(Entity contraption, float range, float damage) => Explode(contraption, range, damage);

    public static Entity? Explode(Entity entity, float range, float damage) =>
        entity.IsEvoked() ? ExplodeEvoked(entity, range) : ExplodeNotEvoked(entity, range, damage);

    public static Entity? ExplodeNotEvoked(Entity entity, float range, float damage)
    {
        var param = entity.GetSpawnParams();
        // The hole hits again and again, so each hit gets a hundredth: 1800 becomes 18.
        param.SetProperty(VanillaEntityProps.DAMAGE, damage * DAMAGE_PER_HIT);
        return Open(entity, VanillaEffectID.blackhole, range, param);
    }

    /// <summary>
    /// The damage is not handed on; the field gets only its range.
    /// </summary>
    public static Entity? ExplodeEvoked(Entity entity, float range) =>
        Open(entity, VanillaEffectID.annihilationField, range, entity.GetSpawnParams());

    private static Entity? Open(Entity entity, NamespaceID hole, float range, SpawnParams param)
    {
        param.SetProperty(VanillaEntityProps.RANGE, range);
        var effect = entity.Spawn(hole, entity.GetCenter(), param);
        Explosion.Spawn(entity, entity.GetCenter(), range);
        entity.PlaySound(VanillaSoundID.explosion);
        entity.PlaySound(VanillaSoundID.gravitation);
        entity.Level.ShakeScreen(10, 0, 15);
        // Listeners are filtered by the bomb's definition id and are called even if the hole could
        // not be spawned.
        entity.Level.Triggers.RunCallbackFiltered(VanillaLevelCallbacks.POST_CONTRAPTION_DETONATE, new(entity), entity.GetDefinitionID());
        return effect;
    }
}
