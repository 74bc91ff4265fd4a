/*
 * Spawns a flash at the lawn's center and stuns the entities hostile to the left faction that are
 * vulnerable and can be deactivated.
 */
namespace Lumo.Vanilla.GameContent.SeedOptions;

/// <summary>Dazzles everybody on the lawn.</summary>
[AutoSeedOptionDefinition("heavy_weapon_flashbang")]
public class HeavyWeaponFlashbang(string nsp, string name) : InstantOption(nsp, name)
{
    private const int STUN_TIME = 150;

    protected override void Use(LevelEngine level)
    {
        level.Spawn(VanillaEffectID.stunningFlash, level.GetLawnCenter(), null);
        var targets = level.FindEntities(
            static entity => entity.IsVulnerableEntity() && entity.IsHostile(entity.Level.Option.LeftFaction) && entity.CanDeactive());
        // The flash has already been spawned by now; without targets only the stun sound is left
        // out.
        if (targets.Length == 0)
            return;
        foreach (var target in targets)
            target.Stun(STUN_TIME);
        level.PlaySound(VanillaSoundID.stunned);
    }
}
