/*
 * Makes sure that a skywardSky effect is in the level. One that exists gets its full timeout back,
 * so a second evocation prolongs it and does not add another; otherwise one appears at a fixed
 * place, wherever the beacon stands.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter6;

/// <summary>Opens the sky, or keeps it open.</summary>
[AutoEntityBehaviourDefinition("skyward_beacon/evoke")]
public class SkywardBeacon_Evoke(string nsp, string name) : ContraptionEvokeBehaviour(nsp, name)
{
    private static readonly Vector3 skyPosition = new(620, 0, 300);

    public override void Evoke(Entity entity)
    {
        base.Evoke(entity);
        if (entity.Level.FindFirstEntity(VanillaEffectID.skywardSky) is { } sky)
            sky.Timeout = sky.GetMaxTimeout();
        else
            entity.Spawn(VanillaEffectID.skywardSky, skyPosition);
        entity.PlaySound(VanillaSoundID.sparkle);
    }
}
