namespace Lumo.Vanilla.GameContent.Buffs.Levels;

[AutoBuffDefinition(VanillaBuffNames.Level.skywardNight)]
public class SkywardNightBuff : BuffDefinition
{
    public SkywardNightBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new IntModifier(LogicLevelProps.DAY_NIGHT_CYCLE_OVERRIDE, IntegerOperator.Set, LogicDayNightCycles.NIGHT, 0));
}
