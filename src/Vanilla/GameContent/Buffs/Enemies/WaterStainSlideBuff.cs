/*
 * Pushes an enemy 0.5 forward after each of its updates and cuts its friction to a hundredth.
 * Slide changes the position and not the velocity, so friction does not slow this push.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Slips forward.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.waterStainSlide)]
public class WaterStainSlideBuff : BuffDefinition
{
    public const float SLIDE_SPEED = 0.5f;

    public WaterStainSlideBuff(string nsp, string name) : base(nsp, name)
    {
        AddTrigger(LevelCallbacks.POST_ENTITY_UPDATE, static (param, _) => Slide(param.entity), 0, CallbackFilter.Of(EntityTypes.ENEMY));
        AddModifier(new FloatModifier(EngineEntityProps.FRICTION, NumberOperator.Multiply, 0.01f, 0));
        AddModifier(new FloatModifier(VanillaEntityProps.BLOW_MASS_OFFSET, NumberOperator.Add, -1, 0));
    }

    private static void Slide(Entity entity)
    {
        // The callback comes for enemies in general, so the buff has to be checked here. The dead,
        // the airborne and those not above land do not slide.
        if (!entity.IsDead && entity.IsOnGround && entity.HasBuff(VanillaBuffID.Enemy.waterStainSlide) && entity.IsAboveLand())
            entity.Position += entity.GetFacingDirection() * SLIDE_SPEED;
    }
}
