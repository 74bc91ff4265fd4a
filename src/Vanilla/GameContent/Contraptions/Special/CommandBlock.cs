/*
 * Waits, works for a moment, and then puts its target contraption in its own place. UpdateAI
 * drives this with one timer: 69 frames idle, 27 working, then TransformBlock. Triggering or
 * evoking the block does little by itself; each sets a flag, which BecomeTarget replays on the new
 * contraption. GetImitateSpawnParams prepares a block before it is spawned, by storing the target
 * ID and copying the target's placement properties.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Special;

/// <summary>Becomes whatever it was told to become.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.commandBlock)]
public class CommandBlock : ContraptionBehaviour
{
    public const int IDLE_TIME = 69;
    public const int WORK_TIME = 27;
    public const int STATE_IDLE = 0;
    public const int STATE_WORKING = 10000;

    public static readonly VanillaEntityPropertyMeta<bool> PROP_TRIGGERED = new("triggered");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_PRODUCTION_TIMER = new("ProductionTimer");
    public static readonly VanillaEntityPropertyMeta<NamespaceID> PROP_TARGET_ENTITY = new("TargetEntity");

    private const int FLASH_TIME = 15;

    /// <summary>
    /// Answers no when a sacrifice asks about this block's ID.
    /// </summary>
    public CommandBlock(string nsp, string name) : base(nsp, name) => AddTrigger(
        VanillaLevelCallbacks.CAN_CONTRAPTION_SACRIFICE, static (_, result) => result.SetFinalValue(false), 0, VanillaContraptionID.commandBlock);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetStateTimer(entity, new FrameTimer(IDLE_TIME));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (GetStateTimer(entity) is not { } timer)
        {
            // A block without a timer cannot count down, so it transforms at once.
            TransformBlock(entity);
            return;
        }

        if (!timer.RunToExpired())
            return;
        if (entity.State == STATE_WORKING)
        {
            TransformBlock(entity);
        }
        else if (entity.State == STATE_IDLE)
        {
            // One timer serves both stages, so its time must be changed along with the state.
            timer.ResetTime(WORK_TIME);
            entity.State = STATE_WORKING;
            entity.PlaySound(VanillaSoundID.dataStream);
        }
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        // A frozen block keeps its state but stops showing the work.
        entity.SetAnimationBool("Working", entity.State == STATE_WORKING && !entity.IsAIFrozen());
    }

    /// <summary>
    /// Works once per block. A target that can be triggered instantly is enough, even where the
    /// base would refuse.
    /// </summary>
    public override bool CanTrigger(Entity entity) =>
        !IsTriggered(entity) && (GetEntityDefinitionToTransform(entity)?.CanInstantTrigger() == true || base.CanTrigger(entity));

    public override void Trigger(Entity entity)
    {
        base.Trigger(entity);
        SetTriggered(entity, true);
        entity.PlaySound(VanillaSoundID.wakeup);
        WhiteFlashBuff.AddToEntity(entity, FLASH_TIME);
    }

    /// <summary>
    /// Here both must agree, unlike in CanTrigger: the target evokes instantly and the base allows
    /// it.
    /// </summary>
    public override bool CanEvoke(Entity entity) => GetEntityDefinitionToTransform(entity).WillInstantEvoke(entity.Level) && base.CanEvoke(entity);

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        entity.SetEvoked(true);
    }

    /// <summary>Makes a block that stands, floats and takes cells as its target would.</summary>
    public static SpawnParams GetImitateSpawnParams(NamespaceID targetID)
    {
        var param = new SpawnParams();
        param.SetProperty(PROP_TARGET_ENTITY, targetID);
        // An unknown target still leaves its ID in the parameters, and TransformBlock later turns
        // such a block into an error block.
        if (Global.Game.GetEntityDefinition(targetID) is { } target)
        {
            param.SetProperty(VanillaEntityProps.WATER_INTERACTION, target.GetProperty(VanillaEntityProps.WATER_INTERACTION));
            param.SetProperty(VanillaEntityProps.AIR_INTERACTION, target.GetProperty(VanillaEntityProps.AIR_INTERACTION));
            param.SetProperty(LogicEntityProps.GRID_LAYERS, target.GetGridLayersToTake());
        }

        return param;
    }

    public static EntityDefinition? GetEntityDefinitionToTransform(Entity entity) =>
        GetTargetEntity(entity) is { } id ? entity.Level.Content.GetEntityDefinition(id) : null;

    public static void TransformBlock(Entity entity)
    {
        if (GetEntityDefinitionToTransform(entity) is { } target)
        {
            BecomeTarget(entity, target.GetID());
            entity.Spawn(VanillaEffectID.binaryParticles, entity.GetCenter());
        }
        else
        {
            entity.Spawn(VanillaContraptionID.errorBlock, entity.Position);
            entity.PlaySound(VanillaSoundID.errorXP);
        }

        // Removal comes last, because BecomeTarget still reads the grid, the variant and both
        // flags from the block.
        entity.Remove();
    }

    private static void BecomeTarget(Entity entity, NamespaceID targetID)
    {
        var param = entity.GetSpawnParams();
        param.SetProperty(LogicEntityProps.VARIANT, entity.GetVariant());
        // Without a grid or a placed contraption there is nobody to hand the flags to.
        if (entity.GetGrid()?.SpawnPlacedEntity(targetID, param) is not { } contraption)
            return;
        contraption.AddBuff<ImitatedBuff>();
        // The new contraption is asked as well, since a flag set on the block does not mean that
        // its target can be triggered now.
        if (IsTriggered(entity) && contraption.CanTrigger())
            contraption.Trigger();
        if (entity.IsEvoked() && contraption.CanEvoke())
            contraption.Evoke();
    }

    public static NamespaceID? GetTargetEntity(Entity entity) => entity.GetBehaviourField(PROP_TARGET_ENTITY);
    public static void SetTargetEntity(Entity entity, NamespaceID? value) => entity.SetBehaviourField(PROP_TARGET_ENTITY, value);
    public static bool IsTriggered(Entity entity) => entity.GetBehaviourField(PROP_TRIGGERED);
    public static void SetTriggered(Entity entity, bool value) => entity.SetBehaviourField(PROP_TRIGGERED, value);
    public static FrameTimer? GetStateTimer(Entity entity) => entity.GetBehaviourField(PROP_PRODUCTION_TIMER);
    public static void SetStateTimer(Entity entity, FrameTimer? value) => entity.SetBehaviourField(PROP_PRODUCTION_TIMER, value);
}
