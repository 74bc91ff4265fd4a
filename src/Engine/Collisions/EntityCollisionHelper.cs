namespace Lumo.Engine.Collisions;

/// <summary>Masks of entity types, the states of a contact and the tests who meets whom.</summary>
public static class EntityCollisionHelper
{
    public const int DETECTION_ENABLED = 0;
    public const int DETECTION_NO_OVERLAP = 1;
    public const int DETECTION_NO_COLLISION = 2;
    public const int DETECTION_DISABLED = 3;

    public const string NAME_MAIN = "main";

    public const int MASK_PLANT = 1;
    public const int MASK_ENEMY = 2;
    public const int MASK_OBSTACLE = 4;
    public const int MASK_BOSS = 8;
    public const int MASK_CART = 16;
    public const int MASK_PICKUP = 32;
    public const int MASK_PROJECTILE = 64;
    public const int MASK_EFFECT = 128;
    public const int MASK_VULNERABLE = MASK_PLANT | MASK_ENEMY | MASK_OBSTACLE | MASK_BOSS;
    public const int MASK_ALL = 255;

    public const int STATE_ENTER = 0;
    public const int STATE_STAY = 1;
    public const int STATE_EXIT = 2;

    /// <summary>The mask bit of an entity type, 0 for an unknown type.</summary>
    public static int GetTypeMask(int type) => type is >= EntityTypes.PLANT and <= EntityTypes.EFFECT ? 1 << (type - 1) : 0;

    public static bool CanCollide(int collisionMask, Entity entity) => (collisionMask & entity.TypeCollisionFlag) > 0;

    /// <summary>Whether the masks of a faction's member let it meet the entity.</summary>
    public static bool CanCollideFaction(int hostileMask, int friendlyMask, int faction, Entity entity) =>
        CanCollide(faction != entity.Cache.Faction ? hostileMask : friendlyMask, entity);
}
