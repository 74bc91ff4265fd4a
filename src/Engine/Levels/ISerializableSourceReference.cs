namespace Lumo.Engine.Levels;

/// <summary>A saved source reference.</summary>
public interface ISerializableSourceReference
{
    ILevelSourceReference ToDeserialized(LevelEngine level);
}
