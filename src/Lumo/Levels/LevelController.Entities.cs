/*
 * Keeps one view for each entity of the level, from its spawning to its removal. The engine's
 * events drive this: a spawn takes a view from the pool and binds it, a removal unbinds it and
 * gives it back. The list of entities holds just the views in use. When a saved level is read, the
 * views are made from the entities that the engine already has and are then filled with their
 * saved state.
 */
using Lumo.Platform.Scenes;

namespace Lumo.Levels;

// Everything that lives in the level has a view, which is used again when it is gone.
public sealed partial class LevelController
{
    /// <summary>What all views of entities are copies of.</summary>
    public EntityController? entityTemplate;
    public SceneObject? entitiesRoot;
    public HPBarCanvasController? hpBarController;

    // In the order in which they came.
    private readonly List<EntityController> entities = [];
    private Pool<EntityController> entityControllerPool = null!;
    private bool isHPBarUnlocked;

    /// <summary>
    /// Searches the whole list, so its cost grows with the number of views; null means that the
    /// entity has none.
    /// </summary>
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
        // Binds the view to its entity before it is listed, because the frame update reads the
        // entity of each listed view.
        view.Init(this, entity);
        view.OnPointerInteraction += UI_OnEntityPointerInteractionCallback;
        entities.Add(view);
        return view;
    }

    public bool RemoveControllerFromEntity(Entity entity)
    {
        if (GetEntityController(entity) is not { } view)
            return false;
        // The view will serve another entity later. If the handler stayed, it would be added a
        // second time then and each event would arrive twice.
        view.OnPointerInteraction -= UI_OnEntityPointerInteractionCallback;
        view.RemoveEntity();
        ReleaseEntityControllerFromPool(view);
        entities.Remove(view);
        return true;
    }

    public bool IsHPBarsUnlocked() => isHPBarUnlocked;
    /// <summary>
    /// Both are needed: the bars must be unlocked, and the player must want them.
    /// </summary>
    public bool ShouldShowHPBars() => isHPBarUnlocked && Global.Options.IsHPBarEnabled();
    public void AddHPBarSource(IHPBarSource source) => hpBarController!.AddHPBarSource(source);
    public void RemoveHPBarSource(IHPBarSource source) => hpBarController!.RemoveHPBarSource(source);

    private EntityController GetEntityControllerFromPool() => entityControllerPool.Take();
    private void ReleaseEntityControllerFromPool(EntityController view) => entityControllerPool.Give(view);

    /// <summary>
    /// Copies are made from the template under the root, so both should be set before the first
    /// entity comes. Unused views are only switched off, and are destroyed when the pool drops
    /// them.
    /// </summary>
    private void SetUpEntities() => entityControllerPool = new(
        () => entityTemplate!.Object.Copy(entitiesRoot).Get<EntityController>()!,
        taken: static view => view.Object.Active = true,
        given: static view => view.Object.Active = false,
        dropped: static view => view.Object.Destroy());

    private void AddLevelCallbacks_Entities(LevelEngine engine)
    {
        engine.OnEntitySpawn += OnEngineEntitySpawnCallback;
        engine.OnEntityRemove += OnEngineEntityRemoveCallback;
    }

    private void OnEngineEntitySpawnCallback(Entity entity) => CreateControllerForEntity(entity);
    private void OnEngineEntityRemoveCallback(Entity entity) => RemoveControllerFromEntity(entity);

    private void ReadFromSerializable_Entities(SerializableLevelController seri)
    {
        foreach (var entity in level.GetEntities())
        {
            var view = CreateControllerForEntity(entity);
            // Matched by ID and not by position, so the saved order does not matter. An entity
            // without saved data stops the loading with an exception instead of appearing in a
            // wrong state.
            view.LoadFromSerializable(Array.Find(seri.entities ?? [], saved => saved?.id == entity.ID)
                ?? throw new MissingSerializeDataException($"Could not find entity data with id {entity.ID} in the level state data."));
            // Updates with no time passing let the view show the loaded state without moving it
            // on.
            view.UpdateAnimators(0);
            view.UpdateFrame(0);
        }
    }
}
