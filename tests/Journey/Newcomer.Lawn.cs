/*
 * Carries out lessons and fights once a level is ready for them. Learn asks a Pupil for moves and
 * lets Do turn them into clicks, while Win lets Strike change the level directly and steps the
 * game on. Both take pickups first and give up with GetStuck when their time is over. They return
 * as soon as something else needs attention, and leave it to their caller to find out what.
 */
using Lumo.Engine.Buffs;
using Lumo.Playthrough;
using Lumo.Vanilla.GameContent.Effects;
using Lumo.Vanilla.GameContent.Stages;
using Lumo.Vanilla.Levels;
using Lumo.Vanilla.Pickups;
using Lumo.Vanilla.Properties;

namespace Lumo.Journey.Tests;

// On the lawn.
internal sealed partial class Newcomer
{
    /// <summary>
    /// Counted in game.Time, which moves only with the game's steps, so a slow machine does not run
    /// into them sooner.
    /// </summary>
    private const float LESSON = 600;
    private const float BATTLE = 200;
    private const float MOMENT = 0.3f;

    /// <summary>Does what a lesson asks for, until it becomes a day like others.</summary>
    private void Learn()
    {
        var lesson = Level.StageID;
        Note($"learns in {lesson}");
        var pupil = new Pupil(Level);
        var end = game.Time + LESSON;
        while (IsIn(lesson))
        {
            if (game.Time > end)
                throw GetStuck("does not understand the lesson");
            // A pickup goes before the next move. When the pupil has no move either, the turn only
            // waits, and that lets the lesson go on.
            if (FindPickup() is { } pickup)
                ClickOnLawn(pickup);
            else if (pupil.Choose() is { } move)
                Do(move);
            Wait(MOMENT);
        }
    }

    /// <summary>With a mighty hand: all waves come at once, and fall. Whatever else there is to see goes its own way.</summary>
    private void Win()
    {
        Note($"fights in {Level.StageID}");
        var end = game.Time + BATTLE;
        // IsNewScene has to end the fight before Strike gets to act: GetReady then closes the
        // window in that scene and records it, so the fight goes on the next time.
        while (IsInLevel() && IsFighting && !Scene.HasDialog() && !IsNewScene())
        {
            if (game.Time > end)
                throw GetStuck("cannot win");
            if (FindPickup() is { } pickup)
            {
                if (pickup.IsEntityOf(VanillaPickupID.clearPickup))
                    Note("takes the reward");
                ClickOnLawn(pickup);
                continue;
            }
            // The scope is closed again before the step below, so it covers the direct changes and
            // not the tick.
            using (game.Loop.Tree.MainThread.Enter())
                Strike();
            game.Step();
        }
    }

    private static void Strike()
    {
        if (Level.GetStageBehaviour<IZombieBehaviour>() is not null)
        {
            foreach (var observer in Level.FindEntities(VanillaEffectID.izObserver))
                IZObserver.SetPass(observer, true);
            return;
        }
        // With 10 waves in all, wave 2 becomes 9 and a timer at 300 becomes 1, so the rest follows
        // almost at once. A level already at wave 10 is not set back.
        if (WaveStageBehaviour.GetWaveTimer(Level) is { } timer && Level.WaveState is VanillaLevelStates.STATE_NOT_STARTED or VanillaLevelStates.STATE_STARTED)
        {
            Level.CurrentWave = Math.Max(Level.CurrentWave, Level.GetTotalWaveCount() - 1);
            timer.Frame = Math.Min(timer.Frame, 1);
        }
        // Whoever comes then has a part to play first.
        if (Level.WaveState == VanillaLevelStates.STATE_AFTER_FINAL_WAVE)
            return;
        // The type pattern covers enemies and bosses alike, and both must also be alive and
        // hostile. NO_REVIVAL goes along as the effect of the damage.
        foreach (var enemy in Level.FindEntities(static entity =>
            entity.Type is EntityTypes.ENEMY or EntityTypes.BOSS && !entity.IsDead && entity.IsHostileEntity()))
            enemy.Die(new DamageEffectList(VanillaDamageEffects.NO_REVIVAL), (Entity?)null);
    }

    private void Do(Move move)
    {
        // Plant aims at a cell by column and lane. The other kinds aim at an entity, and so go
        // through Use.
        switch (move.Kind)
        {
            case MoveKind.Plant:
                if (move.IsTriggered)
                    Click(Screen.triggerSlot!);
                Click($"card {move.Slot}", () => Screen.Blueprints.GetClassicBlueprintAt(move.Slot)?.Object);
                ClickAt(OnScreen(Level.GetEntityGridPosition(move.Column, move.Lane)));
                break;
            case MoveKind.Evoke:
                Use(Screen.starshardPanel!.Icon, move);
                break;
            case MoveKind.Trigger:
                Use(Screen.triggerSlot!, move);
                break;
            case MoveKind.Dig:
                Use(Screen.pickaxeSlot!, move);
                break;
            // A kind of move that is new to Pupil fails here at once, instead of letting a lesson
            // run into its time limit.
            default:
                throw new NotSupportedException($"Nobody has taught the newcomer to {move.Kind}.");
        }
    }

    private void Use(Component tool, Move move)
    {
        Click(tool);
        // Without the entity the tool stays chosen and nothing on the lawn is clicked.
        if (Level.FindEntityByID(move.Entity) is { } entity)
            ClickOnLawn(entity);
    }

    private static Entity? FindPickup() => Level.FindFirstEntity(static entity =>
        entity.Type == EntityTypes.PICKUP && !entity.IsCollected() && !entity.NoCollect() && entity.CanCollect() && !IsTrap(entity));

    // Nobody opens that chest a second time.
    private static bool IsTrap(Entity pickup) => pickup.IsEntityOf(VanillaPickupID.lockedChestPickup) && pickup.GetVariant() > 0;

    // Where it is seen: what lies at the lower edge is drawn a little higher.
    private void ClickOnLawn(Entity entity) => ClickAt(Controller.GetCamera()!.WorldToScreenPoint(
        Controller.GetEntityController(entity)!.Object.Position + Controller.LawnToTransDistance(entity.GetCenter() - entity.Position)));

    /// <summary>
    /// For bare places such as cells. Entities go through ClickOnLawn, which starts from where
    /// their object stands in the scene.
    /// </summary>
    private static Vector2 OnScreen(Vector3 place) => Controller.GetCamera()!.WorldToScreenPoint(Controller.LawnToTrans(place));
}
