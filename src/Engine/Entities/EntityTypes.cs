namespace Lumo.Engine.Entities;

/// <summary>The kinds of entities. Callbacks about an entity can be filtered by them.</summary>
public static class EntityTypes
{
    public const int PLANT = 1;
    public const int ENEMY = 2;
    public const int OBSTACLE = 3;
    public const int BOSS = 4;
    public const int CART = 5;
    public const int PICKUP = 6;
    public const int PROJECTILE = 7;
    public const int EFFECT = 8;
}
