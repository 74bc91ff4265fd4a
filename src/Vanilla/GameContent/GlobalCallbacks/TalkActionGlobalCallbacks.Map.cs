/*
 * Moves the player between chapters when a talk ends one or opens the next. DefaultPreset maps
 * each action to a journey into a level, a return to the map or the end of the game, and runs it
 * as a coroutine. Progress is saved before the transition on the way to a level or back from a
 * chapter, but after it at the end of the game. MapPreset inherits all of this and adds the change
 * of the map to its nightmare form.
 */
using System.Collections;

namespace Lumo.Vanilla.GameContent.GlobalCallbacks;

public partial class TalkActionGlobalCallbacks
{
    /// <summary>From chapter to chapter.</summary>
    public class DefaultPreset : TalkPreset
    {
        public override void TalkAction(ITalkSystem system, string action, string[] parameters)
        {
            base.TalkAction(system, action, parameters);
            switch (action)
            {
                case "goto_dream":
                    // Not saved here, as Travel writes the file right afterwards.
                    Global.Saves.Unlock(VanillaUnlockID.enteredDream);
                    Travel(VanillaMapID.dream, VanillaChapterTransitions.dream, VanillaAreaID.dream, VanillaStageID.dream1);
                    break;
                case "goto_castle":
                    Travel(VanillaMapID.castle, VanillaChapterTransitions.castle, VanillaAreaID.castle, VanillaStageID.castle1);
                    break;
                case "goto_mausoleum":
                    Travel(VanillaMapID.mausoleum, VanillaChapterTransitions.mausoleum, VanillaAreaID.mausoleum, VanillaStageID.mausoleum1);
                    break;
                case "goto_ship":
                    Travel(VanillaMapID.ship, VanillaChapterTransitions.ship, VanillaAreaID.ship, VanillaStageID.ship1);
                    break;
                case "goto_palace":
                    Travel(VanillaMapID.palace, VanillaChapterTransitions.palace, VanillaAreaID.palace, VanillaStageID.palace1);
                    break;
                case "chapter_3_finish":
                    // The finished chapter is named by number, the transition by its place: 3 is
                    // the castle, 4 the mausoleum, 5 the ship.
                    Global.Game.StartCoroutine(FinishChapter(VanillaChapterTransitions.castle));
                    break;
                case "chapter_4_finish":
                    Global.Game.StartCoroutine(FinishChapter(VanillaChapterTransitions.mausoleum));
                    break;
                case "chapter_5_finish":
                    Global.Game.StartCoroutine(FinishChapter(VanillaChapterTransitions.ship));
                    break;
                case "chapter_6_finish":
                    Global.Game.StartCoroutine(FinishGame());
                    break;
            }
        }

        private static void Travel(NamespaceID map, NamespaceID transition, NamespaceID area, NamespaceID stage)
        {
            // Stored before the transition begins, so a player who quits during it finds the new
            // map as the last one.
            Global.Saves.SetLastMapID(map);
            Global.Saves.SaveToFile();
            Global.Game.StartCoroutine(VanillaChapterTransitions.TransitionTalkToLevel(transition, area, stage));
        }

        /// <summary>
        /// Has no yield of its own, so it is a plain method: map and save are done at the call,
        /// before StartCoroutine gets the transition to run. A yield added here would turn it into
        /// an iterator and put both off until the coroutine runs.
        /// </summary>
        private static IEnumerator FinishChapter(NamespaceID transition)
        {
            // Whoever does not see the end of it goes on there, too.
            Global.Saves.SetLastMapID(VanillaMapID.ombrevale);
            Global.Saves.SaveToFile();
            return VanillaChapterTransitions.TransitionToMap(transition, VanillaMapID.ombrevale, true);
        }

        /// <summary>
        /// An iterator, unlike FinishChapter: the call alone does nothing, and what stands below
        /// the yield waits until the transition is through.
        /// </summary>
        private static IEnumerator FinishGame()
        {
            yield return VanillaChapterTransitions.TransitionToMap(VanillaChapterTransitions.palace, VanillaMapID.ombrevale, true);
            // The last talk does not say itself that it was told: whoever leaves before the end of the titles sees both again.
            Global.Saves.Unlock(VanillaUnlockID.palaceFinal);
            Global.Saves.SaveToFile();
            // Shown last, when the map is there and the progress is already on disk, so closing
            // the game at this dialog loses nothing.
            Global.GUI.ShowDialog(Text("通关"), Text("恭喜通关！\n接下来的内容还在开发中，敬请期待！"), [Text(LogicStrings.CONFIRM)]);
        }
    }

    /// <summary>On the map the dream can turn before the player's eyes.</summary>
    public class MapPreset(IMapInterface map) : DefaultPreset
    {
        public override void TalkAction(ITalkSystem system, string action, string[] parameters)
        {
            // Keeps the journeys of DefaultPreset working on the map as well; without this call
            // they would be ignored here.
            base.TalkAction(system, action, parameters);
            if (action != "show_nightmare")
                return;
            // Changes the map now in view, while the unlock and the save below record that the
            // dream has turned.
            map.SetPreset(VanillaMapPresetID.nightmare);
            Global.Saves.Unlock(VanillaUnlockID.dreamIsNightmare);
            Global.Saves.SaveToFile();
        }
    }
}
