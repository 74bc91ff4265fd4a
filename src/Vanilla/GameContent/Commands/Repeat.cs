namespace Lumo.Vanilla.GameContent.Commands;

/// <summary>Runs the last command again, so many times.</summary>
[AutoCommandDefinition(VanillaCommandNames.repeat)]
public class Repeat(string nsp, string name) : CommandDefinition(nsp, name)
{
    public override void Invoke(string[] parameters)
    {
        var count = ParseHelper.ParseInt(parameters[0]);
        // This command itself is the newest.
        var last = Global.Debugs.GetCommandHistory().FirstOrDefault(line =>
            CommandUtility.SplitCommand(line) is [var command, ..] && Global.Debugs.GetCommandIDByName(command) != GetID());
        if (last is not null)
            Global.Debugs.ExecuteCommand(last, count);
    }
}
