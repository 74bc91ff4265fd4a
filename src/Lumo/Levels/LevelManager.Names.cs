namespace Lumo.Levels;

public sealed partial class LevelManager
{
    private const string CONTEXT = "levelname";

    public string GetStageName(NamespaceID? stageID) => Main.Game.GetStageDefinition(stageID) is { } stage
        ? GetStageName(stage.GetLevelName(), stage.GetDayNumber())
        : Main.LanguageManager._p(CONTEXT, LogicStrings.LEVEL_NAME_UNKNOWN);

    /// <summary>With the round, where there are many.</summary>
    public string GetStageName(LevelEngine level)
    {
        var name = GetStageName(level.GetLevelName() is { Length: > 0 } own ? own : LogicStrings.LEVEL_NAME_UNKNOWN, level.GetDayNumber());
        return level.IsEndless() && level.CurrentFlag > 0
            ? Main.LanguageManager._pn(CONTEXT, LogicStrings.LEVEL_NAME_ENDLESS_FLAGS_TEMPLATE, level.CurrentFlag, name, level.CurrentFlag)
            : name;
    }

    private string GetStageName(string? nameKey, int day)
    {
        var name = Main.LanguageManager._p(CONTEXT, nameKey ?? string.Empty);
        return day > 0 ? Main.LanguageManager._pn(CONTEXT, LogicStrings.LEVEL_NAME_DAY_TEMPLATE, day, name, day) : name;
    }
}
