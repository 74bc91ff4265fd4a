namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Has just been punched; twice would be worth an achievement.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.punchtonAchievement)]
public class PunchtonAchievementBuff(string nsp, string name) : BuffDefinition(nsp, name)
{
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    private const int TIME = 15;

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_TIMEOUT, TIME);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.CountDown(PROP_TIMEOUT) <= 0)
            buff.Remove();
    }
}
