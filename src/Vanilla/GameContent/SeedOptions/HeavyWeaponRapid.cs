/*
 * Ties the rapid upgrade to the shared snipenser option: the base finds the gun, Snipenser judges
 * and changes it.
 */
namespace Lumo.Vanilla.GameContent.SeedOptions;

[AutoSeedOptionDefinition("heavy_weapon_rapid")]
public class HeavyWeaponRapid(string nsp, string name) : SnipenserUpgrade(nsp, name)
{
    protected override bool CanUpgrade(Entity snipenser) => Snipenser.CanUpgradeRapid(snipenser);
    protected override void Upgrade(Entity snipenser) => Snipenser.UpgradeRapid(snipenser);
}
