namespace Lumo.Levels.Parts;

/// <summary>What is saved of a part of the level's screen.</summary>
public class SerializableLevelControllerPart
{
    public NamespaceID? id;
}
