namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

[AutoBuffDefinition(VanillaBuffNames.Enemy.zudavezedovAngry)]
public class ZudavezedovAngryBuff(string nsp, string name) : BuffDefinition(nsp, name)
{
    public const int MAX_TIMEOUT = 30;

    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_TIMEOUT, MAX_TIMEOUT);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.CountDown(PROP_TIMEOUT) <= 0)
            buff.Remove();
    }
}
