/*
 * Makes the dropper's evoked shot twice as large with four times the damage, and leaves the rest
 * to DropperFamily.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter2;

[AutoEntityBehaviourDefinition(VanillaContraptionNames.woodenDropper)]
public class WoodenDropper(string nsp, string name) : DropperFamily(nsp, name)
{
    private const float EVOKED_DAMAGE_MULTIPLIER = 4;
    private const float EVOKED_SCALE = 2;

    protected override void ModifyEvocationShot(Entity entity, ref ShootParams param)
    {
        param.damage *= EVOKED_DAMAGE_MULTIPLIER;
        // Body, display and shadow have separate scales, so all three are set to keep them in
        // proportion.
        foreach (var scale in (ReadOnlySpan<PropertyMeta<Vector3>>)[EngineEntityProps.SCALE, EngineEntityProps.DISPLAY_SCALE, LogicEntityProps.SHADOW_SCALE])
            param.spawnParam.SetProperty(scale, Vector3.One * EVOKED_SCALE);
    }
}
