/*
 * Plays its summoning sounds, waits out its Timeout and then brings in the wither.
 */
namespace Lumo.Vanilla.GameContent.Effects;

[AutoEntityBehaviourDefinition(VanillaEffectNames.witherSummoners)]
public class WitherSummoners(string nsp, string name) : EffectBehaviour(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.PlaySound(VanillaSoundID.reverseVampire);
        entity.PlaySound(VanillaSoundID.odd);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        // The order matters: Spawn runs only when no time is left, and a null result skips the
        // boss's set-up.
        if (entity.Timeout > 0 || entity.Spawn(VanillaBossID.wither, entity.Position) is not { } wither)
            return;
        Wither.Appear(wither);
        wither.ApplyBuffForBossRevenge(1);
    }
}
