namespace Lumo.Vanilla.GameContent.Buffs.Levels;

[AutoBuffDefinition(VanillaBuffNames.Level.iZombieEasy)]
public class IZombieEasyBuff : BuffDefinition
{
    public IZombieEasyBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new IntModifier(VanillaDifficultyLevelProps.IZ_FURNACE_REDSTONE_COUNT, IntegerOperator.Add, 1, 0));
}
