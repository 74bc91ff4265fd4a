using Lumo.Platform.Animation;
using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;

namespace Lumo.Entities;

/// <summary>Shows one entity of a running level. Views are used again: each time for another entity.</summary>
public sealed partial class EntityController : GameComponent, ILevelRaycastReceiver, ITooltipTarget
{
    private readonly BodyModelInterface bodyModelInterface;
    private readonly EntityHPBarSource hpBarSource;
    private readonly EntityPropertyCache modelPropertyCache = new();
    private readonly List<Animator> animatorBuffer = [];
    private bool isHighlight;
    private bool twinkling;
    private bool isSunk;
    private Color presence = Color.White;
    private Vector3 lastPosition;
    private float landing;

    public ShadowController? shadow;
    public HeightIndicatorController? heightIndicator;

    /// <summary>Shines for every model that has no lamp of its own.</summary>
    public ModelBone? lamp;
    public TooltipAnchor? tooltipAnchor;
    public LevelPointerInteractionHandler? holdStreakHandler;

    public EntityController()
    {
        bodyModelInterface = new BodyModelInterface(this);
        hpBarSource = new EntityHPBarSource(this);
    }

    public event Action<EntityController, PointerEvent, PointerInteraction>? OnPointerInteraction;

    public EntityModel? Model { get; private set; }
    public Entity Entity { get; private set; } = null!;
    public ILevelViewOwner Level { get; private set; } = null!;
    public ShadowController? Shadow => shadow;

    ITooltipAnchor? ITooltipTarget.Anchor => tooltipAnchor;

    public void Init(ILevelViewOwner level, Entity entity)
    {
        Level = level;
        Entity = entity;
        isHighlight = false;
        presence = Color.White;
        landing = 0;
        Object.Name = entity.ToString();
        Object.Position = lastPosition = level.LawnToTrans(entity.Position);
        Bind(entity);
        level.AddHPBarSource(hpBarSource);
        holdStreakHandler?.ResetData();
        RemoveCursorSource();
        entity.SetModelInterface(bodyModelInterface);
        SetModel(entity.ModelID);
        if (Model is null)
            return;
        ClearAllArmorModels(Model);
        UpdateModelColliderActive(entity.Level.GetHeldItemDefinition()?.GetHeldTargetMask(entity.Level) ?? HeldTargetFlag.None);
    }

    /// <summary>Lets the entity go. The model stays until the view shows another one.</summary>
    public void RemoveEntity()
    {
        Unbind(Entity);
        Entity.SetModelInterface(null);
        Level.RemoveHPBarSource(hpBarSource);
    }

    /// <summary>One tick of the battle.</summary>
    public void UpdateFixed()
    {
        Model?.UpdateFixed();
        holdStreakHandler?.UpdateHoldAndStreak();
    }

    public void SetSimulationSpeed(float speed) => Model?.SetSimulationSpeed(speed);
    public void UpdateAnimators(float deltaTime) => Model?.UpdateAnimators(deltaTime);

    /// <summary>Adds what is to be moved in this frame, with the entity's own speed.</summary>
    public void GetAnimatorsToUpdate(List<AnimatorUpdateData> animators)
    {
        if (Model is null)
            return;
        animatorBuffer.Clear();
        Model.GetAnimatorsToUpdate(animatorBuffer);
        var speed = Entity.GetAnimationSpeed();
        foreach (var animator in animatorBuffer)
            animators.Add(new AnimatorUpdateData(animator, speed));
    }

    public void TriggerView(string name) => Model?.TriggerAnimator(name);
    public void SetViewBool(string name, bool value) => Model?.SetAnimatorBool(name, value);
    public void SetViewInt(string name, int value) => Model?.SetAnimatorInt(name, value);
    public void SetViewFloat(string name, float value) => Model?.SetAnimatorFloat(name, value);

    public SerializableEntityController ToSerializable() => new() { id = Entity.ID, model = Model?.ToSerializable() };

    public void LoadFromSerializable(SerializableEntityController saved)
    {
        if (Model is null || saved.model is null)
            return;
        Model.LoadFromSerializable(saved.model);
        Model.UpdateModelInsertions(Entity.GetModelInsertions());
    }

    protected override void OnCreate() =>
        holdStreakHandler?.OnPointerInteraction += (_, pointer, interaction) => OnPointerInteraction?.Invoke(this, pointer, interaction);

    protected override void OnFrame(float deltaTime) => UpdateCursor();

    private void Bind(Entity entity)
    {
        entity.PostInit += PostInitCallback;
        entity.PostPropertyChanged += PostPropertyChangedCallback;
        entity.OnChangeModel += SetModel;
        entity.OnModelInsertionAdded += OnModelInsertionAddedCallback;
        entity.OnModelInsertionRemoved += OnModelInsertionRemovedCallback;
        entity.OnEquipArmor += CreateArmorModel;
        entity.OnRemoveArmor += OnRemoveArmorCallback;
    }

    private void Unbind(Entity entity)
    {
        entity.PostInit -= PostInitCallback;
        entity.PostPropertyChanged -= PostPropertyChangedCallback;
        entity.OnChangeModel -= SetModel;
        entity.OnModelInsertionAdded -= OnModelInsertionAddedCallback;
        entity.OnModelInsertionRemoved -= OnModelInsertionRemovedCallback;
        entity.OnEquipArmor -= CreateArmorModel;
        entity.OnRemoveArmor -= OnRemoveArmorCallback;
    }

    private void PostInitCallback()
    {
        // What stands there before the battle would stay bent until it begins.
        landing = Entity.Type == EntityTypes.PLANT && Level.IsGameRunning() ? LANDING_TIME : 0;
        UpdateAnimators(0);
        UpdateFrame(0);
    }

    private void PostPropertyChangedCallback(IPropertyKey key, object? before, object? after) => modelPropertyCache.SetDirtyProperty(key);
    private void OnModelInsertionAddedCallback(ModelInsertion insertion) => Model?.AddModelInsertion(insertion);
    private void OnModelInsertionRemovedCallback(ModelInsertion insertion) => Model?.RemoveModelInsertion(insertion.key);
    private void OnRemoveArmorCallback(NamespaceID slot, Armor armor) => Model?.RemoveArmor(slot);
}
