/*
 * Starts a spin when an enemy touches it or when it is evoked. PostCollision begins the spin and
 * drags the enemy that set it off, while OnEvoke adds a further buff and starts the spin without
 * choosing anyone. VortexHopperSpinBuff marks the spinning state, and as long as it is present
 * neither way can start another spin.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter2;

/// <summary>Drags everybody in the water around it down with itself.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.vortexHopper)]
public class VortexHopper(string nsp, string name) : ContraptionBehaviour(nsp, name)
{
    private const float MODEL_RANGE = 120;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        // Adds the enemy bit and keeps the others, so that hostile enemies can collide with the
        // hopper.
        entity.CollisionMaskHostile |= EntityCollisionHelper.MASK_ENEMY;
    }

    public override void PostCollision(EntityCollision collision, int state)
    {
        base.PostCollision(collision, state);
        if (state == EntityCollisionHelper.STATE_EXIT || !collision.Collider.IsForMain())
            return;
        var (hopper, other) = (collision.Entity, collision.Other);
        if (IsSpinning(hopper) || hopper.IsAIFrozen())
            return;
        // Entities of type ENEMY skip the CanDetect test, others must pass it; IsValidEnemy
        // applies to both.
        if ((other.Type != EntityTypes.ENEMY && !Detection.CanDetect(other)) || !VortexHopperSpinBuff.IsValidEnemy(hopper, other))
            return;
        StartSpin(hopper);
        VortexHopperSpinBuff.DragEnemy(hopper, other);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        entity.SetAnimationBool("Spinning", IsSpinning(entity));
    }

    public override bool CanEvoke(Entity entity) => !IsSpinning(entity) && base.CanEvoke(entity);

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        entity.SetEvoked(true);
        entity.AddBuff(VanillaBuffID.Contraption.vortexHopperEvoked);
        StartSpin(entity);
    }

    public static bool IsSpinning(Entity hopper) => hopper.HasBuff<VortexHopperSpinBuff>();

    public static void StartSpin(Entity hopper)
    {
        hopper.AddBuff<VortexHopperSpinBuff>();
        hopper.PlaySound(VanillaSoundID.vortex);
        // The buff is already on, so the hopper spins even if the effect could not be spawned.
        if (hopper.Spawn(VanillaEffectID.vortex, hopper.Position with { Y = hopper.GetGroundY() }) is not { } vortex)
            return;
        // The model fits a range of 120, so a range of 240 doubles its scale.
        var scale = Vector3.One * (hopper.GetRange() / MODEL_RANGE);
        vortex.SetScale(scale);
        vortex.SetDisplayScale(scale);
    }
}
