namespace Lumo.Logic.Commands;

/// <summary>A command of the debug console. It reports a failure by throwing; the console shows the message.</summary>
public abstract class CommandDefinition(string nsp, string name) : Definition(nsp, name)
{
    public sealed override string GetDefinitionType() => LogicDefinitionTypes.COMMAND;
    public abstract void Invoke(string[] parameters);

    public void Print(string text) => Global.Debugs.Print(text);
    public void PrintLine(string text) => Print(text + "\n");
    public void PrintLine() => Print("\n");
}
