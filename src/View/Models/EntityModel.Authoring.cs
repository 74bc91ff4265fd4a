/*
 * Completes a figure when its template is made, through OnAuthored, and stores the parts found in
 * the fields that the rest of EntityModel uses. UpdateElements adds what is missing, Measure
 * supplies the size for a missing box and middle, and TurnAbout then rearranges the objects below
 * that middle. It can run again on a template that extends a finished one, so each step looks for
 * an existing part before it makes one.
 */
using Lumo.Platform.Graphics;
using Lumo.Platform.Pointers;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.View.Models;

// What every figure needs and no template has to say: a middle that it turns about, points to hang things on, and a box to touch.
public sealed partial class EntityModel
{
    private const string TURNED = "turned";
    private const string EYES = "eyes";

    protected override void UpdateElements()
    {
        ownScale = Object.LocalScale;
        sortingGroup = Object.Get<SortingGroup>() ?? Object.Add<SortingGroup>();
        var own = FindOwn<ModelAnchor>();
        if (!own.Exists(static anchor => anchor.key == LogicModelHelper.ANCHOR_ROOT))
            Object.Add(new ModelAnchor { key = LogicModelHelper.ANCHOR_ROOT });
        var colliders = FindOwn<SceneCollider>();
        modelCollider = colliders.Find(found => found.Object == Object);
        partColliders = [.. colliders.Where(found => found.Object != Object)];
        var center = own.Find(static anchor => anchor.key == LogicModelHelper.ANCHOR_CENTER)?.Object;
        // Without a measurable picture neither a box nor a middle is added; those that the
        // template brings are still used.
        if (Measure() is { } area)
        {
            modelCollider ??= Object.Add(new BoxCollider { Offset = area.Center, Size = area.Size });
            center ??= AddCenter(new Vector3(0, area.Center.Y, 0));
        }
        // A middle on the model's own object cannot be hung below itself, so such a figure is left
        // as it is.
        if (center is not null && center != Object)
            TurnAbout(center);
        bone = FindOwn<ModelBone>().Find(found => found.Object != Object);
        group = Object.Get<ModelGroupEntity>() ?? Object.Add<ModelGroupEntity>();
        // Eyes are seen in any darkness.
        foreach (var eyes in FindOwn<SpriteRenderer>())
        {
            if (eyes.Object.Name == EYES)
                eyes.Light = LightMode.Unlit;
        }
    }

    /// <summary>
    /// Leaves out what belongs to a model nested in this one, since its nearest Model is another.
    /// </summary>
    private List<T> FindOwn<T>() where T : Component =>
        Object.GetAllInChildren<T>(true).FindAll(child => ModelHelper.IsDirectChild<Model>(child, this));

    private SceneObject AddCenter(Vector3 place)
    {
        var center = new SceneObject(LogicModelHelper.ANCHOR_CENTER, Object) { LocalPosition = place };
        center.Add(new ModelAnchor { key = LogicModelHelper.ANCHOR_CENTER });
        return center;
    }

    /// <summary>Puts the whole figure below its middle, wherever its template says that is, and also what templates that extend it have added.</summary>
    private void TurnAbout(SceneObject center)
    {
        var turned = FindChild(center, TURNED);
        if (turned is null)
        {
            // Taken before the move, because SetParent with false keeps local values and would
            // shift the middle.
            var place = Object.ToLocal(center.Position);
            center.SetParent(Object, false);
            (center.LocalPosition, center.LocalAngles, center.LocalScale) = (place, Vector3.Zero, Vector3.One);
            // The opposite offset cancels the middle's: with the middle at (0, 0.8, 0), this
            // object sits at (0, -0.8, 0) below it, on the model's origin. Parts can then move in
            // with their local values unchanged and stay where they were.
            turned = new SceneObject(TURNED, center) { LocalPosition = -place };
        }
        // Copied first, since SetParent changes the children during the loop. Parts with a ground
        // lock stay directly below the model and so do not turn with it.
        foreach (var part in Object.Children.ToArray())
        {
            if (part != center && part.GetInChildren<PlacementElement>(true) is not { lockToGround: true })
                part.SetParent(turned, false);
        }
    }

    private static SceneObject? FindChild(SceneObject thing, string name) => thing.Children.FirstOrDefault(child => child.Name == name);

    /// <summary>
    /// Climbs to the model's object, whose own Active does not count. The part must lie within the
    /// model, or the climb runs out of parents.
    /// </summary>
    private bool IsShown(SceneObject part) => part == Object || (part.Active && IsShown(part.Parent!));

    /// <summary>The room that its pictures take; none without pictures.</summary>
    private Rect? Measure()
    {
        Rect? area = null;
        foreach (var picture in Object.GetAllInChildren<SpriteRenderer>(true))
        {
            if (picture is not { Sprite: { } sprite, IsLamp: false, IsAdditive: false } || !IsShown(picture.Object))
                continue;
            var low = Object.ToLocal(picture.Object.ToScene(sprite.Bounds.Position)).XY;
            var high = Object.ToLocal(picture.Object.ToScene(sprite.Bounds.Position + sprite.Bounds.Size)).XY;
            // A mirrored picture swaps its corners: a width from -0.5 to 1, flipped, gives low 1
            // and high... sorted again as -1 to 0.5.
            var (from, to) = (Vector2.Min(low, high), Vector2.Max(low, high));
            area = area is { } known
                ? Rect.FromMinMax(MathF.Min(from.X, known.X), MathF.Min(from.Y, known.Y), MathF.Max(to.X, known.XMax), MathF.Max(to.Y, known.YMax))
                : new Rect(from, to - from);
        }
        return area;
    }
}
