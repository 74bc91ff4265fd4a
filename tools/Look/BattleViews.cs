/*
 * Keeps a view for each entity of a level and plays the part of the level's screen towards them.
 * Show takes in the entities that are there and then follows the level's events. After that the
 * caller sets the pace, with UpdateFixed for the ticks and UpdateFrame for the frames between
 * them.
 */
using Lumo.Engine.Entities;
using Lumo.Engine.Levels;
using Lumo.Entities;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.View.Entities;
using Lumo.View.Models;
using Lumo.View.Models.Elements;

namespace Lumo.Look;

/// <summary>Shows the entities of a level, without anything else that belongs to its screen.</summary>
internal sealed class BattleViews(SceneObject template, HPBarCanvasController bars, Camera camera) : Component, ILevelViewOwner
{
    private const float Scale = 0.01f;

    private readonly List<EntityController> views = [];
    private readonly List<AnimatorUpdateData> animators = [];

    public float LawnToTransScale => Scale;
    public int Count => views.Count;

    public void Show(LevelEngine level)
    {
        // These entities have spawned already and raise no event any more, so they are added by
        // hand. A second call would show them twice.
        foreach (var entity in level.GetEntities())
            Add(entity);
        level.OnEntitySpawn += Add;
        level.OnEntityRemove += Remove;
    }

    public void UpdateFixed() => views.ForEach(static view => view.UpdateFixed());

    public void UpdateFrame(float deltaTime)
    {
        // The list is used again for each frame; without clearing it, the animators of earlier
        // frames would be stepped once more.
        animators.Clear();
        foreach (var view in views)
        {
            view.UpdateFrame(deltaTime);
            view.GetAnimatorsToUpdate(animators);
        }
        // Animators move only after all views are updated, each at its own speed.
        foreach (var (animator, speed) in animators)
            ModelGroup.Step(animator, deltaTime * speed);
        bars.UpdateHPBars();
    }

    public Vector3 LawnToTrans(Vector3 position) => LawnToTransDistance(position);
    /// <summary>
    /// Height and depth both lead upwards in the picture: (100, 20, 300) becomes (1, 3.2, 3).
    /// </summary>
    public Vector3 LawnToTransDistance(Vector3 distance) => new Vector3(distance.X, distance.Y + distance.Z, distance.Z) * Scale;
    public Vector3 ScreenToLawnPositionByY(Vector2 screenPosition, float y) => throw new NotSupportedException("Nobody points at a picture.");
    public Camera GetCamera() => camera;
    public Color GetTwinkleColor() => Color.White;
    public bool IsGameRunning() => true;
    public bool ShouldShowHPBars() => true;
    public EntityController? GetEntityController(Entity entity) => views.Find(view => view.Entity == entity);
    public Model? GetHeldItemModel() => null;

    public void AddHPBarSource(IHPBarSource source) => bars.AddHPBarSource(source);
    public void RemoveHPBarSource(IHPBarSource source) => bars.RemoveHPBarSource(source);

    private void Add(Entity entity)
    {
        var view = template.Copy(Object).Get<EntityController>()!;
        view.Init(this, entity);
        views.Add(view);
    }

    private void Remove(Entity entity)
    {
        // An entity without a view is passed over.
        if (GetEntityController(entity) is not { } view)
            return;
        view.RemoveEntity();
        views.Remove(view);
        view.Object.Destroy();
    }
}
