namespace Lumo.Logic.Waves;

/// <summary>The terms of a wave's budget: base ^ power x multiplier + addition, rounded up, at most the maximum.</summary>
public class LevelSpawnPointParams
{
    public float basePoints;
    public float addition;
    public float multiplier;
    public float power;
    public float maxPoints;

    public float Calculate() => MathF.Ceiling(MathF.Min(MathF.Pow(basePoints, power) * multiplier + addition, maxPoints));
}
