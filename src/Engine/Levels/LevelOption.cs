/*
 * Carries a level's settings in memory and turns them into a SerializableLevelOption and back.
 * Both directions copy field by field, so a new setting needs a property here, a field there and a
 * line in each method.
 */
namespace Lumo.Engine.Levels;

/// <summary>The settings that a level keeps from beginning to end.</summary>
public class LevelOption
{
    public int LeftFaction { get; set; }
    public int RightFaction { get; set; }

    /// <summary>Ticks in a second.</summary>
    public int TPS { get; set; } = Ticks.defaultTPS;
    public int CardSlotCount { get; set; }
    public int StarshardSlotCount { get; set; }
    public float MaxEnergy { get; set; }

    public SerializableLevelOption Serialize() => new()
    {
        leftFaction = LeftFaction,
        rightFaction = RightFaction,
        tps = TPS,
        cardSlotCount = CardSlotCount,
        starshardSlotCount = StarshardSlotCount,
        maxEnergy = MaxEnergy,
    };

    /// <summary>
    /// The saved tps takes the place of the default that the initialiser gave. A null argument
    /// throws, as its fields are read unchecked.
    /// </summary>
    public static LevelOption Deserialize(SerializableLevelOption seri) => new()
    {
        LeftFaction = seri.leftFaction,
        RightFaction = seri.rightFaction,
        TPS = seri.tps,
        CardSlotCount = seri.cardSlotCount,
        StarshardSlotCount = seri.starshardSlotCount,
        MaxEnergy = seri.maxEnergy,
    };
}
