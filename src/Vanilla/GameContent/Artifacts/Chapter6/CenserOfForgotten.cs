/*
 * Stuns the hostile enemies that can be deactivated each time the 60-second countdown in
 * CountdownArtifact runs out.
 */
namespace Lumo.Vanilla.GameContent.Artifacts.Chapter6;

/// <summary>Once a minute nobody remembers what they came for.</summary>
[AutoArtifactDefinition(VanillaArtifactNames.censerOfForgotten)]
public class CenserOfForgotten(string nsp, string name) : CountdownArtifact(nsp, name, PERIOD)
{
    private const int PERIOD = 60;
    private const int STUN_TIME = 300;

    protected override void Act(LevelEngine level) => Stun(level);

    public static void Stun(LevelEngine level)
    {
        var enemies = level.FindEntities(static entity => entity.Type == EntityTypes.ENEMY && entity.IsHostileEntity() && entity.CanDeactive());
        foreach (var enemy in enemies)
            enemy.Stun(STUN_TIME);
        // Plays once for the whole group, and not at all when there was nobody to stun.
        if (enemies.Length > 0)
            level.PlaySound(VanillaSoundID.stunned);
    }
}
