namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Abducts a contraption. Who shoots it down gets the blueprint back.</summary>
[PropertyRegistryRegion(PROP_REGION)]
public class UFOBehaviourGreen() : UFOBehaviour(UndeadFlyingObject.VARIANT_GREEN)
{
    public const int STAY_TIME = 240;

    public static readonly VanillaEntityPropertyMeta<NamespaceID> PROP_STOLEN_ENTITY_ID = new("stolen_entity_id");

    private const string PROP_REGION = VanillaEnemyNames.undeadFlyingObject;
    private const int FEW_VICTIMS = 3;

    public override bool CanSpawn(LevelEngine level, int faction) =>
        level.GetEntityCount(entity => CanStartSteal(faction, entity)) > FEW_VICTIMS;

    public override void GetPossibleSpawnGrids(LevelEngine level, int faction, List<LawnGrid> results)
    {
        foreach (var victim in level.FindEntities(entity => CanStartSteal(faction, entity)))
        {
            if (victim.GetGrid() is { } grid && !results.Contains(grid))
                results.Add(grid);
        }

        if (results.Count == 0)
            base.GetPossibleSpawnGrids(level, faction, results);
    }

    public override void UpdateActionState(Entity entity, int state)
    {
        switch (state)
        {
            case STATE_STAY:
                EnterUpdate(entity);
                if (!GetOrInitStateTimer(entity, STAY_TIME).RunToExpired())
                    break;
                StartSteal(entity);
                SetUFOState(entity, entity.Target.ExistsAndAlive() ? STATE_ACT : STATE_LEAVE);
                break;
            case STATE_ACT:
                EnterUpdate(entity);
                if (!entity.Target.ExistsAndAlive()
                    || !entity.Target.HasBuff<StolenByUFOBuff>()
                    || NamespaceID.IsValid(GetStolenEntityID(entity)))
                    SetUFOState(entity, STATE_LEAVE);
                break;
            case STATE_LEAVE:
                LeaveUpdate(entity);
                break;
        }
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        var stolen = GetStolenEntityID(entity);
        if (!NamespaceID.IsValid(stolen))
            return;
        var param = entity.GetSpawnParams();
        param.SetProperty(VanillaPickupProps.CONTENT_ID, LogicBlueprintID.FromEntity(stolen));
        entity.Spawn(VanillaPickupID.blueprintPickup, entity.GetCenter(), param);
    }

    private static void StartSteal(Entity ufo)
    {
        if (ufo.GetGrid() is not { } grid)
            return;
        foreach (var layer in VanillaGridLayers.ufoLayers)
        {
            if (grid.GetLayerEntity(layer) is not { } victim || !CanStartSteal(ufo, victim))
                continue;
            ufo.Target = victim;
            StolenByUFOBuff.SetUFO(victim.AddBuff<StolenByUFOBuff>(), new EntityID(ufo));
            return;
        }
    }

    public static bool CanStartSteal(Entity ufo, Entity entity) => CanStartSteal(ufo.GetFaction(), entity);
    public static bool CanStartSteal(int ufoFaction, Entity entity) =>
        entity.ExistsAndAlive()
        && entity.Type is EntityTypes.PLANT or EntityTypes.OBSTACLE
        && !entity.HasBuff<StolenByUFOBuff>()
        && EngineEntityExt.IsHostile(ufoFaction, entity.GetFaction())
        && !entity.IsNoAbduction();

    public static NamespaceID? GetStolenEntityID(Entity entity) => entity.GetProperty(PROP_STOLEN_ENTITY_ID);
    public static void SetStolenEntityID(Entity entity, NamespaceID? value) => entity.SetProperty(PROP_STOLEN_ENTITY_ID, value);
}
