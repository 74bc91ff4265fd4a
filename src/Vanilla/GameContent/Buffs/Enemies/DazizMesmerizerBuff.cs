/*
 * Ties the life of Daziz to the bearer's: the callback comes for any dying entity, PostEntityDeath
 * lets bearers through, and then each Daziz on the level that is not dead yet dies. One bearer's
 * death is enough, even if others still live.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>When it dies, Daziz wakes up, and is no more.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.dazizMesmerizer)]
public class DazizMesmerizerBuff : BuffDefinition
{
    public DazizMesmerizerBuff(string nsp, string name) : base(nsp, name) =>
        AddTrigger(LevelCallbacks.POST_ENTITY_DEATH, static (param, _) => PostEntityDeath(param.entity));

    private static void PostEntityDeath(Entity entity)
    {
        if (!entity.HasBuff<DazizMesmerizerBuff>())
            return;
        foreach (var boss in entity.Level.FindEntities(VanillaBossID.daziz))
        {
            if (!boss.IsDead)
                boss.Die();
        }
    }
}
