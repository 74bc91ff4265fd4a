/*
 * Fades a white colour offset as the lifetime runs out; the constructor's modifier carries the
 * stored colour into COLOR_OFFSET.
 */
namespace Lumo.Vanilla.GameContent.Effects;

[AutoEntityBehaviourDefinition(VanillaEffectNames.nukeFlash)]
public class NukeFlash : EffectBehaviour
{
    public static readonly VanillaEntityPropertyMeta<Color> PROP_COLOR_OFFSET = new("color_offset", Color.White);

    public NukeFlash(string nsp, string name) : base(nsp, name) =>
        AddModifier(new ColorModifier(EngineEntityProps.COLOR_OFFSET, PROP_COLOR_OFFSET, 0));

    public override void Update(Entity entity)
    {
        base.Update(entity);
        // With 15 of 60 ticks left the alpha is 0.25. A maximum of zero or less gives 0 and avoids
        // the division.
        var rest = entity.GetMaxTimeout() is > 0 and var max ? entity.Timeout / (float)max : 0;
        entity.SetBehaviourField(PROP_COLOR_OFFSET, Color.White with { A = rest });
    }
}
