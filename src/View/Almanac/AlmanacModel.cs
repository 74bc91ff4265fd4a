using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.View.Almanac;

/// <summary>Shows one living model. Whoever is too tall for the page is shown smaller.</summary>
public sealed class AlmanacModel : Component
{
    private const float FLIGHT_HEIGHT = 0.25f;

    private Model? model;

    public SceneObject rootTransform = null!;
    public ModelUpdater updater = null!;

    /// <summary>The room above its feet, in its own units.</summary>
    public float height = 1.2f;

    public void ChangeModel(IModelBuilder builder, bool flies = false)
    {
        model?.Object.Destroy();
        updater.model = model = null;
        model = builder.Build(rootTransform);
        if (model is null)
            return;
        updater.model = model;
        (model as EntityModel)?.CancelSortAtRoot();
        model.UpdateAnimators(0);
        var (bottom, top) = Measure(model);
        // Feet may step out a little; whoever hangs in the air by his middle is lifted.
        var lift = (bottom < -0.25f ? -bottom : 0) + (flies ? FLIGHT_HEIGHT : 0);
        var share = Math.Min(1, height / (top + lift));
        model.Object.LocalScale *= share;
        model.Object.LocalPosition += new Vector3(0, lift * share, 0);
    }

    private (float Bottom, float Top) Measure(Model whole)
    {
        var (bottom, top) = (0f, 0f);
        foreach (var part in whole.Object.GetAllInChildren<SpriteRenderer>())
        {
            if (part is not { IsActiveAndEnabled: true, IsAdditive: false, IsLamp: false, Sprite: { } sprite, Color.A: > 0 })
                continue;
            var (area, place) = (sprite.Bounds, part.Object.WorldMatrix);
            foreach (var corner in (ReadOnlySpan<Vector2>)[area.Position, new(area.X, area.YMax), new(area.XMax, area.Y), new(area.XMax, area.YMax)])
            {
                var y = rootTransform.ToLocal(new(place.M31, corner.X * place.M12 + corner.Y * place.M22 + place.M32, 0)).Y;
                (bottom, top) = (Math.Min(bottom, y), Math.Max(top, y));
            }
        }
        return (bottom, top);
    }
}
