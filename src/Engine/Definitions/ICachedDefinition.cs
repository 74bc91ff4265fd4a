namespace Lumo.Engine.Definitions;

/// <summary>A definition that holds others, looked up once all content is there.</summary>
public interface ICachedDefinition
{
    void CacheContents(IGameContent content);
    void ClearCaches();
}
