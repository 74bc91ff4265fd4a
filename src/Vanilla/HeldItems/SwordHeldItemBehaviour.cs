namespace Lumo.Vanilla.HeldItems;

/// <summary>The player's own weapon.</summary>
[AutoHeldItemBehaviourDefinition(VanillaHeldItemBehaviourNames.sword)]
public class SwordHeldItemBehaviour(string nsp, string name) : HeldItemBehaviourDefinition(nsp, name)
{
    private const float DAMAGE = 750;
    private const float RADIUS = 16;

    private static readonly DamageEffectList blowEffects = new(
        VanillaDamageEffects.WHACK, VanillaDamageEffects.REMOVE_ON_DEATH, VanillaDamageEffects.NO_DEATH_EFFECTS);

    public override HeldTargetFlag GetHeldTargetMask(LevelEngine level) => HeldTargetFlag.Enemy;

    public override bool IsValidFor(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointer) => target switch
    {
        HeldItemTargetLawn => true,
        HeldItemTargetEntity { Target: { Type: EntityTypes.ENEMY } enemy } => enemy.IsHostileEntity() || enemy.IsEntityOf(VanillaEnemyID.zudavezedov),
        _ => false,
    };

    public override void OnPointerEvent(IHeldItemTarget target, IHeldItemData data, PointerInteractionData pointerParams)
    {
        base.OnPointerEvent(target, data, pointerParams);
        if (pointerParams.IsInvalidClickButton() || pointerParams.interaction != PointerInteraction.Down)
            return;
        var level = target.GetLevel();
        if (target is HeldItemTargetEntity { Target: { Type: EntityTypes.ENEMY } enemy } && !IsParalyzed(level))
            Whack(enemy, pointerParams);
        // The blow may have numbed the hand.
        if (IsParalyzed(level))
            return;
        level.GetHeldItemModelInterface()?.TriggerAnimation("Swing");
        level.PlaySound(VanillaSoundID.swing);
    }

    public override void OnUpdate(LevelEngine level, IHeldItemData data)
    {
        base.OnUpdate(level, data);
        level.GetHeldItemModelInterface()?.SetAnimationBool("Paralyzed", IsParalyzed(level));
    }

    public override void GetModelID(LevelEngine level, IHeldItemData data, CallbackResult result)
    {
        base.GetModelID(level, data, result);
        result.SetFinalValue(VanillaModelID.swordHeldItem);
    }

    public override void GetRadius(LevelEngine level, IHeldItemData data, CallbackResult result)
    {
        base.GetRadius(level, data, result);
        result.SetFinalValue(RADIUS);
    }

    public static void Paralyze(LevelEngine level)
    {
        level.AddBuff<SwordParalyzedBuff>().SetProperty(SwordParalyzedBuff.PROP_TIMEOUT, level.GetZudavezedovParalysisTime());
        level.PlaySound(VanillaSoundID.shock);
    }

    public static bool IsParalyzed(LevelEngine level) => level.HasBuff<SwordParalyzedBuff>();

    private static void Whack(Entity enemy, PointerInteractionData pointer)
    {
        enemy.TakeDamageNoSource(DAMAGE, blowEffects);
        if (!enemy.IsDead)
            return;
        var screenPosition = Global.Input.GetPointerScreenPosition(pointer.pointer.type, pointer.pointer.button);
        var position = enemy.Level.ScreenToLawnPositionByZ(screenPosition, enemy.Position.Z);
        enemy.Level.Spawn(VanillaEffectID.pow, position, null);
    }
}
