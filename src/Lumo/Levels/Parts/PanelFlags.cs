namespace Lumo.Levels.Parts;

/// <summary>What lies open over the choice of blueprints.</summary>
[Flags]
public enum PanelFlags
{
    None = 0,
    Artifact = 1,
    CommandBlock = 2,
}
