/*
 * Starts or skips dialogue through the level's talk component, naming it by group and section.
 * Without the component nothing is told and none of the callbacks run, so steps that wait for
 * onEnd or onSkipped don't follow.
 */
namespace Lumo.Logic.Levels;

public static partial class LogicLevelExt
{
    public static ITalkComponent? GetTalkComponent(this LevelEngine level) => level.GetComponent<ITalkComponent>();

    public static bool IsTellingTalk(this LevelEngine level) => level.GetTalkComponent()?.IsTelling ?? false;

    public static void StartTalk(this LevelEngine level, NamespaceID groupID, int section, float delay = 1, Action? onEnd = null) =>
        level.GetTalkComponent()?.StartTalk(groupID, section, delay, onEnd);
    public static void SkipAllTalks(this LevelEngine level, NamespaceID groupID, int section, Action? onSkipped = null) =>
        level.GetTalkComponent()?.AutoSkipTalks(groupID, section, onSkipped);
    /// <summary>
    /// The default delay is 0 here but 1 in StartTalk, so swapping one call for the other changes
    /// the timing.
    /// </summary>
    public static void SimpleStartTalk(
        this LevelEngine level,
        NamespaceID groupID,
        int section,
        float delay = 0,
        Action? onSkipped = null,
        Action? onStarted = null,
        Action? onEnd = null) =>
        level.GetTalkComponent()?.SimpleStartTalk(groupID, section, delay, onSkipped, onStarted, onEnd);
}
