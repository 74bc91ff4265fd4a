/*
 * Plays its sound once through the level when it appears, then picks a new random scale between
 * 0.98 and 1.12 each tick, which makes it flicker.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Flickers over a contraption that gives its best.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.evocationStar)]
public class EvocationStar(string nsp, string name) : EffectBehaviour(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.Level.PlaySound(VanillaSoundID.evocation);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        entity.SetDisplayScale(Vector3.One * entity.RNG.Next(0.98f, 1.12f));
    }
}
