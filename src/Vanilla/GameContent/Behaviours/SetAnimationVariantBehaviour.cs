/*
 * Writes the variant handed over by VariantBehaviour into the animation integer named Variant.
 */
namespace Lumo.Vanilla.GameContent.Behaviours;

[AutoEntityBehaviourDefinition("set_animation_variant")]
public class SetAnimationVariantBehaviour(string nsp, string name) : VariantBehaviour(nsp, name)
{
    protected override void ShowVariant(Entity entity, int variant) => entity.SetAnimationInt("Variant", variant);
}
