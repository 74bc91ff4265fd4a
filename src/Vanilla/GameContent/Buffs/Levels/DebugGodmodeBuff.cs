/*
 * Turns on the level's godmode for as long as the buff is there.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Levels;

[AutoBuffDefinition(VanillaBuffNames.Level.debugGodmode)]
public class DebugGodmodeBuff : BuffDefinition
{
    public DebugGodmodeBuff(string nsp, string name) : base(nsp, name) => AddModifier(new BooleanModifier(LogicLevelProps.GODMODE, true, 0));
}
