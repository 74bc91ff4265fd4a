namespace Lumo.Vanilla.GameContent.Commands;

/// <summary>Wipes the console.</summary>
[AutoCommandDefinition(VanillaCommandNames.clear)]
public class Clear(string nsp, string name) : CommandDefinition(nsp, name)
{
    public override void Invoke(string[] parameters) => Global.Debugs.ClearConsole();
}
