/*
 * Holds the text of the commands, without a namespace, for VanillaCommandID to wrap. Names of
 * several words are run together in lower case with no underscore, so spawnBlueprint is
 * "spawnblueprint" and clearLevel is "clearlevel". Being constants, they are copied into other
 * assemblies at compile time, which must be rebuilt after a change.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>What the console's commands are called.</summary>
public static class VanillaCommandNames
{
    public const string help = "help";
    public const string spawn = "spawn";
    public const string spawnBlueprint = "spawnblueprint";
    public const string kill = "kill";
    public const string blueprint = "blueprint";
    public const string energy = "energy";
    public const string starshard = "starshard";
    public const string recharge = "recharge";
    public const string cheat = "cheat";
    public const string repeat = "repeat";
    public const string clear = "clear";
    public const string clearLevel = "clearlevel";
    public const string save = "save";
    public const string load = "load";
    public const string artifact = "artifact";
    public const string test = "test";
    public const string unlock = "unlock";
    public const string gotolevel = "gotolevel";
    public const string chapterTransition = "chaptertransition";
    public const string izombie = "izombie";
}
