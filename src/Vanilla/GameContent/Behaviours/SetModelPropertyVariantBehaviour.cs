/*
 * Writes the variant handed over by VariantBehaviour into a model property, not an animation
 * parameter.
 */
namespace Lumo.Vanilla.GameContent.Behaviours;

[AutoEntityBehaviourDefinition("set_model_property_variant")]
public class SetModelPropertyVariantBehaviour(string nsp, string name) : VariantBehaviour(nsp, name)
{
    protected override void ShowVariant(Entity entity, int variant) => entity.SetModelProperty("Variant", variant);
}
