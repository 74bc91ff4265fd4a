namespace Lumo.Logic.Grids;

/// <summary>Why a blueprint cannot be placed or used, in words for the player.</summary>
public class ErrorMessageDefinition(string nsp, string name, string definitionType, string errorMessage) : Definition(nsp, name)
{
    /// <summary>The text before its translation.</summary>
    public string Message { get; set; } = errorMessage;
    public string DefinitionType { get; } = definitionType;

    public override string GetDefinitionType() => DefinitionType;
}
