/*
 * Holds a timeout and the ID of one target on the buff, with static accessors for both. The
 * constructor passes no default time to the countdown base class, so whoever adds the buff has to
 * call SetTimeout as well as SetTargetID.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>Lets an enemy that it has just bounced pass for a moment.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.elasticCloudBounceCooldown)]
public class ElasticCloudBounceCooldownBuff(string nsp, string name) : CountdownBuffDefinition(nsp, name, PROP_TIMEOUT)
{
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("timeout");
    public static readonly VanillaBuffPropertyMeta<long> PROP_TARGET_ID = new("target_id");

    public static int GetTimeout(Buff buff) => buff.GetProperty(PROP_TIMEOUT);
    public static void SetTimeout(Buff buff, int value) => buff.SetProperty(PROP_TIMEOUT, value);
    public static long GetTargetID(Buff buff) => buff.GetProperty(PROP_TARGET_ID);
    public static void SetTargetID(Buff buff, long value) => buff.SetProperty(PROP_TARGET_ID, value);
}
