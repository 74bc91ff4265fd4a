/*
 * Saves the state of each card and, on loading, builds the cards again from the seed packs the
 * level already holds. The lists are matched by index, so an empty classic slot is saved as null
 * to keep the later ones in place. The level must therefore have its packs back before
 * LoadFromSerializable runs.
 */
namespace Lumo.Levels.Parts;

// A restored level brings its blueprints without a word, so their cards are made here.
public sealed partial class LevelBlueprintController
{
    protected override SerializableLevelControllerPart GetSerializable() => new SerializableLevelBlueprintController
    {
        id = ID,
        classicBlueprints = [.. classicBlueprints.Select(static card => card?.ToSerializable())],
        conveyorBlueprints = [.. conveyorBlueprints.Select(static card => card.ToSerializable())],
    };

    public override void LoadFromSerializable(SerializableLevelControllerPart seri)
    {
        if (seri is not SerializableLevelBlueprintController saved)
            return;
        // Sizes classicBlueprints first, because CreateClassicSeedController writes into it by
        // index.
        UpdateUIClassicBlueprintCount(Level.GetSeedSlotCount());
        for (var i = 0; saved.classicBlueprints is not null && i < Level.GetSeedSlotCount(); i++)
        {
            CreateClassicSeedController(i);
            // A slot without a seed pack got no card, and its null entry is not read.
            if (GetClassicBlueprintController(i) is { } card)
                Load(card, saved.classicBlueprints, i, "classic");
        }
        UpdateUIConveyorBlueprintCount(Level.GetConveyorSlotCount());
        for (var i = 0; saved.conveyorBlueprints is not null && i < Level.GetConveyorSeedPackCount(); i++)
        {
            CreateConveyorSeedController(i);
            if (GetConveyorBlueprintController(i) is { } card)
                Load(card, saved.conveyorBlueprints, i, "conveyor");
        }
    }

    private static void Load(RuntimeBlueprintController card, SerializableBlueprintController?[] all, int index, string kind)
    {
        // A card without saved data throws, whether the entry is null or the list too short.
        card.LoadFromSerializable(all.ElementAtOrDefault(index)
            ?? throw new MissingSerializeDataException($"Could not find {kind} blueprint data at index {index} in the level state data."));
        // Updates the card once with no time passed, right after its state is loaded.
        card.UpdateFrame(0);
    }
}
