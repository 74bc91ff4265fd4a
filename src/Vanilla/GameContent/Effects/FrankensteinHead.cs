/*
 * Rolls a bouncing prop by turning it about Z against its X velocity on each update: a velocity of
 * 5 turns it by -5.
 */
namespace Lumo.Vanilla.GameContent.Effects;

[AutoEntityBehaviourDefinition(VanillaEffectNames.frankensteinHead)]
public class FrankensteinHead(string nsp, string name) : BouncingProp(nsp, name)
{
    public override void Update(Entity entity)
    {
        base.Update(entity);
        entity.RenderRotation += new Vector3(0, 0, -entity.Velocity.X);
    }

    public static void SetSteelPhase(Entity head, bool steel) => head.SetModelProperty("Steel", steel);
}
