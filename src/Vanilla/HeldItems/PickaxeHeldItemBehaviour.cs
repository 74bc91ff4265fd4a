namespace Lumo.Vanilla.HeldItems;

/// <summary>Digs up contraptions and obstacles.</summary>
[AutoHeldItemBehaviourDefinition(VanillaHeldItemBehaviourNames.pickaxe)]
public class PickaxeHeldItemBehaviour(string nsp, string name) : ToEntityHeldItemBehaviour(nsp, name)
{
    private static readonly DamageEffectList digEffects = new(VanillaDamageEffects.PICKAXE);

    public override HeldTargetFlag GetHeldTargetMask(LevelEngine level) => HeldTargetFlag.Plant | HeldTargetFlag.Obstacle;

    public override bool CanUseOnEntity(Entity entity) =>
        CanDig(entity)
        && entity.Type is EntityTypes.PLANT or EntityTypes.OBSTACLE
        && (entity.IsFriendlyEntity() || entity.CanBeKilledByPickaxe());

    public override void UseOnEntity(Entity entity) => Dig(entity);

    public override void GetModelID(LevelEngine level, IHeldItemData data, CallbackResult result)
    {
        base.GetModelID(level, data, result);
        result.SetFinalValue(VanillaModelID.pickaxeHeldItem);
    }

    internal static bool CanDig(Entity entity) => entity.ExistsAndAlive() && !entity.NoHeldTarget() && !entity.CannotDig();

    internal static void Dig(Entity entity)
    {
        entity.Die(digEffects, (ILevelSourceReference?)null);
        if (entity.Level.IsPickaxeCountLimited())
            entity.Level.AddPickaxeRemainCount(-1);
    }
}
