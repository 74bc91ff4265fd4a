namespace Lumo.Engine.Levels;

/// <summary>A difficulty: nothing but values, which the rules read.</summary>
public class DifficultyDefinition(string nsp, string name) : Definition(nsp, name)
{
    public sealed override string GetDefinitionType() => EngineDefinitionTypes.DIFFICULTY;
}
