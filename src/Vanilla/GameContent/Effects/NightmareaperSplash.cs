/*
 * Takes the level's water colour once, in Init, so a later change of that colour leaves this
 * splash as it is.
 */
namespace Lumo.Vanilla.GameContent.Effects;

[AutoEntityBehaviourDefinition(VanillaEffectNames.nightmareaperSplash)]
public class NightmareaperSplash(string nsp, string name) : EffectBehaviour(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.SetTint(entity.Level.GetWaterColor());
    }
}
