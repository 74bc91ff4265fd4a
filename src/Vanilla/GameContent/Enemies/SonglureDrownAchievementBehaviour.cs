namespace Lumo.Vanilla.GameContent.Enemies;

[AutoEntityBehaviourDefinition("songlure_drown_achievement")]
public class SonglureDrownAchievementBehaviour(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        if (entity.HasBuff<BoatBuff>() || !deathInfo.HasEffect(VanillaDamageEffects.DROWN) || entity.Level.IsIZombie())
            return;
        Global.Saves.UnlockAndSave(VanillaUnlockID.songlureDrown);
    }
}
