/*
 * Gives a hostile enemy that is about to faint a chance to be revived at full health and charmed
 * for good to the left faction.
 */
namespace Lumo.Vanilla.GameContent.Artifacts.Chapter4;

/// <summary>Now and then a beaten enemy gets up again, on the other side.</summary>
[AutoArtifactDefinition(VanillaArtifactNames.manipulativeTalismans)]
public class ManipulativeTalismans : ArtifactDefinition
{
    private const int CHANCE = 10;

    public ManipulativeTalismans(string nsp, string name) : base(nsp, name) =>
        AddTrigger(VanillaLevelCallbacks.PRE_ENEMY_FAINT, PreEnemyFaintCallback, Priorities.EARLY);

    private void PreEnemyFaintCallback(EntityCallbackParams param, CallbackResult result)
    {
        var enemy = param.entity;
        if (!enemy.IsHostileEntity())
            return;
        foreach (var artifact in enemy.Level.GetCopies(this))
        {
            // With Next(100) drawing from 0 to 99, the values 0 to 9 pass, which is one chance in
            // ten per copy.
            if (artifact.RNG.Next(100) >= CHANCE)
                continue;
            enemy.Revive();
            enemy.Health = enemy.GetMaxHealth();
            enemy.CharmPermanent(enemy.Level.Option.LeftFaction, new ArtifactSourceReference(artifact));
            // Overrides the outcome of this early callback, so that the enemy just revived does
            // not faint after all.
            result.SetFinalValue(false);
            artifact.Highlight();
            enemy.PlaySound(VanillaSoundID.revived);
            // The first success ends the loop, so later copies neither roll nor revive again. Two
            // copies give 1 - 0.9 * 0.9 = 19%.
            return;
        }
    }
}
