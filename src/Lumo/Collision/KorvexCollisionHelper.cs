/*
 * Translates between entity types, masks of entity types and physics layers, by one table that
 * gives each listed type a layer of its own. ToObjectLayer, ToObjectLayerMask and
 * ToEntityLayerMask all read this table, so a new type needs an entry there to be found by overlap
 * queries.
 */
namespace Lumo.Collision;

/// <summary>Which physics layer the entities of each type lie on.</summary>
public static class KorvexCollisionHelper
{
    /// <summary>
    /// The layers serve as bit positions in an int, so they must differ and stay within 0 to 31.
    /// </summary>
    public const int LAYER_CONTRAPTION = 24;
    public const int LAYER_ENEMY = 25;
    public const int LAYER_OBSTACLE = 26;
    public const int LAYER_BOSS = 27;
    public const int LAYER_CART = 28;
    public const int LAYER_PICKUP = 29;
    public const int LAYER_PROJECTILE = 30;
    public const int LAYER_EFFECT = 31;

    private static readonly Dictionary<int, int> typeLayerMap = new()
    {
        [EntityTypes.PLANT] = LAYER_CONTRAPTION, [EntityTypes.ENEMY] = LAYER_ENEMY, [EntityTypes.OBSTACLE] = LAYER_OBSTACLE,
        [EntityTypes.BOSS] = LAYER_BOSS, [EntityTypes.CART] = LAYER_CART, [EntityTypes.PICKUP] = LAYER_PICKUP,
        [EntityTypes.PROJECTILE] = LAYER_PROJECTILE, [EntityTypes.EFFECT] = LAYER_EFFECT,
    };

    /// <summary>
    /// A type without an entry gets layer 0.
    /// </summary>
    public static int ToObjectLayer(int type) => typeLayerMap.GetValueOrDefault(type);

    /// <summary>The layers of all entity types in a mask.</summary>
    public static int ToObjectLayerMask(int entityMask)
    {
        var layers = 0;
        foreach (var (type, layer) in typeLayerMap)
        {
            // An enemy bit in the entity mask, for example, sets bit 25 of the result.
            if ((entityMask & EntityCollisionHelper.GetTypeMask(type)) != 0)
                layers |= 1 << layer;
        }
        return layers;
    }

    public static int ToEntityLayerMask(int layer)
    {
        foreach (var (type, own) in typeLayerMap)
        {
            if (own == layer)
                return EntityCollisionHelper.GetTypeMask(type);
        }
        // No type lies on this layer, so the mask is empty.
        return 0;
    }
}
