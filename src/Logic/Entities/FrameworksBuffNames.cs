/*
 * Buff names as constants, since attribute arguments such as those of AutoBuffDefinition must be
 * known at compile time.
 */
namespace Lumo.Logic.Entities;

public static class FrameworksBuffNames
{
    public static class Entity
    {
        public const string damageColor = "damage_color";
    }

    public static class Enemy
    {
        public const string beingRiden = "being_riden";
        public const string ridingPassenger = "riding_passenger";
    }
}
