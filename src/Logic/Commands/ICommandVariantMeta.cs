namespace Lumo.Logic.Commands;

/// <summary>One way to write a command: its name, perhaps a fixed word, then parameters.</summary>
public interface ICommandVariantMeta
{
    string? Description { get; }
    string? Subname { get; }
    ICommandParameterMeta[] Parameters { get; }
    string GetGrammarText(string commandName);

    int GetMaxCommandPartCount() => GetCommandPartIndexOfParameter(Parameters.Length);
    int GetCommandPartIndexOfParameter(int parameterIndex) => parameterIndex + (HasSubname() ? 2 : 1);
    int GetParameterIndexOfCommandPart(int partIndex) => partIndex - (HasSubname() ? 2 : 1);
    bool HasSubname() => !string.IsNullOrEmpty(Subname);
}
