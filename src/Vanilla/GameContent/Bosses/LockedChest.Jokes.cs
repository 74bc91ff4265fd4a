namespace Lumo.Vanilla.GameContent.Bosses;

// At the expense of the others.
public partial class LockedChest
{
    public const int JOKE_BOMBARD = 0;
    public const int JOKE_CHOOSE_YOUR_FATE = 1;
    public const int JOKE_SUMMON_WITHER = 2;
    public const int JOKE_GIANTIZE = 3;
    public const int JOKE_FIRE_BREATH = 4;
    public const int JOKE_COUNT = 5;

    private const int FATE_PAUSE_LEVEL = 100;
    private const string CONTEXT_LOCKED_CHEST_TEXT = "locked_chest_text";

    /// <summary>One for each seventh of its second life.</summary>
    public static bool ShouldTriggerNextJoke(Entity chest)
    {
        var joke = GetNextJoke(chest);
        if (joke >= JOKE_COUNT)
            return false;
        var health = chest.GetMaxHealth() * PHASE_2_THRESOLD;
        return chest.Health < health - health * (joke + 1) / (JOKE_COUNT + 2);
    }

    public static void TriggerNextJoke(Entity chest)
    {
        var joke = GetNextJoke(chest);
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
        SlenderMan.ChooseFate(chest, chest.RNG, _ => level.ShowDialog(
            GetMessage("哦不好意思"), GetMessage("我忘说了，你选什么都没用。"), [GetMessage("？")], _ =>
            {
                SlenderMan.Biohazard(chest);
                level.ResumeGameDelayed(FATE_PAUSE_LEVEL);
            }));
    }

    private static string GetMessage(string key) => Global.Localization.GetTextParticular(key, CONTEXT_LOCKED_CHEST_MESSAGE);

    private static void Say(Entity chest, string key)
    {
        var param = chest.GetSpawnParams();
        param.SetProperty(FloatingText.PROP_TEXT, Global.Localization.GetTextParticular(key, CONTEXT_LOCKED_CHEST_TEXT));
        chest.Spawn(VanillaEffectID.floatingText, chest.GetCenter(), param);
    }

    /// <summary>Nobody spoils a joke: meanwhile it cannot be hurt.</summary>
    public abstract class JokeState(int state) : HoppingState(state)
    {
        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            SetFlipX(entity, false);
            entity.AddBuff<LockedChestInvincibleBuff>();
        }

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            entity.RemoveBuffs<LockedChestInvincibleBuff>();
        }
    }

    /// <summary>Bombs on every cell. None goes off, but the chest does.</summary>
    public class BombardState() : JokeState(STATE_BOMBARD)
    {
        public const int SUBSTATE_BOMB_FALL = 3;
        public const int SUBSTATE_BOMB_DISAPPEARED = 4;
        public const int SUBSTATE_JUMP = 5;

        private const int FALL_TIME = 150;
        private const int LAUGH_TIME = 30;
        private const int FUSE_TIME = 90;
        private const float BOMB_HEIGHT = 1000;
        private const float RADIUS = 200;
        private const float DAMAGE_FACTOR = 18;
        private const float FALL_RESISTANCE = 10000;

        public override int GetAnimationState(int substate) => substate == SUBSTATE_JUMP ? ANIMATION_STATE_JUMP : ANIMATION_STATE_IDLE;

        protected override void OnHopped(EntityStateMachine machine, Entity entity)
        {
            entity.PlaySound(VanillaSoundID.wood);
            machine.StartSubState(entity, SUBSTATE_BOMB_FALL, FALL_TIME);
            SummonBombs(entity);
            Say(entity, "炸弹来咯！");
        }

        protected override void UpdateAfterHops(EntityStateMachine machine, Entity entity, int step)
        {
            var over = machine.RunSubStateTimer(entity);
            switch (step)
            {
                case SUBSTATE_BOMB_FALL when over:
                    machine.StartSubState(entity, SUBSTATE_BOMB_DISAPPEARED, LAUGH_TIME);
                    entity.PlaySound(VanillaSoundID.lockedChestGiggles);
                    Say(entity, "我才是炸弹！");
                    break;
                case SUBSTATE_BOMB_DISAPPEARED when over:
                    machine.StartSubState(entity, SUBSTATE_JUMP);
                    StartJump(entity, JUMP_SECONDS, entity.Level.GetLawnCenter());
                    break;
                case SUBSTATE_JUMP:
                    SpawnShadow(entity, false);
                    if (!entity.IsOnGround)
                        break;
                    Nuke.Explode(entity, RADIUS, entity.GetDamage() * DAMAGE_FACTOR);
                    Nuke.ExplodeEffects(entity);
                    machine.StartState(entity, STATE_IDLE);
                    break;
            }
        }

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
                IgnitableBehaviour.GetExplosionTimer(tnt)?.ResetTime(FUSE_TIME);
            }
        }
    }

    /// <summary>Builds the right figure out of the right blocks. Almost.</summary>
    public class SummonWitherState() : JokeState(STATE_SUMMON_WITHER)
    {
        public const int SUBSTATE_SOULSAND1 = 3;
        public const int SUBSTATE_SOULSAND2 = 4;
        public const int SUBSTATE_SOULSAND3 = 5;
        public const int SUBSTATE_SOULSAND4 = 6;
        public const int SUBSTATE_JUMP1 = 7;
        public const int SUBSTATE_SKULL1 = 8;
        public const int SUBSTATE_JUMP2 = 9;
        public const int SUBSTATE_SKULL2 = 10;
        public const int SUBSTATE_JUMP3 = 11;
        public const int SUBSTATE_SKULL3 = 12;
        public const int SUBSTATE_DUMB = 13;
        public const int SUBSTATE_END = 14;

        private const int BLOCK_TIME = 15;
        private const int DUMB_TIME = 150;
        private const int QUESTION_TIME = 30;
        private const float HIGH_HOP = 20;
        private const float BLOCKS_DISTANCE = 80;
        private const float TOP_SPEED = 0.00001f;

        // By the step that has been done.
        private static readonly Dictionary<int, int> substateProgresses = new()
        {
            [SUBSTATE_SOULSAND1] = 1,
            [SUBSTATE_SOULSAND2] = 2,
            [SUBSTATE_SOULSAND3] = 3,
            [SUBSTATE_JUMP1] = 4,
            [SUBSTATE_JUMP2] = 5,
        };

        public override int GetAnimationState(int substate) =>
            substate is >= SUBSTATE_JUMP1 and <= SUBSTATE_SKULL3 ? ANIMATION_STATE_JUMP : ANIMATION_STATE_IDLE;

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            SetEmote(entity, EMOTE_NONE);
            GetBlocks(entity)?.Die(instaKillEffects, entity);
            SetStateTargetID(entity, null);
        }

        protected override void OnHopped(EntityStateMachine machine, Entity entity)
        {
            entity.PlaySound(VanillaSoundID.wood);
            machine.StartSubState(entity, SUBSTATE_SOULSAND1, BLOCK_TIME);
            var position = entity.Position + entity.GetFacingDirection() * BLOCKS_DISTANCE;
            if (entity.SpawnWithParams(VanillaEffectID.witherSummoningBlocks, position) is not { } blocks)
                return;
            SetStateTargetID(entity, new EntityID(blocks));
            blocks.PlaySound(VanillaSoundID.soulSand);
        }

        protected override void UpdateAfterHops(EntityStateMachine machine, Entity entity, int step)
        {
            var over = machine.RunSubStateTimer(entity);
            var atTop = entity.Velocity.Y <= TOP_SPEED;
            switch (step)
            {
                case SUBSTATE_SOULSAND1 or SUBSTATE_SOULSAND2 or SUBSTATE_SOULSAND3 when over:
                    machine.StartSubState(entity, step + 1, BLOCK_TIME);
                    BuildBlock(entity, substateProgresses[step], VanillaSoundID.soulSand);
                    break;
                case SUBSTATE_SOULSAND4 or SUBSTATE_SKULL1 or SUBSTATE_SKULL2 when entity.IsOnGround:
                    Hop(entity, HIGH_HOP);
                    machine.StartSubState(entity, step + 1);
                    break;
                case SUBSTATE_JUMP1 or SUBSTATE_JUMP2 when atTop:
                    machine.StartSubState(entity, step + 1);
                    BuildBlock(entity, substateProgresses[step], VanillaSoundID.stone);
                    break;
                case SUBSTATE_JUMP3 when atTop:
                    SummonWither(entity);
                    machine.StartSubState(entity, SUBSTATE_SKULL3);
                    break;
                case SUBSTATE_SKULL3 when entity.IsOnGround:
                    machine.StartSubState(entity, SUBSTATE_DUMB, DUMB_TIME);
                    break;
                case SUBSTATE_DUMB when over:
                    ShowQuestion(entity);
                    break;
                case SUBSTATE_END when over:
                    machine.StartState(entity, STATE_IDLE);
                    break;
            }
        }

        public static Entity? GetBlocks(Entity chest) => GetStateTarget(chest);

        public static void BuildBlock(Entity chest, int progress, NamespaceID soundID)
        {
            if (GetBlocks(chest) is not { } blocks)
            {
                ShowQuestion(chest);
                return;
            }

            blocks.SetModelProperty("Progress", progress);
            blocks.PlaySound(soundID);
        }

        public static void ShowQuestion(Entity chest)
        {
            SetEmote(chest, EMOTE_QUESTION);
            stateMachine.StartSubState(chest, SUBSTATE_END, QUESTION_TIME);
            chest.PlaySound(VanillaSoundID.pop);
        }

        private static void SummonWither(Entity chest)
        {
            if (GetBlocks(chest) is not { } blocks)
                return;
            blocks.PlaySound(VanillaSoundID.stone);
            blocks.Die(instaKillEffects, chest);
            blocks.Spawn(VanillaBossID.pinkWither, blocks.Position);
            SetStateTargetID(chest, null);
        }
    }

    /// <summary>A mushroom, and one very big landing.</summary>
    public class GiantizeState() : JokeState(STATE_GIANTIZE)
    {
        public const float MAX_SCALE = 8;
        public const int SUBSTATE_HOLD = 3;
        public const int SUBSTATE_EAT = 4;
        public const int SUBSTATE_CLOSE = 5;
        public const int SUBSTATE_GROW = 6;
        public const int SUBSTATE_JUMP = 7;
        public const int SUBSTATE_FALL = 8;
        public const int SUBSTATE_LAND = 9;
        public const int SUBSTATE_SHRINK = 10;

        private const int SECOND = 30;
        private const int EAT_TIME = 18;
        private const int GROW_TIME = 15;
        private const int TARGET_COLUMN = 7;
        private const int TARGET_LANE = 3;
        private const float GIANT_PITCH = 0.5f;

        private static readonly Detector collisionDetector = new CollisionDetector(true);

        public override int GetAnimationState(int substate) =>
            substate is SUBSTATE_EAT or SUBSTATE_CLOSE ? ANIMATION_STATE_OPEN_CHEST : ANIMATION_STATE_IDLE;
        public override int GetAnimationSubstate(int substate) => substate == SUBSTATE_CLOSE ? 1 : 0;

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            SetMushroomState(entity, MUSHROOM_ANIMATION_STATE_NONE);
            SetScaleMultiplier(entity, Vector3.One);
        }

        protected override void OnHopped(EntityStateMachine machine, Entity entity)
        {
            entity.PlaySound(VanillaSoundID.wood);
            machine.StartSubState(entity, SUBSTATE_HOLD, SECOND);
            SetMushroomState(entity, MUSHROOM_ANIMATION_STATE_HOLD);
            entity.PlaySound(VanillaSoundID.pop);
        }

        protected override void UpdateAfterHops(EntityStateMachine machine, Entity entity, int step)
        {
            var over = machine.RunSubStateTimer(entity);
            var timer = machine.GetSubStateTimer(entity);
            switch (step)
            {
                case SUBSTATE_HOLD when over:
                    machine.StartSubState(entity, SUBSTATE_EAT, EAT_TIME);
                    SetMushroomState(entity, MUSHROOM_ANIMATION_STATE_EAT);
                    entity.PlaySound(VanillaSoundID.chestOpen);
                    break;
                case SUBSTATE_EAT when over:
                    machine.StartSubState(entity, SUBSTATE_CLOSE, SECOND);
                    entity.PlaySound(VanillaSoundID.chestClose);
                    break;
                case SUBSTATE_CLOSE when over:
                    machine.StartSubState(entity, SUBSTATE_GROW, GROW_TIME);
                    SetMushroomState(entity, MUSHROOM_ANIMATION_STATE_NONE);
                    entity.PlaySound(VanillaSoundID.growBig);
                    break;
                case SUBSTATE_GROW:
                    Scale(entity, timer.GetPassedPercentage());
                    if (!over)
                        break;
                    machine.StartSubState(entity, SUBSTATE_JUMP, SECOND);
                    entity.PlaySound(VanillaSoundID.launch, GIANT_PITCH);
                    break;
                case SUBSTATE_JUMP:
                    entity.Velocity = new Vector3(0, RISE_SPEED, 0);
                    if (over)
                        machine.StartSubState(entity, SUBSTATE_FALL);
                    break;
                case SUBSTATE_FALL:
                    FallTo(entity, GetJumpTargetPosition(entity), RISE_SPEED);
                    if (entity.IsOnGround)
                        Land(machine, entity);
                    break;
                case SUBSTATE_LAND when over:
                    machine.StartSubState(entity, SUBSTATE_SHRINK, GROW_TIME);
                    entity.PlaySound(VanillaSoundID.shrink);
                    break;
                case SUBSTATE_SHRINK:
                    Scale(entity, timer.GetTimeoutPercentage());
                    if (over)
                        machine.StartState(entity, STATE_IDLE);
                    break;
            }
        }

        private static void Scale(Entity entity, float growth) => SetScaleMultiplier(entity, Vector3.One * (1 + (MAX_SCALE - 1) * growth));

        private static void Land(EntityStateMachine machine, Entity entity)
        {
            entity.Velocity = Vector3.Zero;
            Smash(entity);
            entity.Level.PlaySound(VanillaSoundID.doom, GIANT_PITCH);
            entity.Level.ShakeScreen(45, 0, 30);
            machine.StartSubState(entity, SUBSTATE_LAND, SECOND);
        }

        public static Vector3 GetJumpTargetPosition(Entity chest) =>
            chest.Level.GetEntityGridPosition(TARGET_COLUMN, TARGET_LANE) with { Y = chest.Position.Y };

        public static void Smash(Entity chest) => Crush(chest, collisionDetector, crushEffects);
    }

    /// <summary>Breathes fire, and catches it.</summary>
    public class FireBreathState() : TimedState(STATE_FIREBREATH, ANIMATION_STATE_OPEN_CHEST, OPEN_TIME)
    {
        public const int SUBSTATE_OPEN = 0;
        public const int SUBSTATE_ROAR = 1;
        public const int SUBSTATE_FIREBREATH = 2;
        public const int SUBSTATE_HOP1 = 3;
        public const int SUBSTATE_HOP2 = 4;
        public const int SUBSTATE_HOP3 = 5;

        private const int OPEN_TIME = 15;
        private const int ROAR_TIME = 60;
        private const int BREATH_TIME = 45;
        private const int BREATH_INTERVAL = 6;
        private const int BURNING_TIME = 300;
        private const float BURNING_DAMAGE = 20;
        private const float DAMAGE_FACTOR = 0.01f;
        private const float SPEED = 20;
        private const float MAX_ANGLE = 30;

        private static readonly Vector3 mouthOffset = new(0, -48, 0);

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            SetFlipX(entity, false);
            entity.AddBuff<LockedChestInvincibleBuff>();
            entity.PlaySound(VanillaSoundID.chestOpen);
        }

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            entity.RemoveBuffs<LockedChestInvincibleBuff>();
        }

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            switch (step)
            {
                case SUBSTATE_OPEN when over:
                    RedDragon.Roar(entity, entity.GetCenter());
                    machine.StartSubState(entity, SUBSTATE_ROAR, ROAR_TIME);
                    break;
                case SUBSTATE_ROAR when over:
                    entity.PlaySound(VanillaSoundID.dragonBreath);
                    machine.StartSubState(entity, SUBSTATE_FIREBREATH, BREATH_TIME);
                    entity.InflictBurning(BURNING_TIME, new EntitySourceReference(entity), BURNING_DAMAGE);
                    break;
                case SUBSTATE_FIREBREATH:
                    var timer = machine.GetSubStateTimer(entity);
                    if (timer.PassedInterval(BREATH_INTERVAL))
                        ShootFireBreath(entity, -MAX_ANGLE + 2 * MAX_ANGLE * Math.Clamp(timer.GetPassedPercentage(), 0, 1));
                    if (!over)
                        break;
                    entity.PlaySound(VanillaSoundID.lockedChestOuch);
                    machine.StartSubState(entity, SUBSTATE_HOP1);
                    Hop(entity, HOP_SPEED);
                    break;
                case SUBSTATE_HOP1 or SUBSTATE_HOP2 when entity.IsOnGround:
                    entity.PlaySound(VanillaSoundID.wood);
                    machine.StartSubState(entity, step + 1);
                    Hop(entity, HOP_SPEED);
                    break;
                case SUBSTATE_HOP3 when entity.IsOnGround:
                    machine.StartState(entity, STATE_IDLE);
                    break;
            }
        }

        public static void ShootFireBreath(Entity chest, float directionAngle)
        {
            var param = chest.GetSpawnParams();
            param.SetProperty(VanillaEntityProps.DAMAGE, chest.GetDamage() * DAMAGE_FACTOR);
            chest.Spawn(VanillaEffectID.dragonFireBreath, chest.GetCenter() + mouthOffset, param)
                ?.Velocity = GetNeckDirection(chest, directionAngle) * SPEED;
        }

        public static Vector3 GetNeckDirection(Entity chest, float angle)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
            return new Vector3(cos * chest.GetFacingX(), 0, -sin);
        }
    }

    /// <summary>Has had enough.</summary>
    public class TiredState() : TimedState(STATE_TIRED, ANIMATION_STATE_IDLE, STEP_TIME)
    {
        public const int SUBSTATE_STAND = 0;
        public const int SUBSTATE_SPOKE = 1;

        private const int STEP_TIME = 60;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            entity.AddBuff<LockedChestInvincibleBuff>();
        }

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            if (!over)
                return;
            if (step == SUBSTATE_SPOKE)
            {
                ReallyDestroy(entity);
                return;
            }

            entity.PlaySound(VanillaSoundID.pop);
            Say(entity, "你有完没完？");
            machine.StartSubState(entity, SUBSTATE_SPOKE, STEP_TIME);
        }
    }
}
