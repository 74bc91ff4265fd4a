/*
 * Declares the property keys shared by the battle tests; Battle counts enemy deaths under KILLS on
 * the level itself.
 */
namespace Lumo.Engine.Tests.Battles;

[PropertyRegistryRegion("battle")]
public static class BattleProps
{
    public static readonly PropertyMeta<float> SPEED = new("speed", 1);
    public static readonly PropertyMeta<float> STRENGTH = new("strength", 1);
    public static readonly PropertyMeta<FrameTimer> TIMER = new("timer");
    public static readonly PropertyMeta<int> KILLS = new("kills");
}
