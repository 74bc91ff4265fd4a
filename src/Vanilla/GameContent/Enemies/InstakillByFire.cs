namespace Lumo.Vanilla.GameContent.Enemies;

[AutoEntityBehaviourDefinition("instakill_by_fire")]
public class InstakillByFire(string nsp, string name) : InstakillByDamageBehaviour(nsp, name, VanillaDamageEffects.FIRE);
