namespace Lumo.Logic.Commands;

public interface ICommandParameterMeta
{
    string Name { get; }
    string? Description { get; }
    bool Optional { get; }
    string Type { get; }
    /// <summary>What kind of identifier the console suggests.</summary>
    string? IDType { get; }
    string GetTypeName();
}
