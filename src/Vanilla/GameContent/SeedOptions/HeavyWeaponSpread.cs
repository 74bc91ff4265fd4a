/*
 * Ties the spread upgrade to the shared snipenser option: the base finds the gun, Snipenser judges
 * and changes it.
 */
namespace Lumo.Vanilla.GameContent.SeedOptions;

[AutoSeedOptionDefinition("heavy_weapon_spread")]
public class HeavyWeaponSpread(string nsp, string name) : SnipenserUpgrade(nsp, name)
{
    protected override bool CanUpgrade(Entity snipenser) => Snipenser.CanUpgradeSpread(snipenser);
    protected override void Upgrade(Entity snipenser) => Snipenser.UpgradeSpread(snipenser);
}
