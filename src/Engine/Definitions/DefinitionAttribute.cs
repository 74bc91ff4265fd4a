namespace Lumo.Engine.Definitions;

/// <summary>Names a definition class. Start-up makes one definition of it for each such attribute.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public class DefinitionAttribute(string name, string type) : Attribute
{
    public string Name { get; } = name;
    public string Type { get; } = type;
}
