/*
 * Fires from a timer that runs at the shooter's SPEED, and raises that SPEED among nearby plants
 * through an aura. DrumAura picks the plants and writes the STRENGTH that DrummedBuff multiplies
 * by, so shooters close together speed each other up.
 */
namespace Lumo.Engine.Tests.Battles;

/// <summary>Shoots at walkers in its lane, and drums its neighbours and itself on.</summary>
public class Shooter : EntityBehaviourDefinition
{
    private static readonly NamespaceID shotID = new("test", "shot");

    public Shooter() : base("test", "shooting") => AddAura(new DrumAura());

    /// <summary>
    /// The random part lets shooters placed together fire at different times.
    /// </summary>
    public override void Init(Entity entity) => entity.SetProperty(BattleProps.TIMER, new FrameTimer(20 + entity.RNG.Next(0, 5)));

    public override void Update(Entity entity)
    {
        var timer = entity.GetProperty(BattleProps.TIMER)!;
        timer.Run(entity.GetProperty(BattleProps.SPEED));
        // Without a walker ahead the timer stays expired, so the shot leaves as soon as one is
        // seen.
        if (!timer.Expired || !SeesWalker(entity))
            return;
        timer.Reset();
        var shot = entity.Spawn(shotID, entity.Position + new Vector3(20, 20, 0))!;
        shot.Velocity = new Vector3(12, entity.RNG.Next(-0.5f, 0.5f), 0);
    }

    private static bool SeesWalker(Entity entity)
    {
        foreach (var walker in entity.Level.EnumerateEntities(EntityTypes.ENEMY))
        {
            if (!walker.IsDead && walker.GetLane() == entity.GetLane() && walker.Position.X > entity.Position.X)
                return true;
        }
        return false;
    }

    private sealed class DrumAura() : AuraEffectDefinition(new NamespaceID("test", "drummed"), 7)
    {
        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            var source = auraEffect.Source.GetEntity()!;
            foreach (var plant in source.Level.EnumerateEntities(EntityTypes.PLANT))
            {
                // Squares are compared, which saves a root. The distance to itself is 0, so the
                // shooter is among its own targets.
                if ((plant.Position - source.Position).SqrMagnitude < 200 * 200)
                    results.Add(plant);
            }
        }

        /// <summary>
        /// The strength follows the source's health: 100 gives 1.25, 400 gives 2.
        /// </summary>
        public override void UpdateTargetBuff(AuraEffect effect, IBuffTarget target, Buff buff) =>
            buff.SetProperty(BattleProps.STRENGTH, 1 + effect.Source.GetEntity()!.Health / 400);
    }
}
