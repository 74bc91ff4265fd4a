/*
 * Holds unlock names as bare paths without a namespace, which has to be added to get an
 * identifier, as LogicUnlockID.GetLevelClearUnlock does.
 */
namespace Lumo.Logic.Identifiers;

/// <summary>The names of the unlocks that give more slots.</summary>
public static class LogicUnlockNames
{
    public const string blueprintSlot1 = "blueprint_slot.1";
    public const string blueprintSlot2 = "blueprint_slot.2";
    public const string blueprintSlot3 = "blueprint_slot.3";
    public const string blueprintSlot4 = "blueprint_slot.4";
    public const string starshardSlot1 = "starshard_slot.1";
    public const string starshardSlot2 = "starshard_slot.2";
    public const string artifactSlot1 = "artifact_slot.1";
    public const string artifactSlot2 = "artifact_slot.2";

    /// <summary>
    /// Expects only the path of the stage's identifier: castle gives level.castle.
    /// </summary>
    public static string GetLevelClearUnlock(string stageID) => "level." + stageID;
}
