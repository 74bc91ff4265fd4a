/*
 * Runs a countdown on an enemy, handing its own timeout property and the limit of 30 to the base
 * class.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

[AutoBuffDefinition(VanillaBuffNames.Enemy.zudavezedovAngry)]
public class ZudavezedovAngryBuff(string nsp, string name) : CountdownBuffDefinition(nsp, name, PROP_TIMEOUT, MAX_TIMEOUT)
{
    public const int MAX_TIMEOUT = 30;

    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");
}
