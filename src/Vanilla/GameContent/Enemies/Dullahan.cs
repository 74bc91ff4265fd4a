namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Rides with its head under its arm, and lets go of it when the horse jumps.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.dullahan)]
public class Dullahan : AIEntityBehaviour, IDeathEffectsBehaviour
{
    public static readonly VanillaEntityPropertyMeta<EntityID> PROP_HEAD = new("Head");
    public static readonly VanillaEntityPropertyMeta<bool> PROP_HEAD_DROPPED = new("HeadDropped");

    public Dullahan(string nsp, string name) : base(nsp, name) =>
        AddTrigger(VanillaLevelCallbacks.POST_APPLY_STATUS_EFFECT, PostCharmed, 0, filter: VanillaBuffID.Entity.charm);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.ChangeModel(VanillaModelID.dullahanMain);
        var param = entity.GetSpawnParams();
        if (entity.IsPreviewEnemy())
            param.SetProperty(LogicEnemyProps.PREVIEW_ENEMY, true);
        entity.RideOn(entity.Spawn(VanillaEnemyID.skeletonHorse, entity.Position, param));
        ShowHead(entity);
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        var horse = entity.GetRidingEntity();
        if (horse is not { Removed: false } || horse.IsEntityOf(VanillaEnemyID.skeletonHorse) && horse.State == SkeletonHorse.STATE_JUMP)
            DropHead(entity);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        ShowHead(entity);
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        if (deathInfo.Source is GridSourceReference && !deathInfo.HasEffect(VanillaDamageEffects.FALL_DAMAGE))
            Global.Saves.Unlock(VanillaUnlockID.midasTouchdown);
    }

    public void DeathEffects(Entity entity, DeathInfo deathInfo) => DropHead(entity);

    public static Entity? DropHead(Entity entity)
    {
        if (IsHeadDropped(entity))
            return null;
        var head = entity.SpawnWithParams(VanillaEnemyID.dullahanHead, entity.GetCenter());
        if (head is not null)
        {
            SetHead(entity, head);
            DullahanHead.SetBody(head, entity);
        }

        SetHeadDropped(entity, true);
        return head;
    }

    private static void ShowHead(Entity entity) => entity.SetAnimationBool("HoldingHead", !IsHeadDropped(entity));

    private static void PostCharmed(VanillaLevelCallbacks.PostApplyStatusEffectParams param, CallbackResult result)
    {
        if (param.entity.IsEntityOf(VanillaEnemyID.dullahan) && GetHead(param.entity) is { } head && head.ExistsAndAlive())
            CharmBuff.CloneCharm(param.buff, head);
    }

    public static Entity? GetHead(Entity entity) => entity.GetBehaviourField(PROP_HEAD)?.GetEntity(entity.Level);
    public static void SetHead(Entity entity, Entity? value) => entity.SetBehaviourField(PROP_HEAD, new EntityID(value));
    public static bool IsHeadDropped(Entity entity) => entity.GetBehaviourField(PROP_HEAD_DROPPED);
    public static void SetHeadDropped(Entity entity, bool value) => entity.SetBehaviourField(PROP_HEAD_DROPPED, value);
}

/// <summary>In the saddle, the horse does the walking.</summary>
[AutoEntityBehaviourDefinition("dullahan/state")]
public class Dullahan_StateBehaviour(string nsp, string name) : EnemyStateBehaviour(nsp, name)
{
    protected override int GetActiveState(Entity enemy)
    {
        var state = base.GetActiveState(enemy);
        return state == LogicEnemyStates.WALK && enemy.GetRidingEntity().ExistsAndAlive() ? LogicEnemyStates.IDLE : state;
    }
}
