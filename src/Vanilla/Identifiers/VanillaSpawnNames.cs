/*
 * Holds spawn names as constants; VanillaSpawnID takes the blitz from here.
 */
namespace Lumo.Vanilla.Identifiers;

public static class VanillaSpawnNames
{
    public const string ghost = "ghost";
    public const string undeadFlyingObject = "undead_flying_object";
    public const string undeadFlyingObjectBlitz = "undead_flying_object_blitz";
}
