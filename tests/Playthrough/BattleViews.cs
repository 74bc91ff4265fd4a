/*
 * Draws a running level in a scene of its own by keeping one view for each entity. Create sets up
 * area, camera and health bars, adds views for those already there, then follows the level's spawn
 * and remove events. After that the caller drives it through UpdateFixed and UpdateFrame. The
 * views get this object as their owner and ask it for scale, camera and options.
 */
using Lumo.Entities;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Templates;
using Lumo.View.Entities;
using Lumo.View.Models;
using Lumo.View.Models.Elements;

namespace Lumo.Playthrough;

/// <summary>Shows the place and the entities of a level, without anything else that belongs to its screen.</summary>
public sealed class BattleViews : Component, ILevelViewOwner
{
    private const float SCALE = 0.01f;

    private readonly SceneObject template;
    private readonly HPBarCanvasController bars;
    private readonly Camera camera;

    /// <summary>
    /// Both update loops walk this list, and a List throws when it changes meanwhile, so a view's
    /// update must not spawn or remove an entity.
    /// </summary>
    private readonly List<EntityController> views = [];
    /// <summary>
    /// Kept between frames only to reuse its memory.
    /// </summary>
    private readonly List<AnimatorUpdateData> animators = [];

    private BattleViews(IGlobalOptions options, SceneObject template, HPBarCanvasController bars, Camera camera) =>
        (Options, this.template, this.bars, this.camera) = (options, template, bars, camera);

    /// <summary>A scene of its own for a game, wherever that has got to. The game needs <see cref="FullGame.StartWithModels"/>.</summary>
    public static BattleViews Create(SceneTree tree, TemplateLibrary templates, StageGame game)
    {
        // Changes the options of the game itself, which the views then read through Options.
        game.Battle.Game.Options.SetParticleAmount(1);
        game.Battle.Game.Options.SetHPBarAmountMode(HPBarAmountMode.CURRENT_ONLY);
        var scene = tree.AddRoot("battle");
        var area = templates.Create(game.Level.AreaDefinition?.GetModelID()?.Path ?? "areas/garden");
        area.SetParent(scene, false);
        // As in the scene of levels.
        area.LocalPosition = new(0, 0.48f, 0);
        var camera = new SceneObject("camera", scene) { LocalPosition = new(6.17f, 3.48f, -10) }.Add(new Camera());
        var bars = templates.Create("level/hp-bars");
        bars.SetParent(scene, false);
        var views = new SceneObject("views", scene).Add(
            new BattleViews(game.Battle.Game.Options, templates.Create("level/entity"), bars.Get<HPBarCanvasController>()!, camera));
        // These spawned before anybody listened, so no event will bring them.
        foreach (var entity in game.Level.GetEntities())
            views.Add(entity);
        game.Level.OnEntitySpawn += views.Add;
        game.Level.OnEntityRemove += views.Remove;
        return views;
    }

    public IGlobalOptions Options { get; }
    public float LawnToTransScale => SCALE;
    public int Count => views.Count;

    public void UpdateFixed() => views.ForEach(static view => view.UpdateFixed());

    public void UpdateFrame(float deltaTime)
    {
        // Without this, the animators of earlier frames would be stepped again, even those of
        // removed views.
        animators.Clear();
        foreach (var view in views)
        {
            view.UpdateFrame(deltaTime);
            view.GetAnimatorsToUpdate(animators);
        }
        // Each animator has its own speed: 0.02 seconds at speed 2 moves it on by 0.04.
        foreach (var (animator, speed) in animators)
            ModelGroup.Step(animator, deltaTime * speed);
        bars.UpdateHPBars();
    }

    public Vector3 LawnToTrans(Vector3 position) => LawnToTransDistance(position);
    /// <summary>
    /// Depth also raises a thing on the picture: (100, 20, 300) becomes (1, 3.2, 3).
    /// </summary>
    public Vector3 LawnToTransDistance(Vector3 distance) => new Vector3(distance.X, distance.Y + distance.Z, distance.Z) * SCALE;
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
        // The view lets go of its entity and leaves the list before its object is destroyed, so no
        // later update reaches a destroyed one.
        view.RemoveEntity();
        views.Remove(view);
        view.Object.Destroy();
    }
}
