/*
 * Gives LevelClearedBuff a countdown of 150, kept in this class's own property; the rest of the
 * behaviour is inherited.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>Lets the giant fall in peace.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.theGiantCleared)]
public class TheGiantClearedBuff(string nsp, string name) : LevelClearedBuff(nsp, name, PROP_TIMEOUT, MAX_TIMEOUT)
{
    public const int MAX_TIMEOUT = 150;

    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");
}
