namespace Lumo.Vanilla.GameContent.Bosses;

public partial class LockedChest
{
    public const int COUGH_TYPE_PUNCHTON = 0;
    public const int COUGH_TYPE_WOODEN_FAN = 1;
    public const int COUGH_TYPE_SOUL_FURNACE = 2;
    public const int COUGH_TYPE_PISTENSER = 3;
    public const float SPIT_TRASH_DAMAGE_MULTIPLIER = 0.35f;

    private static readonly CoughType[] coughTypePool =
        [new CoughTypePunchton(), new CoughTypeWoodenFan(), new CoughTypeSoulFurnace(), new CoughTypePistenser()];

    // What helps against that which follows.
    private static readonly NamespaceID[] coughBlueprintIDFirst = GetBlueprints(
        VanillaContraptionID.punchton, VanillaContraptionID.woodenFan, VanillaContraptionID.soulFurnace, VanillaContraptionID.pistenser);

    private static readonly NamespaceID[] coughBlueprintPool = GetBlueprints(
        VanillaContraptionID.dispenser, VanillaContraptionID.smallDispenser, VanillaContraptionID.silvenser, VanillaContraptionID.dreamCrystal,
        VanillaContraptionID.woodenDropper, VanillaContraptionID.spikeBlock, VanillaContraptionID.stoneDropper, VanillaContraptionID.goldenApple,
        VanillaContraptionID.thunderDrum, VanillaContraptionID.splitenser, VanillaContraptionID.devourer, VanillaContraptionID.repeatenser);

    private static NamespaceID[] GetBlueprints(params NamespaceID[] contraptions) => [.. contraptions.Select(LogicBlueprintID.FromEntity)];

    public class CoughType(int number)
    {
        public int Number { get; } = number;
        public virtual bool IsValid(Entity chest) => true;
    }

    public class CoughTypePunchton() : CoughType(COUGH_TYPE_PUNCHTON);
    public class CoughTypeWoodenFan() : CoughType(COUGH_TYPE_WOODEN_FAN);
    public class CoughTypeSoulFurnace() : CoughType(COUGH_TYPE_SOUL_FURNACE);

    /// <summary>The balloon needs a lane above.</summary>
    public class CoughTypePistenser() : CoughType(COUGH_TYPE_PISTENSER)
    {
        public override bool IsValid(Entity chest) => chest.GetLane() != 0;
    }

    public static void GetValidCoughTypes(Entity chest, List<int> results)
    {
        var used = GetUsedCoughType(chest);
        results.AddRange(coughTypePool.Where(type => (used & (1 << type.Number)) == 0 && type.IsValid(chest)).Select(static type => type.Number));
    }

    /// <summary>Each once before any comes again.</summary>
    public static int GetNextCoughType(Entity chest)
    {
        var valid = new List<int>();
        GetValidCoughTypes(chest, valid);
        if (valid.Count == 0)
        {
            SetUsedCoughType(chest, 0);
            GetValidCoughTypes(chest, valid);
        }

        var type = valid.Count > 0 ? valid.Random(chest.RNG) : COUGH_TYPE_PUNCHTON;
        SetUsedCoughType(chest, GetUsedCoughType(chest) | (1 << type));
        return type;
    }

    public class SpitTrashState() : SteppedState(STATE_SPIT_TRASH, ANIMATION_STATE_OPEN_CHEST,
    [
        new(SUBSTATE_READY) { Time = 30, Sound = VanillaSoundID.chestOpen, Start = UpdateFlipX },
        new(SUBSTATE_SPIT) { Time = 150, Update = SpitProjectile, Then = static chest => stateMachine.StartState(chest, STATE_COUGH) },
    ])
    {
        public const int SUBSTATE_READY = 0;
        public const int SUBSTATE_SPIT = 1;

        public static void SpitProjectile(Entity chest)
        {
            chest.PlaySound(VanillaSoundID.bow);
            var (r1, r2, r3) = (chest.RNG.NextFloat(), chest.RNG.NextFloat(), chest.RNG.NextFloat());
            var param = chest.GetShootParams();
            param.projectileID = VanillaProjectileID.lockedChestTrash;
            param.velocity = new Vector3((10 + 10 * r1) * chest.GetFacingX(), 10 + 10 * r2, -2.5f + 5 * r3);
            param.damage = chest.GetDamage() * SPIT_TRASH_DAMAGE_MULTIPLIER;
            param.spawnParam.SetProperty(LogicEntityProps.VARIANT, LockedChestTrash.RandomVariant(chest.RNG));
            chest.ShootProjectile(param);
        }
    }

    /// <summary>Brings up three blueprints.</summary>
    public class CoughState() : SteppedState(STATE_COUGH, ANIMATION_STATE_IDLE,
    [
        new(SUBSTATE_COUGH1)
        {
            Time = 15,
            Start = static chest =>
            {
                SetCoughType(chest, GetNextCoughType(chest));
                Cough(chest, true);
            },
        },
        new(SUBSTATE_COUGH2) { Time = 15, Start = static chest => Cough(chest, false) },
        new(SUBSTATE_COUGH3)
        {
            Time = 15,
            Start = static chest => Cough(chest, false),
            Then = static chest => stateMachine.StartState(chest, HasAnyEnemy(chest) ? STATE_SPECIAL_ATTACK : STATE_IDLE),
        },
    ])
    {
        public const int SUBSTATE_COUGH1 = 0;
        public const int SUBSTATE_COUGH2 = 1;
        public const int SUBSTATE_COUGH3 = 2;

        public static void Cough(Entity chest, bool first)
        {
            var (r1, r2, r3) = (chest.RNG.NextFloat(), chest.RNG.NextFloat(), chest.RNG.NextFloat());
            var velocity = new Vector3((10 + 10 * r1) * chest.GetFacingX(), 5 + 5 * r2, -10 + 20 * r3);
            SpitPickup(chest, GetCoughBlueprintID(chest, first), velocity);
            chest.TriggerAnimation("CoughTrigger");
            chest.PlaySound(VanillaSoundID.lockedChestCough, 0.75f + 0.5f * chest.RNG.NextFloat());
        }

        public static NamespaceID GetCoughBlueprintID(Entity chest, bool first) =>
            first ? coughBlueprintIDFirst[GetCoughType(chest)] : GetRandomCoughBlueprintID(chest.RNG);
        public static NamespaceID GetRandomCoughBlueprintID(RandomGenerator rng) => coughBlueprintPool.Random(rng);
    }

    public class SpecialAttackState() : HoppingState(
        STATE_SPECIAL_ATTACK, [], static chest => stateMachine.StartState(chest, STATE_RELEASE_SPECIAL_ATTACK))
    {
        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            UpdateFlipX(entity);
        }
    }

    public class ReleaseSpecialAttackState() : SteppedState(STATE_RELEASE_SPECIAL_ATTACK, ANIMATION_STATE_OPEN_CHEST,
    [
        new(SUBSTATE_RELEASE) { Time = 30, Sound = VanillaSoundID.chestOpen },
        new(SUBSTATE_RELEASED) { Time = 15, Start = Release },
        new(SUBSTATE_CLOSE) { Pose = 1, Time = 15, Sound = VanillaSoundID.chestClose },
    ])
    {
        public const int SUBSTATE_RELEASE = 0;
        public const int SUBSTATE_RELEASED = 1;
        public const int SUBSTATE_CLOSE = 2;

        public static void Release(Entity chest)
        {
            switch (GetCoughType(chest))
            {
                case COUGH_TYPE_WOODEN_FAN: ReleaseRollingBlock(chest, VanillaEnemyID.rollingHayBale); break;
                case COUGH_TYPE_SOUL_FURNACE: ReleaseRollingBlock(chest, VanillaEnemyID.rollingWood); break;
                case COUGH_TYPE_PISTENSER: ReleaseBalloon(chest); break;
                default: ReleaseRollingBlock(chest, VanillaEnemyID.rollingStone); break;
            }
        }

        public static Entity? ReleaseRollingBlock(Entity chest, NamespaceID enemyID)
        {
            if (ReleaseEnemy(chest, enemyID) is not { } block)
                return null;
            block.PlaySound(VanillaSoundID.dragonBreath);
            return block;
        }

        /// <summary>A zombie, and the balloon that it hangs on.</summary>
        public static Entity? ReleaseBalloon(Entity chest)
        {
            if (ReleaseEnemy(chest, VanillaEnemyID.ironHelmettedZombie) is not { } zombie
                || ReleaseEnemy(chest, VanillaEnemyID.lockedChestBalloon) is not { } balloon)
                return null;
            balloon.SetParent(zombie);
            balloon.PlaySound(VanillaSoundID.balloonInflate);
            return balloon;
        }

        private static Entity? ReleaseEnemy(Entity chest, NamespaceID enemyID)
        {
            var enemy = chest.SpawnWithParams(enemyID, chest.GetCenter());
            enemy?.AddBuff<ReleasedFromLockedChestBuff>();
            return enemy;
        }
    }

    public class SpitZombieBlueprintState() : SteppedState(STATE_SPIT_ZOMBIE_BLUEPRINTS, ANIMATION_STATE_OPEN_CHEST,
    [
        new(SUBSTATE_READY) { Time = 30, Sound = VanillaSoundID.chestOpen },
        new(SUBSTATE_SPIT) { Time = 30, Update = SpitBlueprint },
        new(SUBSTATE_END) { Pose = 1, Sound = VanillaSoundID.chestClose },
    ])
    {
        public const int SUBSTATE_READY = 0;
        public const int SUBSTATE_SPIT = 1;
        public const int SUBSTATE_END = 2;

        public static void SpitBlueprint(Entity chest)
        {
            chest.PlaySound(VanillaSoundID.bow);
            var (r1, r2, r3) = (chest.RNG.NextFloat(), chest.RNG.NextFloat(), chest.RNG.NextFloat());
            var velocity = new Vector3((-10 + 20 * r1) * chest.GetFacingX(), 10 + 10 * r2, -10 + 20 * r3);
            SpitPickup(chest, chest.Level.GetLockedChestSpitBlueprintID(), velocity);
        }
    }

    private static void SpitPickup(Entity chest, NamespaceID? blueprintID, Vector3 velocity)
    {
        var param = chest.GetSpawnParams();
        param.SetProperty(VanillaPickupProps.CONTENT_ID, blueprintID);
        chest.Spawn(VanillaPickupID.blueprintPickup, chest.Position + chest.GetShotOffset(), param)?.Velocity = velocity;
    }
}
