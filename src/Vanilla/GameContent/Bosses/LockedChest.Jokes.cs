/*
 * Runs a fixed series of jokes as the chest's health falls in its second phase, and ends the fight
 * when it has revived too often. A counter on the chest names the next joke; the idle state asks
 * ShouldTriggerNextJoke and then calls TriggerNextJoke, which starts the matching state or, for
 * the choice of fate, opens dialogs. JokeState is the base that keeps the chest invincible during
 * a joke, and BombardState is the first one built on it. TiredState stands outside the series and
 * finishes the chest off.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

// At the expense of the others.
public partial class LockedChest
{
    public const int JOKE_BOMBARD = 0;
    public const int JOKE_CHOOSE_YOUR_FATE = 1;
    public const int JOKE_SUMMON_WITHER = 2;
    public const int JOKE_GIANTIZE = 3;
    public const int JOKE_FIRE_BREATH = 4;
    /// <summary>
    /// Must stay one above the last joke: it ends the series and also sets the health steps in
    /// ShouldTriggerNextJoke.
    /// </summary>
    public const int JOKE_COUNT = 5;
    public const float BOMBARD_RADIUS = 200;
    public const float BOMBARD_DAMAGE_MULTIPLIER = 18;

    private const int FATE_PAUSE_LEVEL = 100;
    private const string CONTEXT_LOCKED_CHEST_TEXT = "locked_chest_text";

    /// <summary>One for each seventh of its second life.</summary>
    public static bool ShouldTriggerNextJoke(Entity chest)
    {
        var joke = GetNextJoke(chest);
        if (joke >= JOKE_COUNT)
            return false;
        var health = chest.GetMaxHealth() * PHASE_2_THRESOLD;
        // With 7000 health at the start of the phase, joke 0 comes below 6000, joke 1 below 5000
        // and joke 4 below 2000, so the last two sevenths bring nothing new. One heavy hit may
        // pass several marks; the jokes still come one by one and in order.
        return chest.Health < health - health * (joke + 1) / (JOKE_COUNT + 2);
    }

    /// <summary>
    /// Expects a counter below JOKE_COUNT, as ShouldTriggerNextJoke ensures. The counter moves on
    /// before the state starts, so a joke that is cut short is not repeated.
    /// </summary>
    public static void TriggerNextJoke(Entity chest)
    {
        var joke = GetNextJoke(chest);
        // Whoever leaves instead of choosing is asked again.
        if (joke != JOKE_CHOOSE_YOUR_FATE)
            SetNextJoke(chest, joke + 1);
        switch (joke)
        {
            case JOKE_BOMBARD: SwitchState(chest, STATE_BOMBARD); break;
            case JOKE_CHOOSE_YOUR_FATE: ChooseYourFate(chest); break;
            case JOKE_SUMMON_WITHER: SwitchState(chest, STATE_SUMMON_WITHER); break;
            case JOKE_GIANTIZE: SwitchState(chest, STATE_GIANTIZE); break;
            case JOKE_FIRE_BREATH: SwitchState(chest, STATE_FIREBREATH); break;
        }
    }

    /// <summary>Not that it matters.</summary>
    public static void ChooseYourFate(Entity chest)
    {
        var level = chest.Level;
        // The option picked is ignored. The second dialog has a single answer, and only that
        // answer moves the counter on, calls Biohazard and lets the game resume.
        SlenderMan.ChooseFate(chest, chest.RNG, _ => level.ShowDialog(
            GetMessage("哦不好意思"), GetMessage("我忘说了，你选什么都没用。"), [GetMessage("？")], _ =>
            {
                SetNextJoke(chest, JOKE_CHOOSE_YOUR_FATE + 1);
                SlenderMan.Biohazard(chest);
                level.ResumeGameDelayed(FATE_PAUSE_LEVEL);
            }));
    }

    private static string GetMessage(string key) => Global.Localization.GetTextParticular(key, CONTEXT_LOCKED_CHEST_MESSAGE);

    private static void Say(Entity chest, string key)
    {
        var param = chest.GetSpawnParams();
        // The text is the lookup key together with its context, which differs from the one
        // GetMessage uses. Rewording a key here also means changing its translations.
        param.SetProperty(FloatingText.PROP_TEXT, Global.Localization.GetTextParticular(key, CONTEXT_LOCKED_CHEST_TEXT));
        chest.Spawn(VanillaEffectID.floatingText, chest.GetCenter(), param);
    }

    /// <summary>Nobody spoils a joke: meanwhile it cannot be hurt.</summary>
    public abstract class JokeState(int state, StateStep[] steps) : HoppingState(state, steps)
    {
        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            SetFlipX(entity, false);
            entity.AddBuff<LockedChestInvincibleBuff>();
        }

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            // A state that overrides OnExit must call this base, or the chest stays invincible.
            base.OnExit(machine, entity);
            entity.RemoveBuffs<LockedChestInvincibleBuff>();
        }
    }

    /// <summary>Bombs on every cell. None goes off, but the chest does.</summary>
    public class BombardState() : JokeState(STATE_BOMBARD,
    [
        new(SUBSTATE_BOMB_FALL)
        {
            Time = 150,
            Sound = VanillaSoundID.wood,
            Start = static chest =>
            {
                SummonBombs(chest);
                Say(chest, "炸弹来咯！");
            },
        },
        new(SUBSTATE_BOMB_DISAPPEARED)
        {
            Time = 30,
            Sound = VanillaSoundID.lockedChestGiggles,
            Start = static chest => Say(chest, "我才是炸弹！"),
        },
        new(SUBSTATE_JUMP)
        {
            Animation = ANIMATION_STATE_JUMP,
            Start = static chest => StartJump(chest, JUMP_SECONDS, chest.Level.GetLawnCenter()),
            Update = LeaveShadow,
            Goal = IsOnGround,
            Then = static chest =>
            {
                // Explodes while still in the joke state, and so still under the buff that OnExit
                // removes. With a damage of 100 the blast deals 1800.
                Nuke.Explode(chest, BOMBARD_RADIUS, chest.GetDamage() * BOMBARD_DAMAGE_MULTIPLIER);
                Nuke.ExplodeEffects(chest);
                stateMachine.StartState(chest, STATE_IDLE);
            },
        },
    ])
    {
        public const int SUBSTATE_BOMB_FALL = 3;
        public const int SUBSTATE_BOMB_DISAPPEARED = 4;
        public const int SUBSTATE_JUMP = 5;

        private const int FUSE_TIME = 90;
        private const float BOMB_HEIGHT = 1000;
        private const float FALL_RESISTANCE = 10000;

        // Spawns a TNT high above each cell, all from one set of parameters. With an empty list of
        // grid layers the bombs occupy no cell, so it does not matter what stands there.
        public static void SummonBombs(Entity chest)
        {
            var param = chest.GetSpawnParams();
            param.SetProperty(TNT.PROP_DUMB, true);
            param.SetProperty(LogicEntityProps.GRID_LAYERS, []);
            param.SetProperty(VanillaEntityProps.FALL_RESISTANCE, FALL_RESISTANCE);
            param.SetProperty(VanillaEntityProps.INVISIBLE, true);
            param.SetProperty(EngineEntityProps.INVINCIBLE, true);
            param.SetProperty(EngineEntityProps.COLLISION_DETECTION, EntityCollisionHelper.DETECTION_DISABLED);
            foreach (var grid in chest.Level.GetAllGrids())
            {
                if (grid is null || chest.Spawn(VanillaContraptionID.tnt, grid.GetEntityPosition() + new Vector3(0, BOMB_HEIGHT, 0), param) is not { } tnt)
                    continue;
                IgnitableBehaviour.Ignite(tnt);
                // Set after Ignite, so that 90 is the fuse that counts. It fits into the 150 of
                // the falling step, before the chest speaks again.
                IgnitableBehaviour.GetExplosionTimer(tnt)?.ResetTime(FUSE_TIME);
            }
        }
    }

    /// <summary>Has had enough.</summary>
    public class TiredState() : SteppedState(STATE_TIRED, ANIMATION_STATE_IDLE,
    [
        new(SUBSTATE_STAND) { Time = 60, Start = static chest => chest.AddBuff<LockedChestInvincibleBuff>() },
        new(SUBSTATE_SPOKE) { Time = 60, Sound = VanillaSoundID.pop, Start = static chest => Say(chest, "你有完没完？"), Then = ReallyDestroy },
    ])
    {
        // The buff from this step keeps the chest from being hurt while it waits and speaks; the
        // end comes from ReallyDestroy after the second step.
        public const int SUBSTATE_STAND = 0;
        public const int SUBSTATE_SPOKE = 1;
    }
}
