/*
 * Kills or removes whatever is hostile to the left faction, then shows a tinted explosion at the
 * lawn's center. Hostility is the only test, so targets the flashbang would pass over are hit too.
 */
namespace Lumo.Vanilla.GameContent.SeedOptions;

/// <summary>Nothing hostile remains, nor anything it carried.</summary>
[AutoSeedOptionDefinition("heavy_weapon_nuke")]
public class HeavyWeaponNuke(string nsp, string name) : InstantOption(nsp, name)
{
    private static readonly DamageEffectList deathEffects = new(
        VanillaDamageEffects.INSTA_KILL, VanillaDamageEffects.MUTE, VanillaDamageEffects.NO_DEATH_EFFECTS, VanillaDamageEffects.REMOVE_ON_DEATH);
    private static readonly Color smokeColor = new(0, 0.5f, 0);

    protected override void Use(LevelEngine level)
    {
        foreach (var target in level.FindEntities(static entity => entity.IsHostile(entity.Level.Option.LeftFaction)))
        {
            // Has to come before the death, so that the buff is gone by the time the target dies.
            target.RemoveBuffs<RedstoneCarrierBuff>();
            target.DieOrRemove(deathEffects, null);
        }

        var smoke = new SpawnParams();
        smoke.SetProperty(EngineEntityProps.TINT, smokeColor);
        Nuke.ExplodeEffects(level, level.GetLawnCenter(), null, smoke);
    }
}
