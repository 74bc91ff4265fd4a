namespace Lumo.Debugs;

// Runs what is written in the console, once it makes sense.
public sealed partial class DebugManager
{
    private const string COMMAND_NOT_FOUND = "<color=red>命令不存在：{0}</color>";
    private const string COMMAND_ERROR = "<color=red>错误：{0}</color>";

    private readonly HashSet<NamespaceID> commandIDSet = [];

    public NamespaceID[] GetAllCommandsID() => [.. commandIDSet];
    public string GetCommandNameByID(NamespaceID id) => id.SpaceName == Main.BuiltinNamespace ? id.Path : id.ToString();
    public NamespaceID? GetCommandIDByName(string name) => NamespaceID.TryParse(name, Main.BuiltinNamespace, out var id) ? id : null;

    public void ExecuteCommand(string command, int times)
    {
        if (PreExecuteCommand(command, out var definition, out var parameters) is { } problem)
        {
            Echo(command);
            PrintLine(problem);
            return;
        }
        for (var i = 0; i < times; i++)
        {
            Echo(command);
            try
            {
                definition!.Invoke(parameters);
            }
            catch (Exception exception)
            {
                PrintLine(Translate(COMMAND_ERROR, exception.Message));
            }
        }
    }

    private static string Translate(string text, params object?[] args) => Main.LanguageManager._p(LogicStrings.CONTEXT_COMMAND_OUTPUT, text, args);

    private void Echo(string command) => Print($"> {command}\n");

    // What is wrong with it, or nothing.
    private string? PreExecuteCommand(string command, out CommandDefinition? definition, out string[] parameters)
    {
        (definition, parameters) = (null, []);
        if (CommandUtility.SplitCommand(command) is not [var name, ..] parts)
            return string.Empty;
        definition = Main.Game.GetCommandDefinition(GetCommandIDByName(name));
        if (definition is null)
            return Translate(COMMAND_NOT_FOUND, name);
        try
        {
            ValidateCommand(definition, parts);
            parameters = parts[1..];
            return null;
        }
        catch (Exception exception) when (exception is ArgumentException or InvalidOperationException)
        {
            return Translate(COMMAND_ERROR, exception.Message);
        }
    }

    private void ValidateCommand(CommandDefinition command, string[] parts)
    {
        if (command.MustInLevel() && Main.LevelManager.GetLevel() is null)
            throw new InvalidOperationException(Translate(LogicStrings.COMMAND_MUST_IN_LEVEL));
        var variants = command.GetVariants() ?? [];
        var variant = GetBestFitCommandVariant(variants, parts, false) ?? throw new ArgumentException(Translate(LogicStrings.COMMAND_INCORRECT_FORMAT));
        if (variant.HasSubname() && !HasSubname(variant, parts))
        {
            throw new ArgumentException(Translate(parts.Length < 2 ? LogicStrings.COMMAND_MISSING_SUBNAME : LogicStrings.COMMAND_INCORRECT_SUBNAME,
                string.Join(',', variants.Where(other => other.HasSubname()).Select(other => other.Subname))));
        }
        // Whoever shouts means the same.
        if (variant.HasSubname())
            parts[1] = variant.Subname!;
        foreach (var (i, parameter) in variant.Parameters.Index())
        {
            var index = variant.GetCommandPartIndexOfParameter(i);
            if (index < parts.Length && !FitsCommandParameter(parameter, parts[index]))
                throw new ArgumentException(Translate(LogicStrings.COMMAND_INCORRECT_PARAMETER, parameter.Name));
            if (index >= parts.Length && !parameter.Optional)
                throw new ArgumentException(Translate(LogicStrings.COMMAND_MISSING_PARAMETER, parameter.Name));
        }
        if (parts.Length > variant.GetMaxCommandPartCount())
            throw new ArgumentException(Translate(LogicStrings.COMMAND_INCORRECT_PARAMETER_COUNT));
    }

    private static bool HasSubname(ICommandVariantMeta variant, string[] parts) =>
        parts.Length > 1 && string.Equals(parts[1], variant.Subname, StringComparison.OrdinalIgnoreCase);

    private ICommandVariantMeta? GetBestFitCommandVariant(ICommandVariantMeta[] variants, string[] parts, bool uncompleted)
    {
        var (best, most) = ((ICommandVariantMeta?)null, 0);
        foreach (var variant in variants)
        {
            var count = GetCommandVariantFitPartCount(variant, parts, uncompleted);
            if (count > most)
                (best, most) = (variant, count);
        }
        return best;
    }

    // How many words make sense, from the first on.
    private int GetCommandVariantFitPartCount(ICommandVariantMeta variant, string[] parts, bool uncompleted)
    {
        if (parts.Length > variant.GetMaxCommandPartCount())
            return 0;
        if (variant.HasSubname() && !HasSubname(variant, parts))
            return 1;
        for (var i = 0; i < variant.Parameters.Length && variant.GetCommandPartIndexOfParameter(i) is var index && index < parts.Length; i++)
        {
            // Nobody can tell yet what is still being written.
            if (uncompleted && index == parts.Length - 1)
                return parts.Length;
            if (!FitsCommandParameter(variant.Parameters[i], parts[index]))
                return index;
        }
        return parts.Length;
    }

    private bool FitsCommandParameter(ICommandParameterMeta parameter, string text) => parameter.Type switch
    {
        _ when parameter.Optional && text == CommandUtility.DEFAULT_VALUE_PARAMETER => true,
        "command" => GetCommandIDByName(text) is { } id && commandIDSet.Contains(id),
        "int" => ParseHelper.TryParseInt(text, out _),
        "float" => ParseHelper.TryParseFloat(text, out var number) && float.IsFinite(number),
        "id" => NamespaceID.TryParse(text, Main.BuiltinNamespace, out var id) && FitsCommandParameterID(parameter.IDType, id),
        _ => false,
    };

    private static bool FitsCommandParameterID(string? type, NamespaceID id) => type switch
    {
        "entity" => Main.Game.GetEntityDefinition(id) is not null,
        "seed" => Main.Game.GetSeedDefinition(id) is not null,
        "artifact" => Main.Game.GetArtifactDefinition(id) is not null,
        "armor" => Main.Game.GetArmorDefinition(id) is not null,
        "armor_slot" => Main.Game.GetArmorSlotDefinition(id) is not null,
        _ => true,
    };
}
