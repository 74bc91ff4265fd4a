/*
 * Plays the actions of a talk in the archive, where nothing is bought and no tutorial starts.
 * Where a level would check money or change the stage, ArchivePreset asks the player which way the
 * talk shall go. It does so through Branch, which adds the common archive title and leads to one
 * of two sections. The questions at the top belong to the whole partial class, so LevelPreset uses
 * some of them too.
 */
namespace Lumo.Vanilla.GameContent.GlobalCallbacks;

public partial class TalkActionGlobalCallbacks
{
    private const string ASK_TUTORIAL = "是否进行新手教程？";
    private const string ASK_ENOUGH_MONEY = "是否拥有足够的金钱？";
    private const string ASK_SEVENTH_SLOT = "购买第七个器械槽位？";

    /// <summary>A talk seen again: the player only chooses which way it went.</summary>
    public class ArchivePreset(IArchiveInterface archive) : TalkPreset
    {
        private static readonly SpriteReference nightmareBackground = VanillaArchiveBackgrounds.nightmare;

        public override void TalkAction(ITalkSystem system, string action, string[] parameters)
        {
            // The shared actions run first; an action without a case below does nothing more.
            base.TalkAction(system, action, parameters);
            switch (action)
            {
                case "create_tutorial_form":
                    Branch(system, Text(ASK_TUTORIAL), 1, 2);
                    break;
                case "try_buy_seventh_slot":
                    // The player answers for the purse: the real money is not looked at, and the
                    // sections match those LevelPreset reaches by its own check.
                    Branch(system, ArchiveText(ASK_ENOUGH_MONEY), 1, 2);
                    break;
                case "create_seventh_slot_form":
                    Branch(system, Text(ASK_SEVENTH_SLOT), 3, 4);
                    break;
                case "show_nightmare":
                    // Changes only the picture; unlike on the map, nothing is unlocked or saved.
                    archive.SetBackground(nightmareBackground);
                    break;
            }
        }

        private static void Branch(ITalkSystem system, string question, int yesSection, int noSection) =>
            AskForBranch(system, ArchiveText(LogicStrings.ARCHIVE_BRANCH), question, yesSection, noSection);

        /// <summary>
        /// Looks the text up in the archive's own context, so the same words can be translated
        /// differently elsewhere.
        /// </summary>
        private static string ArchiveText(string text) => Global.Localization.GetTextParticular(text, LogicStrings.CONTEXT_ARCHIVE);
    }
}
