namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Hovers, and cannot be touched in the dark.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.ghost)]
public class Ghost(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    public static readonly NamespaceID ID = VanillaEnemyID.ghost;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        KeepGhostly(entity);
        FlyBuff.AddToEntity(entity, 1);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        KeepGhostly(entity);
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        if (GhostBuff.IsEverIlluminated(entity) || deathInfo.HasEffect(VanillaDamageEffects.WHACK) || entity.Level.IsIZombie())
            return;
        Global.Saves.UnlockAndSave(VanillaUnlockID.ghostBuster);
    }

    private static void KeepGhostly(Entity entity)
    {
        if (!entity.HasBuff<GhostBuff>())
            entity.AddBuff<GhostBuff>();
    }
}
