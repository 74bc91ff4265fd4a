namespace Lumo.Logic.Blueprints;

/// <summary>A blueprint chosen before a level. An innate one comes by itself and is not saved as a choice.</summary>
public record struct BlueprintChooseItem(NamespaceID id, bool isCommandBlock = false, bool innate = false)
{
    public readonly BlueprintChooseSaveItem ToSaveItem() => new() { id = id, isCommandBlock = isCommandBlock };
}
