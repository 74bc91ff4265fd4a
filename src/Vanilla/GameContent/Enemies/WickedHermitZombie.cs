namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Lets another go first. Alone, it takes a short cut through a gap in the world.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.wickedHermitZombie)]
public class WickedHermitZombie(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    public const float TALISMAN_DISTANCE = 80;

    public static readonly VanillaEntityPropertyMeta<bool> PROP_WARPPED = new("warpped");
    // Saved under this name ever since.
    public static readonly VanillaEntityPropertyMeta<EntityID> PROP_TALISMAN_ZOMBIE = new("MoveTimer");

    public override void Init(Entity entity)
    {
        base.Init(entity);
        if (!entity.IsPreviewEnemy() && !entity.Level.IsIZombie())
            SetTalismanZombie(entity, new EntityID(entity.SpawnWithParams(VanillaEnemyID.talismanZombie, entity.Position)));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (IsWarpped(entity) || entity.IsDead)
            return;
        if (GetTalismanZombie(entity)?.GetEntity(entity.Level) is { } escort && escort.ExistsAndAlive() && escort.IsFriendly(entity))
            return;
        SetTalismanZombie(entity, null);
        entity.AddBuff<WickedHermitWarpBuff>();
        SetWarpped(entity, true);
        entity.PlaySound(VanillaSoundID.gapWarp);
    }

    public static bool IsWarpped(Entity entity) => entity.GetBehaviourField(PROP_WARPPED);
    public static void SetWarpped(Entity entity, bool value) => entity.SetBehaviourField(PROP_WARPPED, value);
    public static EntityID? GetTalismanZombie(Entity entity) => entity.GetBehaviourField(PROP_TALISMAN_ZOMBIE);
    public static void SetTalismanZombie(Entity entity, EntityID? value) => entity.SetBehaviourField(PROP_TALISMAN_ZOMBIE, value);
}

[AutoEntityBehaviourDefinition("wicked_hermit_zombie/state")]
public class WickedHermitZombie_StateBehaviour(string nsp, string name) : EnemyStateBehaviour(nsp, name)
{
    protected override int GetActiveState(Entity enemy)
    {
        var state = base.GetActiveState(enemy);
        if (state != LogicEnemyStates.WALK
            || WickedHermitZombie.IsWarpped(enemy)
            || WickedHermitZombie.GetTalismanZombie(enemy)?.GetEntity(enemy.Level) is not { Removed: false } escort)
            return state;
        return Detection.IsBehindOf(escort, enemy, WickedHermitZombie.TALISMAN_DISTANCE) ? LogicEnemyStates.IDLE : state;
    }
}
