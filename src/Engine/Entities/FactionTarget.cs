namespace Lumo.Engine.Entities;

/// <summary>Which factions an effect reaches, as seen from its own.</summary>
public enum FactionTarget
{
    Any = 0,
    Friendly = 1,
    Hostile = 2,
}
