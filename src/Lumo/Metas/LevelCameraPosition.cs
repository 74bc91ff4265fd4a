namespace Lumo.Metas;

/// <summary>What a level shows.</summary>
public enum LevelCameraPosition
{
    House = 0,
    Lawn = 1,
    /// <summary>The enemies to come, beside the choice of blueprints.</summary>
    Choose = 2,
}
