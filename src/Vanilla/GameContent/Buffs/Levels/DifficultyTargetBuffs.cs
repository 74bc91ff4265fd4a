/*
 * Holds the small buffs that make a game easier or harder, each through fixed modifiers and
 * without a timer. Their targets differ: two act on the level, the others on a seed pack, a
 * contraption, armour or an enemy.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Levels;

[AutoBuffDefinition(VanillaBuffNames.Level.iZombieEasy)]
public class IZombieEasyBuff : BuffDefinition
{
    public IZombieEasyBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new IntModifier(VanillaDifficultyLevelProps.IZ_FURNACE_REDSTONE_COUNT, IntegerOperator.Add, 1, 0));
}

[AutoBuffDefinition(VanillaBuffNames.Level.iZombieHard)]
public class IZombieHardBuff : BuffDefinition
{
    /// <summary>
    /// A count of 3 becomes 2 here, and 4 with the easy buff.
    /// </summary>
    public IZombieHardBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new IntModifier(VanillaDifficultyLevelProps.IZ_FURNACE_REDSTONE_COUNT, IntegerOperator.Add, -1, 0));
}

[AutoBuffDefinition(VanillaBuffNames.SeedPack.easyBlueprint)]
public class EasyBlueprintBuff : BuffDefinition
{
    /// <summary>
    /// A quarter more speed cuts the recharge time to 80%: 10 seconds become 8.
    /// </summary>
    public EasyBlueprintBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(EngineSeedProps.RECHARGE_SPEED, NumberOperator.Multiply, 1.25f, 0));
}

[AutoBuffDefinition(VanillaBuffNames.Contraption.easyContraption)]
public class EasyContraptionBuff : BuffDefinition
{
    // After everything that multiplies the range.
    private const int LATE = 1000;

    public EasyContraptionBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new FloatModifier(VanillaEntityProps.PRODUCE_SPEED, NumberOperator.Multiply, 1.5f, 0));
        // Being late keeps the bonus at 160: a range of 100 doubled by another buff ends at 360,
        // where adding first would give 520.
        AddModifier(new Vector3Modifier(LogicEntityProps.LIGHT_RANGE, NumberOperator.Add, Vector3.One * 160, LATE));
    }
}

[AutoBuffDefinition(VanillaBuffNames.Armor.easyArmor)]
public class EasyArmorBuff : BuffDefinition
{
    /// <summary>
    /// Halves the armour's maximum health, so 200 becomes 100.
    /// </summary>
    public EasyArmorBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new ArmorMaxHealthModifier(NumberOperator.Multiply, 0.5f, 0));
}

[AutoBuffDefinition(VanillaBuffNames.Enemy.hardEnemy)]
public class HardEnemyBuff : BuffDefinition
{
    public HardEnemyBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(VanillaEntityProps.ATTACK_SPEED, NumberOperator.Multiply, 1.5f, 0));
}
