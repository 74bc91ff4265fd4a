namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Has just been punched; twice would be worth an achievement.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.punchtonAchievement)]
public class PunchtonAchievementBuff(string nsp, string name) : CountdownBuffDefinition(nsp, name, PROP_TIMEOUT, TIME)
{
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    private const int TIME = 15;
}
