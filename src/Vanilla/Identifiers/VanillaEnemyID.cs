/*
 * Gives the enemies of the built-in namespace shared IDs that spawning, comparing or looking up
 * code can refer to by field. The text of a name is kept in VanillaEnemyNames, and Get puts the
 * namespace in front of it while the class is initialised. After that the fields are read-only, so
 * an enemy's ID stays fixed for the life of the process. To add an enemy, define its name first
 * and then a field here; the ID alone brings no health, model or behaviour with it.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>The enemies of the base content.</summary>
public static class VanillaEnemyID
{
    public static readonly NamespaceID zombie = Get(VanillaEnemyNames.zombie);
    public static readonly NamespaceID flagZombie = Get(VanillaEnemyNames.flagZombie);
    public static readonly NamespaceID leatherCappedZombie = Get(VanillaEnemyNames.leatherCappedZombie);
    public static readonly NamespaceID ironHelmettedZombie = Get(VanillaEnemyNames.ironHelmettedZombie);
    public static readonly NamespaceID diamondHelmettedZombie = Get(VanillaEnemyNames.diamondHelmettedZombie);
    public static readonly NamespaceID skeleton = Get(VanillaEnemyNames.skeleton);
    public static readonly NamespaceID gargoyle = Get(VanillaEnemyNames.gargoyle);
    public static readonly NamespaceID ghost = Get(VanillaEnemyNames.ghost);
    public static readonly NamespaceID mummy = Get(VanillaEnemyNames.mummy);
    public static readonly NamespaceID necromancer = Get(VanillaEnemyNames.necromancer);
    public static readonly NamespaceID spider = Get(VanillaEnemyNames.spider);
    public static readonly NamespaceID caveSpider = Get(VanillaEnemyNames.caveSpider);
    public static readonly NamespaceID ghast = Get(VanillaEnemyNames.ghast);
    public static readonly NamespaceID motherTerror = Get(VanillaEnemyNames.motherTerror);
    public static readonly NamespaceID parasiteTerror = Get(VanillaEnemyNames.parasiteTerror);
    public static readonly NamespaceID mesmerizer = Get(VanillaEnemyNames.mesmerizer);
    public static readonly NamespaceID berserker = Get(VanillaEnemyNames.berserker);
    public static readonly NamespaceID dullahan = Get(VanillaEnemyNames.dullahan);
    public static readonly NamespaceID hellChariot = Get(VanillaEnemyNames.hellChariot);
    public static readonly NamespaceID anubisand = Get(VanillaEnemyNames.anubisand);
    public static readonly NamespaceID reflectiveBarrierZombie = Get(VanillaEnemyNames.reflectiveBarrierZombie);
    public static readonly NamespaceID talismanZombie = Get(VanillaEnemyNames.talismanZombie);
    public static readonly NamespaceID wickedHermitZombie = Get(VanillaEnemyNames.wickedHermitZombie);
    public static readonly NamespaceID shikaisenZombie = Get(VanillaEnemyNames.shikaisenZombie);
    public static readonly NamespaceID emperorZombie = Get(VanillaEnemyNames.emperorZombie);
    public static readonly NamespaceID undeadFlyingObject = Get(VanillaEnemyNames.undeadFlyingObject);
    /// <summary>
    /// A second, shorter field for the same enemy, copied from the field above instead of built
    /// with Get, so both always hold the same ID and a rename in VanillaEnemyNames reaches both.
    /// The order matters: static initialisers run from top to bottom, and if this line stood above
    /// undeadFlyingObject it would copy that field's default value, without a compile error. Code
    /// that walks these fields, by reflection for instance, meets this ID twice and must allow for
    /// the duplicate.
    /// </summary>
    public static readonly NamespaceID ufo = undeadFlyingObject;
    public static readonly NamespaceID zombieCloud = Get(VanillaEnemyNames.zombieCloud);
    public static readonly NamespaceID cannoneerZombie = Get(VanillaEnemyNames.cannoneerZombie);
    public static readonly NamespaceID cannonballZombie = Get(VanillaEnemyNames.cannonballZombie);
    public static readonly NamespaceID popCaptain = Get(VanillaEnemyNames.popCaptain);
    public static readonly NamespaceID shadowCell = Get(VanillaEnemyNames.shadowCell);
    public static readonly NamespaceID skeletonStatue = Get(VanillaEnemyNames.skeletonStatue);
    public static readonly NamespaceID hacker = Get(VanillaEnemyNames.hacker);
    public static readonly NamespaceID zombieCat = Get(VanillaEnemyNames.zombieCat);
    public static readonly NamespaceID wispFly = Get(VanillaEnemyNames.wispFly);
    public static readonly NamespaceID mutantZombie = Get(VanillaEnemyNames.mutantZombie);
    public static readonly NamespaceID megaMutantZombie = Get(VanillaEnemyNames.megaMutantZombie);
    public static readonly NamespaceID imp = Get(VanillaEnemyNames.imp);
    public static readonly NamespaceID boneWall = Get(VanillaEnemyNames.boneWall);
    public static readonly NamespaceID zudavezedov = Get(VanillaEnemyNames.zudavezedov);
    public static readonly NamespaceID reverseSatellite = Get(VanillaEnemyNames.reverseSatellite);
    public static readonly NamespaceID skeletonHorse = Get(VanillaEnemyNames.skeletonHorse);
    /// <summary>
    /// Has its own name and so its own ID apart from dullahan; a check meant to cover both the
    /// rider and the head has to list the two.
    /// </summary>
    public static readonly NamespaceID dullahanHead = Get(VanillaEnemyNames.dullahanHead);
    public static readonly NamespaceID soulsand = Get(VanillaEnemyNames.soulsand);
    public static readonly NamespaceID dazizCursedDoll = Get(VanillaEnemyNames.dazizCursedDoll);
    public static readonly NamespaceID bedserker = Get(VanillaEnemyNames.bedserker);
    public static readonly NamespaceID skeletonWarrior = Get(VanillaEnemyNames.skeletonWarrior);
    public static readonly NamespaceID skeletonMage = Get(VanillaEnemyNames.skeletonMage);
    public static readonly NamespaceID shikaisenStaff = Get(VanillaEnemyNames.shikaisenStaff);
    public static readonly NamespaceID netherHunter = Get(VanillaEnemyNames.netherHunter);
    public static readonly NamespaceID netherMage = Get(VanillaEnemyNames.netherMage);
    public static readonly NamespaceID rollingHayBale = Get(VanillaEnemyNames.rollingHayBale);
    public static readonly NamespaceID rollingWood = Get(VanillaEnemyNames.rollingWood);
    public static readonly NamespaceID rollingStone = Get(VanillaEnemyNames.rollingStone);
    public static readonly NamespaceID lockedChestBalloon = Get(VanillaEnemyNames.lockedChestBalloon);

    /// <summary>
    /// Builds an ID from a bare name, without the namespace, and does not look at whether a field
    /// for it exists. It is also what the initialisers above call, so if it throws, the class fails
    /// to initialise and reading any field raises a TypeInitializationException.
    /// </summary>
    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
