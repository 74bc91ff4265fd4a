/*
 * Maps an entity type to the flag 1 << (type - 1), and types outside PLANT to EFFECT to None.
 */
namespace Lumo.Logic.HeldItems;

public static class HeldTargetFlagHelper
{
    public static HeldTargetFlag GetHeldTargetFlagByType(int type) =>
        type is >= EntityTypes.PLANT and <= EntityTypes.EFFECT ? (HeldTargetFlag)(1 << (type - 1)) : HeldTargetFlag.None;
}
