/*
 * Holds the moves that take something away from the player: blueprints, a grid cell, or
 * contraptions caught by a camera. LockState shakes and then runs the action it was given, so
 * CrushingLockState only swaps that action for CrushingLock. The search methods serve twice, first
 * for the CanSwitch checks that decide whether a move is offered, then again when it is carried
 * out, as the field may have changed by then. Cells are handled as a single index, column + lane *
 * columns.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

public partial class LockedChest
{
    public const int LOCK_BLUEPRINT_COUNT = 2;

    private static readonly Detector cameraDetector =
        new LockedChestDetector(LockedChestDetector.MODE_CAMERA, false) { mask = EntityCollisionHelper.MASK_PLANT };

    /// <summary>Chains a few blueprints.</summary>
    public class LockState(int state, Action<Entity> doLock) : ShakeState(state, ANIMATION_STATE_IDLE, 1,
    [
        new(SUBSTATE_LOCK)
        {
            Time = 30,
            Start = chest =>
            {
                // The action comes first, then the sigil, the shaking and the sound. These play
                // even if the action found nothing to lock.
                doLock(chest);
                chest.Spawn(VanillaEffectID.lockSigil, chest.GetCenter());
                chest.Level.ShakeScreen(10, 0, 15);
                chest.PlaySound(VanillaSoundID.locked);
            },
        },
    ])
    {
        public const int SUBSTATE_LOCK = 1;

        // The plain variant, locking up to LOCK_BLUEPRINT_COUNT random blueprints.
        public LockState() : this(STATE_LOCK, static chest => LockRandomBlueprint(chest, LOCK_BLUEPRINT_COUNT)) { }
    }

    /// <summary>Crushes where the contraptions stand closest, and locks the place.</summary>
    public class CrushingLockState() : LockState(STATE_CRUSHING_LOCK, static chest =>
    {
        CrushingLock(chest);
        chest.PlaySound(VanillaSoundID.smash);
    });

    public static IEnumerable<SeedPack> GetBlueprintsToLock(LevelEngine level) => Palace.GetBlueprintsToLock(level);

    public static void LockRandomBlueprint(Entity chest, int count)
    {
        foreach (var pack in GetBlueprintsToLock(chest.Level).RandomTake(count, chest.RNG))
            pack.AddBuff<BlueprintLockBuff>();
    }

    /// <summary>The cells with the most neighbours that are taken as well.</summary>
    public static IEnumerable<int> FindCrushingLockTargetGridIndexes(Entity chest)
    {
        var level = chest.Level;
        var (columns, lanes) = (level.GetMaxColumnCount(), level.GetMaxLaneCount());
        var taken = new bool[columns * lanes];
        foreach (var contraption in level.EnumerateEntities(EntityTypes.PLANT))
        {
            // Only contraptions that can be deactivated and stand on a grid count. Several in one
            // cell mark it just once.
            if (contraption.CanDeactive() && contraption.GetGrid() is { } grid)
                taken[grid.Column + grid.Lane * columns] = true;
        }

        var cells = Enumerable.Range(0, taken.Length).Where(index => taken[index]).ToArray();
        // Ties are possible, so more than one cell may come back. A lone contraption has 0
        // neighbours and is still a target; an empty field gives an empty result.
        return cells.Length == 0 ? [] : cells.GetMostOnes(index => CountNeighbours(taken, index, columns, lanes));
    }

    /// <summary>
    /// Counts taken cells in the 3 by 3 block around the index, cut off at the edges: at most 8
    /// inside the field and 3 in a corner. With 9 columns, index 22 is column 4, lane 2.
    /// </summary>
    private static int CountNeighbours(bool[] taken, int index, int columns, int lanes)
    {
        var (column, lane) = (index % columns, index / columns);
        var count = 0;
        for (var x = Math.Max(column - 1, 0); x <= Math.Min(column + 1, columns - 1); x++)
        {
            for (var y = Math.Max(lane - 1, 0); y <= Math.Min(lane + 1, lanes - 1); y++)
            {
                if (taken[x + y * columns])
                    count++;
            }
        }

        // Takes off the cell itself, which the loop counted too. This holds only for a taken cell,
        // the only kind the caller passes.
        return count - 1;
    }

    /// <summary>
    /// Yields seed packs, not IDs: those the player could place in the emptied cell, as they are
    /// ordinary entity blueprints that take the main layer. A missing definition or layer list
    /// counts as no.
    /// </summary>
    public static IEnumerable<SeedPack> GetPossibleRequiredContraptionID(LevelEngine level) => GetBlueprintsToLock(level).Where(pack =>
        !pack.IsUpgradeBlueprint()
        && !pack.CanInstantTrigger()
        && pack.GetSeedType() == SeedTypes.ENTITY
        && !pack.IsDisabled()
        && level.Content.GetEntityDefinition(pack.GetSeedEntityID())?.GetGridLayersToTake()?.Contains(VanillaGridLayers.main) == true);

    public static NamespaceID? GetRandomRequiredContraptionID(LevelEngine level, RandomGenerator rng)
    {
        var packs = GetPossibleRequiredContraptionID(level).ToArray();
        return packs.Length > 0 ? packs.Random(rng).GetSeedEntityID() : null;
    }

    /// <summary>
    /// Picks one of the best cells, kills everything in it and then shackles it, demanding a random
    /// blueprint's contraption. If no blueprint qualifies, the cell is crushed but not shackled.
    /// </summary>
    public static void CrushingLock(Entity chest)
    {
        var level = chest.Level;
        var cells = FindCrushingLockTargetGridIndexes(chest).ToArray();
        if (cells.Length == 0)
            return;
        var index = cells.Random(chest.RNG);
        if (level.GetGrid(index % level.GetMaxColumnCount(), index / level.GetMaxColumnCount()) is not { } grid)
            return;
        foreach (var victim in grid.GetEntities())
            victim.Die(instaKillEffects, chest);
        if (GetRandomRequiredContraptionID(level, chest.RNG) is { } required)
            PsychicShackle.Spawn(level, grid.GetEntityPosition(), required, chest);
    }

    /// <summary>Borrowed. Whoever is in the picture turns to stone.</summary>
    public class CameraState() : ShakeState(STATE_CAMERA, ANIMATION_STATE_OPEN_CHEST, 1,
    [
        new(SUBSTATE_OPEN) { Time = 30, Sound = VanillaSoundID.chestOpen, Start = SpawnFrame },
        new(SUBSTATE_CLOSE) { Pose = 1, Time = 30, Sound = VanillaSoundID.chestClose },
    ])
    {
        public const int SUBSTATE_OPEN = 1;
        public const int SUBSTATE_CLOSE = 2;

        private const float FRAME_DISTANCE = 80;
        private const float FRAME_SPEED = 30;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            // Tied to entering and leaving the state rather than to a step, so the camera also
            // vanishes when the state is cut short.
            SetHasCamera(entity, true);
        }

        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            SetHasCamera(entity, false);
        }

        private static void SpawnFrame(Entity entity)
        {
            var facing = entity.GetFacingX();
            var position = entity.Position + new Vector3(facing * FRAME_DISTANCE, 0, 0);
            var param = entity.GetSpawnParams();
            param.SetProperty(LogicEntityProps.VARIANT, 1);
            // The frame starts 80 ahead of the chest at ground height for that spot, then glides
            // on along X in the facing direction.
            entity.Spawn(VanillaEffectID.dazizCameraFrame, position with { Y = entity.Level.GetGroundY(position) }, param)
                ?.Velocity = new Vector3(facing * FRAME_SPEED, 0, 0);
        }
    }
}
