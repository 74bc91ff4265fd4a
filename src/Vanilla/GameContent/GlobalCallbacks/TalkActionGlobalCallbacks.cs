/*
 * Routes each action named in a dialogue to a preset chosen by what hosts the talk: an archive
 * first, then a map, then a level, and the default preset if there is none of these. A preset is
 * built anew for each action, so it can't carry state in its own fields from one action to the
 * next.
 */
namespace Lumo.Vanilla.GameContent.GlobalCallbacks;

/// <summary>What the dialogues of the story do to the game, by where they are played.</summary>
[ModGlobalCallbacks]
public partial class TalkActionGlobalCallbacks : VanillaGlobalCallbacks
{
    private const int SEVENTH_SLOT_PRICE = 750;

    public override void Apply(Mod mod) => mod.AddTrigger(LogicCallbacks.TALK_ACTION, TalkAction);

    private void TalkAction(LogicCallbacks.TalkActionParams param, CallbackResult result)
    {
        var system = param.system;
        TalkPreset preset =
            system.GetArchive() is { } archive ? new ArchivePreset(archive)
            : system.GetMap() is { } map ? new MapPreset(map)
            : system.GetLevel() is { } level ? new LevelPreset(level)
            : new DefaultPreset();
        preset.TalkAction(system, param.action, param.parameters);
    }

    private static string Text(string text) => Global.Localization.GetText(text);

    private static void Ask(ITalkSystem system, string title, string description, Action<int> onAnswer) =>
        system.ShowDialog(title, description, [Text(LogicStrings.YES), Text(LogicStrings.NO)], onAnswer);

    private static void AskForBranch(ITalkSystem system, string title, string description, int yesSection, int noSection) =>
        Ask(system, title, description, answer =>
        {
            // The answer is an index into the options of Ask: 0 is yes, 1 is no. With any other
            // value no section starts.
            if (answer is 0 or 1)
                system.StartSection(answer == 0 ? yesSection : noSection);
        });

    public abstract class TalkPreset
    {
        /// <summary>
        /// Does nothing, so a preset that doesn't override it ignores the action.
        /// </summary>
        public virtual void TalkAction(ITalkSystem system, string action, string[] parameters) { }
    }
}
