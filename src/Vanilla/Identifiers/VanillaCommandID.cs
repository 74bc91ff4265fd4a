/*
 * Turns the console's command names into namespaced IDs. VanillaCommandNames supplies the text and
 * Get adds the built-in namespace, once per field, when the class is initialised. A new command
 * with a field here therefore needs its constant there first, since the initialisers refer to it
 * by symbol and would not compile without it.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>The console's commands.</summary>
public static class VanillaCommandID
{
    public static readonly NamespaceID help = Get(VanillaCommandNames.help);
    public static readonly NamespaceID spawn = Get(VanillaCommandNames.spawn);
    public static readonly NamespaceID spawnBlueprint = Get(VanillaCommandNames.spawnBlueprint);
    public static readonly NamespaceID kill = Get(VanillaCommandNames.kill);
    public static readonly NamespaceID blueprint = Get(VanillaCommandNames.blueprint);
    public static readonly NamespaceID energy = Get(VanillaCommandNames.energy);
    public static readonly NamespaceID starshard = Get(VanillaCommandNames.starshard);
    public static readonly NamespaceID recharge = Get(VanillaCommandNames.recharge);
    public static readonly NamespaceID cheat = Get(VanillaCommandNames.cheat);
    public static readonly NamespaceID repeat = Get(VanillaCommandNames.repeat);
    public static readonly NamespaceID clear = Get(VanillaCommandNames.clear);
    public static readonly NamespaceID clearLevel = Get(VanillaCommandNames.clearLevel);
    public static readonly NamespaceID save = Get(VanillaCommandNames.save);
    public static readonly NamespaceID load = Get(VanillaCommandNames.load);
    public static readonly NamespaceID artifact = Get(VanillaCommandNames.artifact);
    public static readonly NamespaceID unlock = Get(VanillaCommandNames.unlock);
    public static readonly NamespaceID gotolevel = Get(VanillaCommandNames.gotolevel);
    public static readonly NamespaceID izombie = Get(VanillaCommandNames.izombie);

    /// <summary>
    /// Joins the name to the built-in namespace without checking it against VanillaCommandNames, so
    /// a misspelt string still yields an ID, only one that equals none of the fields.
    /// </summary>
    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
