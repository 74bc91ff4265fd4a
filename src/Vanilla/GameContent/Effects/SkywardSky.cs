/*
 * Shoots a falling star at a random cell on every third tick, while its aura keeps the night buff
 * on the level.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>A night full of falling stars.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.skywardSky)]
public class SkywardSky : EntityBehaviourDefinition
{
    public const float STAR_FLY_SECONDS = 1;
    public static readonly Vector3 STAR_VELOCITY = new(20, -20, 0);

    private const int STAR_INTERVAL = 3;
    private const int SOUND_INTERVAL = 12;

    public SkywardSky(string nsp, string name) : base(nsp, name) => AddAura(new NightAura());

    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (!entity.IsTimeInterval(STAR_INTERVAL))
            return;
        var level = entity.Level;
        var column = entity.RNG.Next(0, level.GetMaxColumnCount());
        var lane = entity.RNG.Next(0, level.GetMaxLaneCount());
        var param = entity.GetShootParams();
        param.projectileID = VanillaProjectileID.fallingStar;
        // Backs the start off along the flight path so that the star arrives after
        // STAR_FLY_SECONDS. At 30 ticks a second that is 600 to the left and 600 above the cell.
        param.position = level.GetEntityGridPosition(column, lane) - STAR_VELOCITY * Ticks.FromSeconds(STAR_FLY_SECONDS);
        param.velocity = STAR_VELOCITY;
        // Twelve is a multiple of the star interval, so every fourth shot is heard; an interval
        // that is not would seldom match.
        if (entity.ShootProjectile(param) is { } star && entity.IsTimeInterval(SOUND_INTERVAL))
            star.PlaySound(VanillaSoundID.star);
    }

    public class NightAura() : AuraEffectDefinition(VanillaBuffID.Level.skywardNight)
    {
        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            if (auraEffect.Source.GetEntity() is { } sky)
                results.Add(sky.Level);
        }
    }
}
