namespace Lumo.Playthrough.Worth;

/// <summary>What a contraption is good for.</summary>
public enum Measure
{
    /// <summary>Health that the enemies lose before one of them reaches the house.</summary>
    Beaten,
    /// <summary>Seconds until one of them does.</summary>
    Held,
    /// <summary>Energy that is there in the end, after all costs.</summary>
    Energy,
    Starshards,
    /// <summary>How far blueprints are charged that were empty in the beginning.</summary>
    Recharge,
}
