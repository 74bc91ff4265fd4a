namespace Lumo.Playthrough;

/// <summary>Those who come down a lane on foot, or those who fly, and what stands against them.</summary>
public sealed class Threat
{
    // What a dispenser's shots take from an enemy while it walks one unit, and how much more than enough feels safe.
    private const float DAMAGE_PER_DISTANCE = 1.1f;
    private const float SAFETY = 1.4f;
    // Nobody plants in the very last moment.
    private const float MARGIN = 60;
    // Against whom nothing helps, something is still little.
    private const float NEXT_TO_NOTHING = 0.05f;
    // Who walks half as fast is shot at for twice as long.
    private const float SLOWED = 2;

    private readonly OrderedDictionary<NamespaceID, float> kinds = [];

    public int Enemies { get; private set; }
    public float Health { get; private set; }
    public float FrontX { get; private set; } = float.MaxValue;

    /// <summary>Who they are, and the health of all of a kind together.</summary>
    public IReadOnlyDictionary<NamespaceID, float> Kinds => kinds;

    /// <summary>How many dispensers those who can reach them are worth.</summary>
    public float Power { get; private set; }

    /// <summary>The health that would get through.</summary>
    public float GetDanger(float homeX) => Health * SAFETY - Power * MathF.Max(0, FrontX - homeX) * DAMAGE_PER_DISTANCE;

    /// <summary>Whether one more shooter would come too late if it came any later.</summary>
    public bool IsUrgent(float homeX) =>
        GetDanger(homeX) > 0 && Health * SAFETY > (Power + 1) * MathF.Max(0, FrontX - homeX - MARGIN) * DAMAGE_PER_DISTANCE;

    /// <summary>The worth of these contraptions: whoever takes long to beat counts for as long.</summary>
    public static float GetPower(
        IReadOnlyList<NamespaceID> machines, IReadOnlyDictionary<NamespaceID, float> enemies, bool isHigh, Func<NamespaceID, NamespaceID?, bool, float> judge)
    {
        var time = machines.Contains(VanillaContraptionID.stoneEye) ? SLOWED : 1;
        if (enemies.Count == 0)
            return machines.Sum(machine => judge(machine, null, isHigh)) * time;
        var work = enemies.Sum(kind => kind.Value / MathF.Max(NEXT_TO_NOTHING, machines.Sum(machine => judge(machine, kind.Key, isHigh))));
        var power = work > 0 ? enemies.Values.Sum() / work * time : 0;
        return power > NEXT_TO_NOTHING ? power : 0;
    }

    internal void Count(Entity enemy)
    {
        var health = enemy.Health + (enemy.GetMainArmor()?.Health ?? 0);
        Enemies++;
        Health += health;
        kinds[enemy.GetDefinitionID()] = kinds.GetValueOrDefault(enemy.GetDefinitionID()) + health;
        FrontX = MathF.Min(FrontX, enemy.Position.X);
    }

    internal void Judge(IReadOnlyList<NamespaceID> machines, bool isHigh, Func<NamespaceID, NamespaceID?, bool, float> judge) =>
        Power = GetPower(machines, kinds, isHigh, judge);
}
