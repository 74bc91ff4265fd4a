namespace Lumo.Vanilla.GameContent.Buffs.Levels;

[AutoBuffDefinition(VanillaBuffNames.Level.iZombieHard)]
public class IZombieHardBuff : BuffDefinition
{
    public IZombieHardBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new IntModifier(VanillaDifficultyLevelProps.IZ_FURNACE_REDSTONE_COUNT, IntegerOperator.Add, -1, 0));
}
