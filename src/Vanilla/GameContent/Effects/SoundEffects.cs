/*
 * Gives weather effects their sound as they appear, with all the work done in Init. Rain loops
 * under its entity's ID, while the bolts play thunder once.
 */
namespace Lumo.Vanilla.GameContent.Effects;

[AutoEntityBehaviourDefinition(VanillaEffectNames.rain)]
public class Rain(string nsp, string name) : EffectBehaviour(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.Level.AddLoopSoundEntity(VanillaSoundID.rain, entity.ID);
    }
}

[AutoEntityBehaviourDefinition(VanillaEffectNames.thunderBolt)]
public class ThunderBolt(string nsp, string name) : EffectBehaviour(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        // Played through the level, so no position is passed.
        entity.Level.PlaySound(VanillaSoundID.thunder);
    }
}

/// <summary>
/// A definition of its own with the same thunder.
/// </summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.thunderBoltHorizontal)]
public class ThunderBoltHorizontal(string nsp, string name) : EffectBehaviour(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.Level.PlaySound(VanillaSoundID.thunder);
    }
}
