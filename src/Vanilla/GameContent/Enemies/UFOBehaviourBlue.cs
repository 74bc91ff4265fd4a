namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Sucks up what lies about. On the player's side it gives instead.</summary>
[PropertyRegistryRegion(PROP_REGION)]
public class UFOBehaviourBlue() : UFOBehaviour(UndeadFlyingObject.VARIANT_BLUE)
{
    public const int STAY_TIME = 30;
    public const int ACT_TIME = 300;
    public const float FRIENDLY_PRODUCE_INTERVAL_SECONDS = 1;

    public static readonly VanillaEntityPropertyMeta<List<NamespaceID>> PROP_ABSORBED_ENTITY_ID = new("absorbed_entity_id");

    private const string PROP_REGION = VanillaEnemyNames.undeadFlyingObject;

    public override bool CanSpawn(LevelEngine level, int faction) => true;

    public override void UpdateActionState(Entity entity, int state)
    {
        switch (state)
        {
            case STATE_STAY:
                EnterUpdate(entity);
                var stay = GetOrInitStateTimer(entity, STAY_TIME);
                if (!stay.RunToExpired())
                    break;
                SetUFOState(entity, STATE_ACT);
                stay.ResetTime(ACT_TIME);
                break;
            case STATE_ACT:
                EnterUpdate(entity);
                if (GetOrInitStateTimer(entity, ACT_TIME).RunToExpired())
                    SetUFOState(entity, STATE_LEAVE);
                break;
            case STATE_LEAVE:
                LeaveUpdate(entity);
                break;
        }
    }

    public override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        var acting = entity.State == STATE_ACT;
        if (!acting || !entity.IsHostileEntity())
            entity.RemoveBuffs<UFOBlueAbsorbBuff>();
        else if (!entity.HasBuff<UFOBlueAbsorbBuff>())
            entity.AddBuff<UFOBlueAbsorbBuff>();

        if (!entity.IsFriendlyEntity())
            return;
        DropAllAbsorbedEntities(entity);
        if (acting && entity.IsSecondsInterval(FRIENDLY_PRODUCE_INTERVAL_SECONDS))
            entity.Produce(VanillaPickupID.redstone);
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        DropAllAbsorbedEntities(entity);
    }

    public static void DropAllAbsorbedEntities(Entity entity)
    {
        if (GetAbsorbedEntityID(entity) is not { Count: > 0 } absorbed)
            return;
        foreach (var id in absorbed.ToArray())
        {
            if (NamespaceID.IsValid(id))
                entity.Spawn(id, entity.GetCenter());
        }

        absorbed.Clear();
    }

    public static void AddAbsorbedEntityID(Entity entity, NamespaceID id)
    {
        if (GetAbsorbedEntityID(entity) is { } absorbed)
            absorbed.Add(id);
        else
            SetAbsorbedEntityID(entity, [id]);
    }

    public static bool RemoveAbsorbedEntityID(Entity entity, NamespaceID id) => GetAbsorbedEntityID(entity)?.Remove(id) == true;

    public static List<NamespaceID>? GetAbsorbedEntityID(Entity entity) => entity.GetProperty(PROP_ABSORBED_ENTITY_ID);
    public static void SetAbsorbedEntityID(Entity entity, List<NamespaceID>? value) => entity.SetProperty(PROP_ABSORBED_ENTITY_ID, value);
}
