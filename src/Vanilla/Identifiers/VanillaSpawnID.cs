/*
 * Lists the enemies that waves can spawn, mostly by taking over the identifiers of VanillaEnemyID.
 * Reading a field here first has VanillaEnemyID fill its own, so that class must not read this one
 * in its initialisers, or one side could see unset fields.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>The enemies as waves know them. Nearly all share their identifier with the entity.</summary>
public static class VanillaSpawnID
{
    public static readonly NamespaceID zombie = VanillaEnemyID.zombie;
    public static readonly NamespaceID flagZombie = VanillaEnemyID.flagZombie;
    public static readonly NamespaceID leatherCappedZombie = VanillaEnemyID.leatherCappedZombie;
    public static readonly NamespaceID ironHelmettedZombie = VanillaEnemyID.ironHelmettedZombie;
    public static readonly NamespaceID diamondHelmettedZombie = VanillaEnemyID.diamondHelmettedZombie;
    public static readonly NamespaceID skeleton = VanillaEnemyID.skeleton;
    public static readonly NamespaceID gargoyle = VanillaEnemyID.gargoyle;
    public static readonly NamespaceID ghost = VanillaEnemyID.ghost;
    public static readonly NamespaceID mummy = VanillaEnemyID.mummy;
    public static readonly NamespaceID necromancer = VanillaEnemyID.necromancer;
    public static readonly NamespaceID spider = VanillaEnemyID.spider;
    public static readonly NamespaceID caveSpider = VanillaEnemyID.caveSpider;
    public static readonly NamespaceID ghast = VanillaEnemyID.ghast;
    public static readonly NamespaceID motherTerror = VanillaEnemyID.motherTerror;
    public static readonly NamespaceID mesmerizer = VanillaEnemyID.mesmerizer;
    public static readonly NamespaceID berserker = VanillaEnemyID.berserker;
    public static readonly NamespaceID dullahan = VanillaEnemyID.dullahan;
    public static readonly NamespaceID hellChariot = VanillaEnemyID.hellChariot;
    public static readonly NamespaceID mutantZombie = VanillaEnemyID.mutantZombie;
    public static readonly NamespaceID boneWall = VanillaEnemyID.boneWall;
    public static readonly NamespaceID zudavezedov = VanillaEnemyID.zudavezedov;
    public static readonly NamespaceID megaMutantZombie = VanillaEnemyID.megaMutantZombie;
    /// <summary>
    /// Built from a spawn name of its own, not taken from VanillaEnemyID, so this one must not be
    /// assumed to be an entity identifier.
    /// </summary>
    public static readonly NamespaceID undeadFlyingObjectBlitz = Get(VanillaSpawnNames.undeadFlyingObjectBlitz);

    /// <summary>
    /// Returns the entity identifier unchanged, with its namespace, so it works for enemies of
    /// other content too. It does not check that such a spawn exists.
    /// </summary>
    public static NamespaceID GetFromEntity(NamespaceID entityID) => entityID;
    /// <summary>
    /// For spawns with a name of their own, such as the blitz.
    /// </summary>
    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
