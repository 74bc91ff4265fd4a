namespace Lumo.Vanilla.GameContent.Enemies;

[AutoEntityBehaviourDefinition("instakill_by_wind")]
public class InstakillByWind(string nsp, string name) : EntityBehaviourDefinition(nsp, name), IBeBlownBehaviour
{
    private static readonly DamageEffectList killEffects = new(VanillaDamageEffects.INSTA_KILL);

    public void BeBlown(Entity entity, Entity source) => entity.Die(killEffects, source);
}
