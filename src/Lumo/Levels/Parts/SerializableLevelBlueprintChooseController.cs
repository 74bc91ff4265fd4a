namespace Lumo.Levels.Parts;

/// <summary>Nobody saves a level in which the player still chooses.</summary>
public sealed class SerializableLevelBlueprintChooseController : SerializableLevelControllerPart;
