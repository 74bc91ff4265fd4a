using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;

namespace Lumo.Levels.Parts;

/// <summary>Everything that lives in the level has a view, which is used again when it is gone.</summary>
public sealed partial class LawnEntities : LevelControllerPart
{
    /// <summary>What all views of entities are copies of.</summary>
    public EntityController? entityTemplate;
    public SceneObject? entitiesRoot;
    public HPBarCanvasController? hpBarController;

    // In the order in which they came.
    private readonly List<EntityController> entities = [];
    private readonly Pool<EntityController> entityControllerPool;
    private bool isHPBarUnlocked;

    public LawnEntities() => entityControllerPool = new(
        () => entityTemplate!.Object.Copy(entitiesRoot).Get<EntityController>()!,
        taken: static view =>
        {
            // In front of all who stand as near, as it will be when the level is loaded.
            view.Object.SiblingIndex = int.MaxValue;
            view.Object.Active = true;
        },
        given: static view => view.Object.Active = false,
        dropped: static view => view.Object.Destroy());

    public override void Init(LevelController controller)
    {
        base.Init(controller);
        controller.OnSave += seri => seri.entities = [.. entities.Select(static view => view.ToSerializable())];
        controller.OnLoad += ReadFromSerializable_Entities;
    }

    public override void AddEngineCallbacks(LevelEngine level)
    {
        AddLevelCallbacks_Entities(level);
        isHPBarUnlocked = Main.LevelManager.GetHPBarUnlocked();
    }

    public bool IsHPBarsUnlocked() => isHPBarUnlocked;
    public bool ShouldShowHPBars() => isHPBarUnlocked && Main.OptionsManager.IsHPBarEnabled();
    public void AddHPBarSource(IHPBarSource source) => hpBarController!.AddHPBarSource(source);
    public void RemoveHPBarSource(IHPBarSource source) => hpBarController!.RemoveHPBarSource(source);

    public EntityController? GetEntityController(Entity entity)
    {
        foreach (var view in entities)
        {
            if (view.Entity == entity)
                return view;
        }
        return null;
    }

    public EntityController CreateControllerForEntity(Entity entity)
    {
        var view = GetEntityControllerFromPool();
        view.Init(Controller, entity);
        view.OnPointerInteraction += UI_OnEntityPointerInteractionCallback;
        entities.Add(view);
        return view;
    }

    public bool RemoveControllerFromEntity(Entity entity)
    {
        if (GetEntityController(entity) is not { } view)
            return false;
        view.OnPointerInteraction -= UI_OnEntityPointerInteractionCallback;
        view.RemoveEntity();
        ReleaseEntityControllerFromPool(view);
        entities.Remove(view);
        return true;
    }

    /// <summary>Lets pointers touch only entities of the kinds that the held item is for.</summary>
    public void UpdateEntityHeldTargetColliders(HeldTargetFlag mask)
    {
        foreach (var view in entities)
            view.UpdateModelColliderActive(mask);
    }

    private EntityController GetEntityControllerFromPool() => entityControllerPool.Take();
    private void ReleaseEntityControllerFromPool(EntityController view) => entityControllerPool.Give(view);

    private void AddLevelCallbacks_Entities(LevelEngine engine)
    {
        engine.OnEntitySpawn += OnEngineEntitySpawnCallback;
        engine.OnEntityRemove += OnEngineEntityRemoveCallback;
    }

    private void OnEngineEntitySpawnCallback(Entity entity) => CreateControllerForEntity(entity);
    private void OnEngineEntityRemoveCallback(Entity entity) => RemoveControllerFromEntity(entity);

    private void UI_OnEntityPointerInteractionCallback(EntityController view, PointerEvent pointer, PointerInteraction interaction) =>
        Controller.Pointers.OnEntityPointerInteraction(view, pointer, interaction);

    private void ReadFromSerializable_Entities(SerializableLevelController seri)
    {
        foreach (var entity in Level.GetEntities())
        {
            var view = CreateControllerForEntity(entity);
            view.LoadFromSerializable(Array.Find(seri.entities ?? [], saved => saved?.id == entity.ID)
                ?? throw new MissingSerializeDataException($"Could not find entity data with id {entity.ID} in the level state data."));
            view.UpdateAnimators(0);
            view.UpdateFrame(0);
        }
    }
}
