namespace Lumo.Vanilla.GameContent.Commands;

/// <summary>Saves the level as it stands.</summary>
[AutoCommandDefinition(VanillaCommandNames.save)]
public class Save(string nsp, string name) : LevelCommand(nsp, name)
{
    private const string SAVED = "已保存关卡状态";

    protected override void Invoke(LevelEngine level, string[] parameters)
    {
        level.SaveStateData();
        PrintLine(Global.Localization.GetTextParticular(SAVED, LogicStrings.CONTEXT_COMMAND_OUTPUT));
    }
}
