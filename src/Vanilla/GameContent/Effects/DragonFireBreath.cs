/*
 * Init and Update both derive the light colour from the variant, so a variant changed in flight
 * shows on the next tick. A modifier lets that stored colour override the entity's light colour.
 * While the breath is low over a grid cell, each update also asks GridFire for fire there.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Sets the ground on fire where it comes low enough.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.dragonFireBreath)]
public class DragonFireBreath : EntityBehaviourDefinition, IBeBlownBehaviour
{
    public const int VARIANT_ORANGE = 0;
    public const int VARIANT_RED = 1;
    public const int VARIANT_CYAN = 2;

    public static readonly Color defaultLightColor = new(1, 0.5f, 0, 1);
    public static readonly VanillaEntityPropertyMeta<Color> PROP_LIGHT_COLOR = new("light_color");

    private const float FIRE_HEIGHT = 20;

    public DragonFireBreath(string nsp, string name) : base(nsp, name) =>
        AddModifier(ColorModifier.Override(LogicEntityProps.LIGHT_COLOR, PROP_LIGHT_COLOR, Priorities.FIRST));

    public override void Init(Entity entity)
    {
        base.Init(entity);
        UpdateVariant(entity);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        UpdateVariant(entity);
        UpdateGridFire(entity);
    }

    /// <summary>
    /// Only the direction changes: a velocity of (3, 4, 0) becomes speed 5 along the source's
    /// facing, so any climb or fall is turned into forward motion.
    /// </summary>
    public void BeBlown(Entity entity, Entity source) => entity.Velocity = source.GetFacingDirection() * entity.Velocity.Magnitude;

    public static Color GetLightColorByVariant(int variant) => variant switch
    {
        VARIANT_RED => new Color(1, 0, 0, 1),
        VARIANT_CYAN => new Color(0, 1, 1, 1),
        _ => defaultLightColor,
    };

    public static void UpdateVariant(Entity entity) => entity.SetBehaviourField(PROP_LIGHT_COLOR, GetLightColorByVariant(entity.GetVariant()));

    public static void UpdateGridFire(Entity entity)
    {
        // Exactly 20 above ground still lights the cell; higher up, or outside the grid, nothing
        // happens.
        if (entity.GetRelativeY() > FIRE_HEIGHT || entity.GetGrid() is not { } grid)
            return;
        var param = entity.GetSpawnParams();
        // The fire takes the breath's current damage, set explicitly on the spawn parameters.
        param.SetProperty(VanillaEntityProps.DAMAGE, entity.GetDamage());
        GridFire.Spawn(grid, entity, param);
    }
}
