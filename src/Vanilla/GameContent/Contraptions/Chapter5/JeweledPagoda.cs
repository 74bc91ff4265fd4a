/*
 * The entity side of the pagoda: it registers the modifiers, drives the state machine and keeps
 * the per-entity fields the states work with. Init starts the ascent, after which UpdateAI and
 * UpdateLogic only pass the entity on to the machine. SpawnLaser stores the laser's ID, which
 * LaserState watches, and the disabled grid count is added up here until that state turns it into
 * starshards.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter5;

/// <summary>Rises, sweeps the lawn with its jewel, pays in starshards for the cells it burnt, and floats away.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.jeweledPagoda)]
public partial class JeweledPagoda : AIEntityBehaviour
{
    public const int STATE_ASCENT = 10000;
    public const int STATE_LASER = 10001;
    public const int STATE_DISAPPEAR = 10002;
    public const float TARGET_RELATIVE_Y = 64;
    public const int GRIDS_PER_STARSHARD = 3;

    public static readonly NamespaceID ID = VanillaContraptionID.jeweledPagoda;
    public static readonly VanillaEntityPropertyMeta<float> PROP_GRAVITY = new("gravity");
    public static readonly VanillaEntityPropertyMeta<int> PROP_DISABLED_GRID_COUNT = new("disabled_grid_count");
    /// <summary>
    /// White is the default because it is neutral in a multiplication: colours stay as they are
    /// until the fade writes a lower alpha.
    /// </summary>
    public static readonly VanillaEntityPropertyMeta<Color> PROP_TINT_MULTIPLIER = new("tint_multiplier", Color.White);
    public static readonly VanillaEntityPropertyMeta<EntityID> PROP_LASER = new("laser");

    /// <summary>
    /// One machine serves every pagoda, so nothing that belongs to a single pagoda may be kept in
    /// it or in its states; such values go into the entity's fields.
    /// </summary>
    private static readonly PagodaStateMachine stateMachine = new();

    public JeweledPagoda(string nsp, string name) : base(nsp, name)
    {
        // Set replaces the entity's gravity with PROP_GRAVITY instead of adding to it, so the
        // property alone decides whether the pagoda hangs, sinks or drifts up.
        AddModifier(new FloatModifier(EngineEntityProps.GRAVITY, NumberOperator.Set, PROP_GRAVITY, 0));
        AddModifier(ColorModifier.Multiply(EngineEntityProps.TINT, PROP_TINT_MULTIPLIER, 0));
        // The light is multiplied by the same property as the tint, so the glow fades together
        // with the picture.
        AddModifier(ColorModifier.Multiply(LogicEntityProps.LIGHT_COLOR, PROP_TINT_MULTIPLIER, 0));
    }

    public override void Init(Entity entity)
    {
        base.Init(entity);
        // The machine has to be set up for this entity before a state can be started on it.
        stateMachine.Init(entity);
        stateMachine.StartState(entity, STATE_ASCENT);
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        stateMachine.UpdateAI(entity);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        stateMachine.UpdateLogic(entity);
    }

    /// <summary>
    /// Returns null when the spawn fails, and then leaves the stored laser ID untouched.
    /// </summary>
    public static Entity? SpawnLaser(Entity pagoda)
    {
        if (pagoda.Spawn(VanillaEffectID.pagodaLaser, pagoda.Position + PagodaLaser.POSITION_OFFSET) is not { } laser)
            return null;
        laser.SetParent(pagoda);
        SetLaser(pagoda, new EntityID(laser));
        return laser;
    }

    public static EntityID? GetLaser(Entity entity) => entity.GetBehaviourField(ID, PROP_LASER);
    public static void SetLaser(Entity entity, EntityID? value) => entity.SetBehaviourField(ID, PROP_LASER, value);
    public static int GetDisabledGridCount(Entity entity) => entity.GetBehaviourField(ID, PROP_DISABLED_GRID_COUNT);
    public static void SetDisabledGridCount(Entity entity, int value) => entity.SetBehaviourField(ID, PROP_DISABLED_GRID_COUNT, value);
    /// <summary>
    /// Adds to the running total; nothing in this class sets it back to zero, so it covers the
    /// pagoda's whole life.
    /// </summary>
    public static void AddDisabledGridCount(Entity entity, int value) => SetDisabledGridCount(entity, GetDisabledGridCount(entity) + value);
}
