namespace Lumo.Entities;

// Where it is seen, with its shadow and its height.
public sealed partial class EntityController
{
    private const float FOLLOWED = 0.5f;
    private const float SHADOW_HEIGHT = 300;
    private const float LANDING_TIME = 0.35f;

    // Nearer than this, the lower edge of the picture would cut off the mole of the dream and what he digs up.
    private const float NEAREST_GROUND = 60;

    public const float HEIGHT_INDICATOR_MIN_HEIGHT = 40;
    public const float HEIGHT_INDICATOR_FADE_MIN_HEIGHT = 300;
    public const float HEIGHT_INDICATOR_FADE_MAX_HEIGHT = 500;
    public static readonly Color HEIGHT_INDICATOR_COLOR_MIN = Color.White;
    public static readonly Color HEIGHT_INDICATOR_COLOR_MAX = new(1, 1, 1, 0);

    // Red is the machines' own colour: whoever is hit lights up in cream, and the dead turn grey.
    private static readonly Color hitTint = new(0.5f, 0.46f, 0.38f, 0.5f);
    private static readonly Color paleTint = new(0.72f, 0.7f, 0.86f);

    /// <summary>What lies in front where two stand on one spot.</summary>
    private static readonly Dictionary<int, float> zOffsetDict = new()
    {
        [EntityTypes.PLANT] = 0, [EntityTypes.OBSTACLE] = 0, [EntityTypes.BOSS] = 2, [EntityTypes.ENEMY] = 3,
        [EntityTypes.PROJECTILE] = 4, [EntityTypes.CART] = 5, [EntityTypes.EFFECT] = 6, [EntityTypes.PICKUP] = 7,
    };

    /// <summary>One drawn frame, so many seconds of the entity's own time later.</summary>
    public void UpdateFrame(float deltaTime)
    {
        Object.Position = GetInterpolatedTransformPosition();
        UpdateShadow();
        UpdateHeightIndicator();
        lastPosition = Object.Position;
        UpdateTwinkle();
        Model?.UpdateFrame(deltaTime);
        if (landing > 0 && Model is not null)
            UpdateLanding(Model, deltaTime);
    }

    // A machine that was just set down gives way, and comes up again.
    private void UpdateLanding(EntityModel model, float deltaTime)
    {
        landing = MathF.Max(0, landing - deltaTime);
        var left = landing / LANDING_TIME;
        var squash = 0.32f * left * left * MathF.Cos((1 - left) * 9);
        model.Object.LocalScale = Vector3.Scale(Vector3.Scale(model.ownScale, Entity.GetFinalDisplayScale()), new(1 + squash * 0.6f, 1 - squash, 1));
    }

    /// <summary>How far the view is behind its entity.</summary>
    public Vector3 GetInterpolatedTransformPositionOffset() => GetInterpolatedTransformPosition() - Level.LawnToTrans(Entity.Position);

    public void SetHighlight(bool highlight)
    {
        isHighlight = highlight;
        modelPropertyCache.SetDirtyProperty(EntityPropertyCache.PropertyName.ColorOffset);
    }

    public bool IsFading => presence != Color.White;

    /// <summary>Lets it go into the dark: fully seen at 1, and gone at 0.</summary>
    public void SetPresence(float value)
    {
        presence = new Color(value, value, value, MathF.Min(1, 2 * value));
        modelPropertyCache.SetDirtyProperty(EntityPropertyCache.PropertyName.Tint);
    }

    public Color GetTint()
    {
        var tint = (IsPale ? Entity.GetTint() * paleTint : Entity.GetTint()) * presence;
        return twinkling ? tint * Level.GetTwinkleColor() : tint;
    }

    public Color GetColorOffset()
    {
        var offset = !Entity.HasBuff<DamageColorBuff>() ? Entity.GetColorOffset() : IsPale ? Color.Clear : hitTint;
        return isHighlight ? ColorCalculator.Blend(new Color(1, 1, 1, 0.5f), offset, BlendOperator.SrcAlpha, BlendOperator.OneMinusSrcAlpha) : offset;
    }

    private bool IsPale => Entity.IsDead && Entity.HasBuff<DamageColorBuff>();

    private Vector3 GetInterpolatedTransformPosition()
    {
        var target = Level.LawnToTrans(Entity.Position) + GetTransformOffset();
        return lastPosition + (target - lastPosition) * FOLLOWED;
    }

    private Vector3 GetTransformOffset() =>
        (Vector3.Back * zOffsetDict.GetValueOrDefault(Entity.Type) + Vector3.Up * GetLift()) * Level.LawnToTransScale;

    /// <summary>How much further up it is drawn, to be seen whole where it lies.</summary>
    private float GetLift() => !modelPropertyCache.ShadowHidden
        && (Entity.Type == EntityTypes.EFFECT || (Entity.Type == EntityTypes.PICKUP && !Entity.IsCollected()))
        ? MathF.Max(0, NEAREST_GROUND - Entity.Position.Z)
        : 0;

    /// <summary>The ground below the entity, in the scene.</summary>
    private Vector3 GetGroundPosition() => Level.LawnToTrans(Entity.Position with { Y = Entity.GetGroundY() + GetLift() });

    /// <summary>Where the shadow lies round the view.</summary>
    private Vector3 GetGroundLocalPosition()
    {
        var offset = modelPropertyCache.ShadowOffset;
        var distance = Level.LawnToTransDistance(offset with { X = offset.X * Entity.GetFinalDisplayScale().X });
        var position = Object.Position;
        return Object.ToLocal(new Vector3(position.X + distance.X, GetGroundPosition().Y + distance.Y, position.Z + distance.Z));
    }

    private void UpdateShadow()
    {
        if (shadow is null)
            return;
        var height = Entity.GetRelativeY() / SHADOW_HEIGHT;
        shadow.Object.LocalPosition = GetGroundLocalPosition();
        shadow.Object.LocalScale = modelPropertyCache.ShadowScale * MathF.Max(0, 1 + height);
        shadow.Object.Active = !modelPropertyCache.ShadowHidden;
        shadow.SetAlpha(Math.Clamp(1 - height, 0, 1) * modelPropertyCache.ShadowAlpha * presence.A);
    }

    private void UpdateHeightIndicator()
    {
        if (heightIndicator is null)
            return;
        var height = Entity.GetRelativeY();
        var isShown = height >= HEIGHT_INDICATOR_MIN_HEIGHT && Entity.ShowHeightIndicator() && Level.Options.IsHeightIndicatorEnabled();
        heightIndicator.Object.Active = isShown;
        if (!isShown)
            return;
        heightIndicator.Object.LocalPosition = GetGroundLocalPosition();
        heightIndicator.SetHeight(height * Level.LawnToTransScale);
        var fade = (height - HEIGHT_INDICATOR_FADE_MIN_HEIGHT) / (HEIGHT_INDICATOR_FADE_MAX_HEIGHT - HEIGHT_INDICATOR_FADE_MIN_HEIGHT);
        heightIndicator.SetColor(Color.Lerp(HEIGHT_INDICATOR_COLOR_MIN, HEIGHT_INDICATOR_COLOR_MAX, fade));
    }

    // The colour changes with each frame in which it twinkles, and once more when it stops.
    private void UpdateTwinkle()
    {
        var before = twinkling;
        twinkling = Entity.Level.ShouldHeldItemMakeEntityTwinkle(Entity);
        if (twinkling || before)
            modelPropertyCache.SetDirtyProperty(EntityPropertyCache.PropertyName.Tint);
    }
}
