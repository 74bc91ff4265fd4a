namespace Lumo.Engine.Levels;

/// <summary>The material of a body or an armor, which may change the damage that hits it.</summary>
public abstract class ShellDefinition(string nsp, string name) : Definition(nsp, name)
{
    public sealed override string GetDefinitionType() => EngineDefinitionTypes.SHELL;

    public virtual void EvaluateDamage(DamageInput damageInfo) { }
}
