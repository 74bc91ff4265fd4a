using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.Models.Components;

/// <summary>Lets a machine that breaks fall apart into its own pieces. What stood on the ground crumples, the rest bounces once; the eyes close last.</summary>
public sealed class WreckModel : ModelComponent
{
    private const string EYES = "eyes";
    private const string GLINT = "glint";
    private const int OPEN = 0;
    private const int SHUT = 2;
    private const int IN_FRONT = 100;
    private const float GRAVITY = 12;
    private const float BOUNCE = 0.35f;
    private const float LEAP = 2.4f;
    private const float GROUND = 0.08f;
    private const float CRUMPLE_TIME = 0.2f;
    private const float CRUMPLED = 0.3f;
    private const float PIECES_TIME = 0.75f;
    private const float EYES_TIME = 0.95f;
    private const float FADE_TIME = 0.15f;

    /// <summary>Wakes with the wreck, and jumps out of it.</summary>
    public SceneObject? spring;

    private readonly List<Piece> pieces = [];
    private float time;

    public override void OnTrigger(string name)
    {
        if (name != "Break" || pieces.Count > 0 || FindMachine() is not { } machine)
            return;
        foreach (var part in machine.GetAllInChildren<SpriteRenderer>(true))
        {
            if (part is { Sprite: not null, IsAdditive: false, IsLamp: false, Object.Name: not GLINT } && IsShown(part.Object, machine))
                pieces.Add(new(CopyPart(part, machine), part.Object.Name == EYES));
        }
        Object.Active = true;
        if (spring?.Get<SpriteRenderer>() is { } coil)
            pieces.Add(new(coil, false, LEAP));
    }

    public override void UpdateFrame(float deltaTime)
    {
        time += pieces.Count > 0 ? deltaTime : 0;
        foreach (var piece in pieces)
            piece.Move(deltaTime, time);
    }

    /// <summary>As it is before anything happens to it. What breaks in a way of its own has none.</summary>
    private SceneObject? FindMachine()
    {
        var model = Main.Game.GetEntityDefinition(Model?.GetProperty<NamespaceID>("FragmentID"))?.GetModelID();
        return Main.ResourceManager.GetModel(Main.ResourceManager.GetModelMeta(model)?.Path)?.Object;
    }

    private static bool IsShown(SceneObject part, SceneObject machine) =>
        part == machine || (part.Active && part.Parent is { } parent && IsShown(parent, machine));

    private SpriteRenderer CopyPart(SpriteRenderer part, SceneObject machine)
    {
        var copy = new SceneObject(part.Object.Name, Object)
        {
            LocalPosition = machine.ToLocal(part.Object.Position),
            LocalAngles = part.Object.Angles,
            LocalScale = part.Object.Scale,
        };
        var picture = new SpriteRenderer { Sprite = part.Sprite, SortingOrder = part.SortingOrder };
        if (part.Sheet.Length > 0)
            picture.Sheet = part.Sheet;
        return copy.Add(picture);
    }

    private sealed class Piece
    {
        private readonly SpriteRenderer picture;
        private readonly bool isEyes;
        private readonly bool stands;
        private readonly Vector3 scale;
        private Vector3 velocity;
        private float spin;

        public Piece(SpriteRenderer picture, bool isEyes, float leap = 0)
        {
            (this.picture, this.isEyes) = (picture, isEyes);
            var place = picture.Object.LocalPosition;
            scale = picture.Object.LocalScale;
            stands = place.Y < GROUND;
            if (stands)
                return;
            velocity = new(place.X * 1.6f + Draw(0.7f), 0.9f + place.Y * 1.6f + Draw(0.3f) + leap, 0);
            spin = isEyes ? 0 : Draw(500);
            // They are seen to the end.
            if (isEyes)
                picture.SortingOrder = IN_FRONT;
        }

        public void Move(float deltaTime, float time)
        {
            var thing = picture.Object;
            if (stands)
                thing.LocalScale = scale with { Y = scale.Y * (1 - (1 - CRUMPLED) * MathF.Min(time / CRUMPLE_TIME, 1)) };
            else
                Fall(thing, deltaTime);
            if (isEyes)
                picture.Frame = (int)(time / EYES_TIME * 6) is 3 or 5 ? SHUT : OPEN;
            var end = isEyes ? EYES_TIME : PIECES_TIME;
            picture.Color = new Color(1, 1, 1, Math.Clamp((end - time) / FADE_TIME, 0, 1));
        }

        private void Fall(SceneObject thing, float deltaTime)
        {
            velocity += Vector3.Down * (GRAVITY * deltaTime);
            thing.LocalPosition += velocity * deltaTime;
            thing.LocalAngles += new Vector3(0, 0, spin * deltaTime);
            if (thing.LocalPosition.Y > GROUND || velocity.Y > 0)
                return;
            thing.LocalPosition = thing.LocalPosition with { Y = GROUND };
            velocity = new(velocity.X * BOUNCE, -velocity.Y * BOUNCE, 0);
            spin *= BOUNCE;
        }

        private static float Draw(float most) => (Random.Shared.NextSingle() * 2 - 1) * most;
    }
}
