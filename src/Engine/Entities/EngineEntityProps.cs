/*
 * Declares the keys of an entity's common attributes and the typed accessors through which other
 * code reads and writes them. Accessors on Entity go through that entity's own property lookup,
 * while those on EntityDefinition read the definition and so work before anything is spawned. Most
 * accessors hold no logic: the exceptions are the final scales, which combine a scale with the
 * flip flag through Mirror, and the collision checks, which test single bits of one integer.
 * Nothing is stored in this class besides the keys, so the state lives in the entity or its
 * definition.
 */
namespace Lumo.Engine.Entities;

/// <summary>The entity properties that the engine itself reads.</summary>
[PropertyRegistryRegion("entity")]
public static class EngineEntityProps
{
    /// <summary>
    /// The string is the property's name. Some names are in camel case and some use underscores, as
    /// boundsPivot and bounds_offset show, so a name can't be derived from its field and has to be
    /// copied exactly.
    /// </summary>
    public static readonly PropertyMeta<bool> FACE_LEFT_AT_DEFAULT = new("faceLeftAtDefault");
    public static readonly PropertyMeta<bool> INVINCIBLE = new("invincible");
    public static readonly PropertyMeta<float> GRAVITY = new("gravity");
    /// <summary>
    /// Read by GetFinalScale and GetFinalDisplayScale, which negate X when it is set. The stored
    /// scales themselves stay unmirrored.
    /// </summary>
    public static readonly PropertyMeta<bool> FLIP_X = new("flipX");
    public static readonly PropertyMeta<Vector3> SIZE = new("size");
    public static readonly PropertyMeta<Vector3> SCALE = new("scale");
    /// <summary>
    /// Kept apart from SCALE: changing one leaves the other as it is, and each is mirrored by its
    /// own getter.
    /// </summary>
    public static readonly PropertyMeta<Vector3> DISPLAY_SCALE = new("displayScale");
    /// <summary>The share of the velocity that does not move the entity, axis by axis.</summary>
    public static readonly PropertyMeta<Vector3> VELOCITY_DAMPEN = new("velocityDampen");
    public static readonly PropertyMeta<float> FRICTION = new("friction");
    public static readonly PropertyMeta<Color> TINT = new("tint");
    public static readonly PropertyMeta<Color> COLOR_OFFSET = new("colorOffset");
    /// <summary>
    /// The one key here that is declared with a default. A helmet whose tint nobody has set
    /// therefore starts from white.
    /// </summary>
    public static readonly PropertyMeta<Color> HELMET_TINT = new("helmet_tint", Color.White);
    public static readonly PropertyMeta<Color> HELMET_COLOR_OFFSET = new("helmet_color_offset");
    /// <summary>
    /// Compared for plain equality by IsFriendly and IsHostile, so no number is neutral: 0 and 0
    /// are friends, while 0 and 1 are enemies just as 1 and 2 are.
    /// </summary>
    public static readonly PropertyMeta<int> FACTION = new("faction");
    /// <summary>How high above the ground the entity is held.</summary>
    public static readonly PropertyMeta<float> GROUND_LIMIT_OFFSET = new("groundLimitOffset");
    /// <summary>From the position to the point that decides lane and column.</summary>
    public static readonly PropertyMeta<Vector3> GRID_PIVOT_OFFSET = new("grid_pivot_offset");
    /// <summary>Where the position sits inside the bounds, 0 to 1 on each axis.</summary>
    public static readonly PropertyMeta<Vector3> BOUNDS_PIVOT = new("boundsPivot");
    public static readonly PropertyMeta<Vector3> BOUNDS_OFFSET = new("bounds_offset");
    /// <summary>
    /// Entity.Init fills Health from this, and LimitHealth later takes the smaller of Health and
    /// the cached maximum. A higher maximum therefore does not heal: with health 200, raising the
    /// cap from 200 to 300 leaves 200, but lowering it to 150 cuts health to 150 at the next
    /// update.
    /// </summary>
    public static readonly PropertyMeta<float> MAX_HEALTH = new("maxHealth");
    /// <summary>The material of the body.</summary>
    public static readonly PropertyMeta<NamespaceID> SHELL = new("shell");
    public static readonly PropertyMeta<NamespaceID> PLACEMENT = new("placement");
    /// <summary>
    /// Entity.ModelID is a property with storage of its own and does not read this key.
    /// </summary>
    public static readonly PropertyMeta<NamespaceID> MODEL_ID = new("modelId");
    /// <summary>The DETECTION bits of <see cref="EntityCollisionHelper"/>.</summary>
    public static readonly PropertyMeta<int> COLLISION_DETECTION = new("collisionDetection");
    /// <summary>Above 1, collisions are checked only once in so many ticks.</summary>
    public static readonly PropertyMeta<int> COLLISION_INTERVAL = new("collision_interval");
    public static readonly PropertyMeta<Vector3> MODEL_POSITION_OFFSET = new("model_position_offset");

    public static bool FaceLeftAtDefault(this Entity entity) => entity.GetProperty(FACE_LEFT_AT_DEFAULT);
    public static bool IsInvincible(this Entity entity) => entity.GetProperty(INVINCIBLE);

    public static float GetGravity(this Entity entity) => entity.GetProperty(GRAVITY);
    public static float GetGravity(this EntityDefinition definition) => definition.GetProperty(GRAVITY);
    public static void SetGravity(this Entity entity, float value) => entity.SetProperty(GRAVITY, value);

    public static bool IsFlipX(this Entity entity) => entity.GetProperty(FLIP_X);
    /// <summary>
    /// Changes the flag alone. Callers that need the mirrored result must read a final scale again
    /// afterwards, since it is computed on each call.
    /// </summary>
    public static void SetFlipX(this Entity entity, bool flipX) => entity.SetProperty(FLIP_X, flipX);

    /// <summary>
    /// To change a size relative to itself, read it with ignoreBuffs set. Otherwise the share that
    /// comes from buffs is written into the entity's own value and counted again: a size of 2 under
    /// a doubling buff reads 4, and once 4 is written back it reads 8.
    /// </summary>
    public static Vector3 GetSize(this Entity entity, bool ignoreBuffs = false) => entity.GetProperty(SIZE, ignoreBuffs);
    public static Vector3 GetSize(this EntityDefinition definition) => definition.GetProperty(SIZE);
    public static void SetSize(this Entity entity, Vector3 value) => entity.SetProperty(SIZE, value);

    /// <summary>
    /// The scale as stored, with no regard to the flip; GetFinalScale is the one that includes it.
    /// </summary>
    public static Vector3 GetScale(this Entity entity) => entity.GetProperty(SCALE);
    public static void SetScale(this Entity entity, Vector3 value) => entity.SetProperty(SCALE, value);
    /// <summary>The scale, mirrored when the entity is flipped.</summary>
    public static Vector3 GetFinalScale(this Entity entity) => Mirror(entity.GetScale(), entity.IsFlipX());

    public static Vector3 GetDisplayScale(this Entity entity) => entity.GetProperty(DISPLAY_SCALE);
    public static void SetDisplayScale(this Entity entity, Vector3 value) => entity.SetProperty(DISPLAY_SCALE, value);
    /// <summary>The display scale, mirrored when the entity is flipped.</summary>
    public static Vector3 GetFinalDisplayScale(this Entity entity) => Mirror(entity.GetDisplayScale(), entity.IsFlipX());

    public static Vector3 GetVelocityDampen(this Entity entity) => entity.GetProperty(VELOCITY_DAMPEN);
    public static void SetVelocityDampen(this Entity entity, Vector3 value) => entity.SetProperty(VELOCITY_DAMPEN, value);

    public static float GetFriction(this Entity entity) => entity.GetProperty(FRICTION);
    public static void SetFriction(this Entity entity, float value) => entity.SetProperty(FRICTION, value);

    public static Color GetTint(this Entity entity, bool ignoreBuffs = false) => entity.GetProperty(TINT, ignoreBuffs);
    public static void SetTint(this Entity entity, Color value) => entity.SetProperty(TINT, value);

    public static Color GetColorOffset(this Entity entity, bool ignoreBuffs = false) => entity.GetProperty(COLOR_OFFSET, ignoreBuffs);
    public static void SetColorOffset(this Entity entity, Color value) => entity.SetProperty(COLOR_OFFSET, value);

    public static Color GetHelmetTint(this Entity entity, bool ignoreBuffs = false) => entity.GetProperty(HELMET_TINT, ignoreBuffs);
    public static void SetHelmetTint(this Entity entity, Color value) => entity.SetProperty(HELMET_TINT, value);

    public static Color GetHelmetColorOffset(this Entity entity, bool ignoreBuffs = false) =>
        entity.GetProperty(HELMET_COLOR_OFFSET, ignoreBuffs);
    public static void SetHelmetColorOffset(this Entity entity, Color value) => entity.SetProperty(HELMET_COLOR_OFFSET, value);

    public static void SetFaction(this Entity entity, int value) => entity.SetProperty(FACTION, value);
    public static float GetGroundLimitOffset(this Entity entity) => entity.GetProperty(GROUND_LIMIT_OFFSET);

    /// <summary>
    /// Entity adds the X of this offset to find its column and the Z to find its lane, taking it
    /// from its cache instead of calling this. With a position X of 100 and an offset X of -10, the
    /// column is the one at 90.
    /// </summary>
    public static Vector3 GetGridPivotOffset(this Entity entity) => entity.GetProperty(GRID_PIVOT_OFFSET);
    public static Vector3 GetGridPivotOffset(this EntityDefinition definition) => definition.GetProperty(GRID_PIVOT_OFFSET);

    public static Vector3 GetBoundsPivot(this Entity entity, bool ignoreBuffs = false) => entity.GetProperty(BOUNDS_PIVOT, ignoreBuffs);
    public static Vector3 GetBoundsPivot(this EntityDefinition definition) => definition.GetProperty(BOUNDS_PIVOT);
    public static void SetBoundsPivot(this Entity entity, Vector3 value) => entity.SetProperty(BOUNDS_PIVOT, value);

    public static Vector3 GetBoundsOffset(this Entity entity, bool ignoreBuffs = false) => entity.GetProperty(BOUNDS_OFFSET, ignoreBuffs);
    public static Vector3 GetBoundsOffset(this EntityDefinition definition) => definition.GetProperty(BOUNDS_OFFSET);
    public static void SetBoundsOffset(this Entity entity, Vector3 value) => entity.SetProperty(BOUNDS_OFFSET, value);

    public static float GetMaxHealth(this Entity entity, bool ignoreBuffs = false) => entity.GetProperty(MAX_HEALTH, ignoreBuffs);

    /// <summary>
    /// Null means that there is no shell, and GetShellDefinition then returns null without asking
    /// the content for a definition.
    /// </summary>
    public static NamespaceID? GetShellID(this Entity entity, bool ignoreBuffs = false) => entity.GetProperty(SHELL, ignoreBuffs);
    public static NamespaceID? GetShellID(this EntityDefinition definition) => definition.GetProperty(SHELL);
    public static void SetShellID(this Entity entity, NamespaceID? value) => entity.SetProperty(SHELL, value);

    public static NamespaceID? GetPlacementID(this EntityDefinition definition) => definition.GetProperty(PLACEMENT);

    public static int GetCollisionDetection(this Entity entity) => entity.GetProperty(COLLISION_DETECTION);
    /// <summary>
    /// Tests one bit and ignores the others, so it still answers correctly when further detection
    /// flags are set. Comparing the whole value with the flag would fail as soon as two were
    /// combined.
    /// </summary>
    public static bool IsCollisionCheckDisabled(this Entity entity) =>
        (entity.GetCollisionDetection() & EntityCollisionHelper.DETECTION_NO_COLLISION) != 0;
    /// <summary>
    /// Looks at its own flag only, so a caller that cares about both overlap and collision has to
    /// ask both questions.
    /// </summary>
    public static bool IsCollisionOverlapDisabled(this Entity entity) =>
        (entity.GetCollisionDetection() & EntityCollisionHelper.DETECTION_NO_OVERLAP) != 0;
    public static int GetCollisionInterval(this Entity entity) => entity.GetProperty(COLLISION_INTERVAL);

    public static Vector3 GetModelPositionOffset(this Entity entity) => entity.GetProperty(MODEL_POSITION_OFFSET);
    public static void SetModelPositionOffset(this Entity entity, Vector3 value) => entity.SetProperty(MODEL_POSITION_OFFSET, value);

    /// <summary>
    /// Negates X instead of forcing it below zero, so a scale that is already negative turns
    /// positive: (2, 1, 1) becomes (-2, 1, 1), and (-2, 1, 1) becomes (2, 1, 1). The result is a
    /// copy; the stored scale is not touched.
    /// </summary>
    private static Vector3 Mirror(Vector3 scale, bool flipX) => flipX ? scale with { X = -scale.X } : scale;
}
