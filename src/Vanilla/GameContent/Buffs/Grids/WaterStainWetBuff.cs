/*
 * Marks a grid cell as wet while the buff is on it.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Grids;

[AutoBuffDefinition(VanillaBuffNames.Grid.waterStainWet)]
public class WaterStainWetBuff : BuffDefinition
{
    public WaterStainWetBuff(string nsp, string name) : base(nsp, name) => AddModifier(new BooleanModifier(LogicGridProps.IS_WET, true, 0));
}
