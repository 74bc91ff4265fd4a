namespace Lumo.Vanilla.GameContent.Commands;

/// <summary>Leads somewhere, which nobody may leave a level for.</summary>
public abstract class SceneCommand(string nsp, string name) : CommandDefinition(nsp, name)
{
    private const string NOT_IN_LEVEL = "该命令不能在关卡中调用";

    protected static void RefuseInLevel()
    {
        if (Global.Level.IsInLevel())
            throw new InvalidOperationException(Global.Localization.GetTextParticular(NOT_IN_LEVEL, LogicStrings.CONTEXT_COMMAND_OUTPUT));
    }
}
