/*
 * Gives a cloud its looping sound, its size on the model and a last phase in which it counts as
 * disappearing. That phase isn't stored but read from the timeout, and Disappear enters it early
 * by lowering the timeout. MummyGas relies on this to stop acting once it has been ignited.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>A cloud that thins out at the end of its time.</summary>
[AutoEntityBehaviourDefinition("gas")]
public class GasBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public static readonly VanillaEntityPropertyMeta<float> PROP_DISAPPEAR_TIMEOUT = new("disappear_timeout", 1f);

    /// <summary>
    /// Shared with MummyGas, which adds these bits to both of its collision masks.
    /// </summary>
    internal const int COLLISION_MASK =
        EntityCollisionHelper.MASK_VULNERABLE | EntityCollisionHelper.MASK_PROJECTILE | EntityCollisionHelper.MASK_EFFECT;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.Level.AddLoopSoundEntity(VanillaSoundID.poisonGas, entity.ID);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        entity.SetModelProperty("Size", entity.GetScaledSize());
        entity.SetModelProperty("Stopped", IsDisappearing(entity));
    }

    /// <summary>It begins to thin out now, but lives no longer than it would have.</summary>
    public static void Disappear(Entity entity) => entity.Timeout = Math.Min(entity.Timeout, GetDisappearTimeoutTicks(entity));

    /// <summary>
    /// The limit itself counts, so this is true right after Disappear has set the timeout to
    /// exactly that many ticks.
    /// </summary>
    public static bool IsDisappearing(Entity entity) => entity.Timeout <= GetDisappearTimeoutTicks(entity);
    /// <summary>
    /// The field holds seconds, 1 by default, while the timeout counts ticks.
    /// </summary>
    public static int GetDisappearTimeoutTicks(Entity entity) => Ticks.FromSeconds(GetDisappearTimeoutSeconds(entity));
    public static float GetDisappearTimeoutSeconds(Entity entity) => entity.GetBehaviourField(PROP_DISAPPEAR_TIMEOUT);
    public static void SetDisappearTimeoutSeconds(Entity entity, float value) => entity.SetBehaviourField(PROP_DISAPPEAR_TIMEOUT, value);
}
