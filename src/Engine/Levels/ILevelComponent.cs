namespace Lumo.Engine.Levels;

/// <summary>A service of the host, such as sound or the lawn's picture, plugged into a level.</summary>
public interface ILevelComponent
{
    NamespaceID GetID();
    void PostAttach(LevelEngine level);
    void PostDetach(LevelEngine level);
    void OnStart();
    void Update();
    ISerializableLevelComponent ToSerializable();
    void InitFromSerializable(ISerializableLevelComponent seri);
    void LoadFromSerializable(ISerializableLevelComponent seri);
}
