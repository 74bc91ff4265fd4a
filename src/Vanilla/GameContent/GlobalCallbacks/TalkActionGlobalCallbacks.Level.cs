/*
 * Carries out talk actions inside a running level: changing to a tutorial stage, placing a
 * dispenser or selling the seventh slot. The sale takes several steps, driven by the talk. First
 * the money is checked and section 1 or 2 started; a later action asks the question, and its
 * answer starts section 3 or 4. The money display is held visible from the successful check until
 * the answer.
 */
namespace Lumo.Vanilla.GameContent.GlobalCallbacks;

public partial class TalkActionGlobalCallbacks
{
    /// <summary>In a level a talk can begin a tutorial or sell a slot.</summary>
    public class LevelPreset(LevelEngine level) : TalkPreset
    {
        private const int DISPENSER_COLUMN = 4;
        private const int DISPENSER_LANE = 2;

        public override void TalkAction(ITalkSystem system, string action, string[] parameters)
        {
            base.TalkAction(system, action, parameters);
            switch (action)
            {
                case "start_tutorial":
                    level.ChangeStage(VanillaStageID.tutorial);
                    break;
                case "start_starshard_tutorial":
                    level.ChangeStage(VanillaStageID.starshardTutorial);
                    break;
                case "start_trigger_tutorial":
                    level.ChangeStage(VanillaStageID.triggerTutorial);
                    break;
                case "prepare_starshard_tutorial":
                    PlaceDispenser();
                    break;
                case "create_tutorial_form":
                    AskForBranch(system, Text("新手教程"), Text(ASK_TUTORIAL), 1, 2);
                    break;
                case "try_buy_seventh_slot":
                    TryBuySeventhSlot(system);
                    break;
                case "create_seventh_slot_form":
                    Ask(system, Text("购买"), Text(ASK_SEVENTH_SLOT), answer => AnswerSeventhSlot(system, answer));
                    break;
            }
        }

        private void PlaceDispenser()
        {
            // Does nothing if the grid is missing or the dispenser cannot stand there, so a
            // repeated action need not place a second one.
            if (level.GetGrid(DISPENSER_COLUMN, DISPENSER_LANE) is { } grid && grid.CanSpawnEntity(VanillaContraptionID.dispenser))
                level.Spawn(VanillaContraptionID.dispenser, grid.GetEntityPosition(), null);
        }

        private void TryBuySeventhSlot(ITalkSystem system)
        {
            level.ShowMoney();
            var enough = Global.Saves.GetMoney() >= SEVENTH_SLOT_PRICE;
            if (enough)
                level.SetMoneyFade(false);
            system.StartSection(enough ? 1 : 2);
        }

        private void AnswerSeventhSlot(ITalkSystem system, int answer)
        {
            // Other answers than yes (0) and no (1) are dropped: no section starts and the money
            // stays in view.
            if (answer is not (0 or 1))
                return;
            // A yes that can no longer be paid, or for a slot already owned, is treated like a no
            // and leads to section 4 without any charge.
            var buys = answer == 0 && CanBuySeventhSlot();
            if (buys)
            {
                // Price and slot are both changed before the one save, so the file never holds the
                // payment without the slot. The running level is brought up to date last, when the
                // unlock is in place.
                Global.Saves.AddMoney(-SEVENTH_SLOT_PRICE);
                Global.Saves.Unlock(VanillaUnlockID.blueprintSlot1);
                Global.Saves.SaveToFile();
                level.UpdatePersistentLevelUnlocks();
            }

            // Started after the purchase is complete, so the section's own actions find the slot
            // unlocked and the money paid.
            system.StartSection(buys ? 3 : 4);
            level.SetMoneyFade(true);
        }

        // Looked at again: much can have happened since the offer.
        private static bool CanBuySeventhSlot() =>
            Global.Saves.GetMoney() >= SEVENTH_SLOT_PRICE && !Global.Saves.IsUnlocked(VanillaUnlockID.blueprintSlot1);
    }
}
