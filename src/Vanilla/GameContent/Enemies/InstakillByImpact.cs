namespace Lumo.Vanilla.GameContent.Enemies;

[AutoEntityBehaviourDefinition("instakill_by_impact")]
public class InstakillByImpact(string nsp, string name) : InstakillByDamageBehaviour(nsp, name, VanillaDamageEffects.IMPACT);
