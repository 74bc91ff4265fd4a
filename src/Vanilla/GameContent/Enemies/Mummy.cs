namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Full of foul air.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.mummy)]
public class Mummy(string nsp, string name) : AIEntityBehaviour(nsp, name), IDeathEffectsBehaviour
{
    public void DeathEffects(Entity entity, DeathInfo deathInfo)
    {
        var param = entity.GetSpawnParams();
        param.SetProperty(EngineEntityProps.SCALE, entity.GetScale());
        entity.Spawn(VanillaEffectID.mummyGas, entity.Position, param);
        entity.PlaySound(VanillaSoundID.poisonCast);
    }
}
