namespace Lumo.Vanilla.GameContent.Commands;

/// <summary>Lists the commands, or tells of one.</summary>
[AutoCommandDefinition(VanillaCommandNames.help)]
public class Help(string nsp, string name) : CommandDefinition(nsp, name)
{
    private const string DETAILS = "有关某个命令的详细信息，请输入\"/help <命令名>\"";

    public override void Invoke(string[] parameters)
    {
        if (parameters.Length == 0)
            ListCommands();
        else if (Global.Game.GetCommandDefinition(Global.Debugs.GetCommandIDByName(parameters[0])) is { } command)
            Describe(command, parameters[0]);
    }

    private static string Translate(string? text, string context) =>
        string.IsNullOrEmpty(text) ? string.Empty : Global.Localization.GetTextParticular(text, context);

    private void ListCommands()
    {
        foreach (var id in Global.Debugs.GetAllCommandsID().OrderBy(Global.Debugs.GetCommandNameByID, StringComparer.Ordinal))
        {
            if (Global.Game.GetCommandDefinition(id) is { } command)
                PrintLine($"/{Global.Debugs.GetCommandNameByID(id)} - {Translate(command.GetDescription(), LogicStrings.CONTEXT_COMMAND_DESCRIPTION)}");
        }
        PrintLine();
        PrintLine(Translate(DETAILS, LogicStrings.CONTEXT_COMMAND_OUTPUT));
    }

    private void Describe(CommandDefinition command, string name)
    {
        PrintLine(name);
        foreach (var variant in command.GetVariants() ?? [])
        {
            PrintLine();
            PrintLine(variant.GetGrammarText(name));
            PrintLine(Translate(variant.Description, LogicStrings.CONTEXT_COMMAND_VARIANT_DESCRIPTION));
            PrintLine();
            foreach (var parameter in variant.Parameters)
            {
                var type = Translate(parameter.GetTypeName(), LogicStrings.CONTEXT_COMMAND_PARAMETER_TYPE);
                var description = Translate(parameter.Description, LogicStrings.CONTEXT_COMMAND_PARAMETER_DESCRIPTION);
                PrintLine($"{parameter.Name}: [{type}] {description}");
            }
        }
    }
}
