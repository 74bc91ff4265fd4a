/*
 * Full identifiers of the framework's buffs, made by joining the names in FrameworksBuffNames with
 * the built-in namespace.
 */
namespace Lumo.Logic.Entities;

/// <summary>The buffs that the framework brings itself.</summary>
public static class FrameworksBuffID
{
    public static class Entity
    {
        public static readonly NamespaceID damageColor = Get(FrameworksBuffNames.Entity.damageColor);
    }

    public static class Enemy
    {
        public static readonly NamespaceID beingRiden = Get(FrameworksBuffNames.Enemy.beingRiden);
        public static readonly NamespaceID ridingPassenger = Get(FrameworksBuffNames.Enemy.ridingPassenger);
    }

    /// <summary>
    /// The fields above call this once, when their nested class is initialised, and keep the
    /// result.
    /// </summary>
    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
