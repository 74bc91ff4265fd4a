namespace Lumo.Vanilla.GameContent.Enemies;

[AutoEntityBehaviourDefinition(VanillaEnemyNames.gargoyle)]
public class Gargoyle(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        if (deathInfo.HasEffect(VanillaDamageEffects.PICKAXE))
            Global.Saves.Unlock(VanillaUnlockID.sculptingStrike);
    }
}
