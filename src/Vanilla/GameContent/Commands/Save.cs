namespace Lumo.Vanilla.GameContent.Commands;

/// <summary>Saves the level as it stands.</summary>
[AutoCommandDefinition(VanillaCommandNames.save)]
public class Save(string nsp, string name) : LevelCommand(nsp, name)
{
    private const string SAVED = "已保存关卡状态";
    private const string NO_BATTLE = "现在没有可以保存的战斗";

    protected override void Invoke(LevelEngine level, string[] parameters)
    {
        // Whatever is saved goes on as a battle.
        if (!level.IsGameStarted() || level.IsGameOver() || level.IsCleared)
            throw Refuse(NO_BATTLE);
        level.SaveStateData();
        PrintLine(Global.Localization.GetTextParticular(SAVED, LogicStrings.CONTEXT_COMMAND_OUTPUT));
    }
}
