namespace Lumo.Playthrough;

/// <summary>Those who come down a lane on foot, or those who fly, and what stands against them.</summary>
public sealed class Threat
{
    // What a dispenser's shots take from an enemy while it walks one unit, and how much more than enough feels safe.
    private const float DAMAGE_PER_DISTANCE = 1.1f;
    private const float SAFETY = 1.4f;
    // Nobody plants in the very last moment.
    private const float MARGIN = 60;

    public int Enemies { get; private set; }
    public float Health { get; private set; }
    public float FrontX { get; private set; } = float.MaxValue;

    /// <summary>How many dispensers those who can reach them are worth.</summary>
    public float Power { get; internal set; }

    /// <summary>The health that would get through.</summary>
    public float GetDanger(float homeX) => Health * SAFETY - Power * MathF.Max(0, FrontX - homeX) * DAMAGE_PER_DISTANCE;

    /// <summary>Whether one more shooter would come too late if it came any later.</summary>
    public bool IsUrgent(float homeX) =>
        GetDanger(homeX) > 0 && Health * SAFETY > (Power + 1) * MathF.Max(0, FrontX - homeX - MARGIN) * DAMAGE_PER_DISTANCE;

    internal void Count(Entity enemy)
    {
        Enemies++;
        Health += enemy.Health + (enemy.GetMainArmor()?.Health ?? 0);
        FrontX = MathF.Min(FrontX, enemy.Position.X);
    }
}
