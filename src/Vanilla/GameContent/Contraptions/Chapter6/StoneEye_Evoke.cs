/*
 * Fires a petrifying laser from the eye's shooting point. If the eye holds StoneEyeChargedBuff,
 * that buff is used up and the wide laser is fired in place of the plain one, so one charge pays
 * for one wide shot.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter6;

/// <summary>One look turns to stone; a flash of light beforehand makes it a wide one.</summary>
[AutoEntityBehaviourDefinition("stone_eye/evoke")]
public class StoneEye_Evoke(string nsp, string name) : ContraptionEvokeBehaviour(nsp, name)
{
    private const float ULTIMATE_WIDTH = 100;

    public override void Evoke(Entity entity)
    {
        base.Evoke(entity);
        if (entity.HasBuff<StoneEyeChargedBuff>())
        {
            entity.RemoveBuffs<StoneEyeChargedBuff>();
            FireUltimatePetrifyBeam(entity);
        }
        else
        {
            entity.SpawnWithParams(VanillaEffectID.petrifyLaser, GetLaserPosition(entity));
        }
    }

    public static void FireUltimatePetrifyBeam(Entity entity)
    {
        var param = entity.GetSpawnParams();
        param.SetProperty(EngineEntityProps.DISPLAY_SCALE, new Vector3(1, ULTIMATE_WIDTH, 1));
        // The display is stretched along Y alone, but the entity's own scale grows along Y and Z,
        // both by 100. Length along X stays the same.
        param.SetProperty(EngineEntityProps.SCALE, new Vector3(1, ULTIMATE_WIDTH, ULTIMATE_WIDTH));
        param.SetProperty(PetrifyLaser.PROP_ULTIMATE, true);
        entity.Spawn(VanillaEffectID.petrifyLaser, GetLaserPosition(entity), param);
    }

    private static Vector3 GetLaserPosition(Entity entity) => entity.Position + entity.ModifyShotOffset(StoneEye.shootOffset);
}
