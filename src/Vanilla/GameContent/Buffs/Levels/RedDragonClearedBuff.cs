namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>Lets the dragon fall in peace.</summary>
[AutoBuffDefinition("red_dragon_cleared")]
public class RedDragonClearedBuff(string nsp, string name) : LevelClearedBuff(nsp, name, PROP_TIMEOUT, MAX_TIMEOUT)
{
    public const int MAX_TIMEOUT = 480;

    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");
}
