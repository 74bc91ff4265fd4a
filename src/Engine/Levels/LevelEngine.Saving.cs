/*
 * Turns a level into one SerializableLevel and back. Each part of the level writes and reads its
 * own fields, and the methods here set the order. CreateFromSerializable checks the save, builds
 * an engine with its stage and area, and lets InitFromSerializable fill it. Components are saved
 * with the level but restored apart, by two calls that the host makes after attaching them.
 */
namespace Lumo.Engine.Levels;

// Links are saved as identifiers, so a restore makes every object first and links them afterwards. It counts them last, without starting
// their auras: those were running when the level was saved.
public partial class LevelEngine
{
    public SerializableLevel ToSerializable()
    {
        // Stage, area and option must be set by now. Components are keyed by the text of their ID,
        // and ToDictionary throws when two share one.
        var seri = new SerializableLevel
        {
            stageDefinitionID = StageDefinition.GetID(),
            areaDefinitionID = AreaDefinition.GetID(),
            difficulty = Difficulty,
            Option = Option.Serialize(),
            components = levelComponents.ToDictionary(component => component.GetID().ToString(), component => component.ToSerializable()),
        };
        WriteEnergyToSerializable(seri);
        WriteBuffsToSerializable(seri);
        WriteCollisionToSerializable(seri);
        WritePropertiesToSerializable(seri);
        WriteSeedPacksToSerializable(seri);
        WriteConveyorToSerializable(seri);
        WriteEntitiesToSerializable(seri);
        WriteProgressToSerializable(seri);
        WriteRandomToSerializable(seri);
        WriteGridsToSerializable(seri);
        return seri;
    }

    /// <summary>
    /// Restores a saved level, with a new collision system; throws when it cannot. The host then attaches its components, restores them in
    /// their two passes and runs the area's <see cref="AreaDefinition.PostLoad"/>.
    /// </summary>
    public static LevelEngine CreateFromSerializable(
        SerializableLevel seri, IGameContent provider, IGameTriggerSystem triggers, ICollisionSystem collisionSystem)
    {
        // These checks come before an engine exists, so a save that fails them leaves no
        // half-restored level behind.
        if (!NamespaceID.IsValid(seri.stageDefinitionID))
            throw MissingSerializeDataException.Property<SerializableLevel>(nameof(seri.stageDefinitionID));
        if (!NamespaceID.IsValid(seri.areaDefinitionID))
            throw MissingSerializeDataException.Property<SerializableLevel>(nameof(seri.areaDefinitionID));
        if (!NamespaceID.IsValid(seri.difficulty))
            throw MissingSerializeDataException.Property<SerializableLevel>(nameof(seri.difficulty));
        if (seri.Option is null)
            throw MissingSerializeDataException.Property<SerializableLevel>(nameof(seri.Option));
        // A stage or area that the content lacks ends the restore with an exception, whereas
        // ChangeStage and ChangeArea only log it and keep the old one.
        var stage = provider.GetStageDefinition(seri.stageDefinitionID) ?? throw MissingStage(seri.stageDefinitionID);
        var area = provider.GetAreaDefinition(seri.areaDefinitionID) ?? throw MissingArea(seri.areaDefinitionID);

        var level = new LevelEngine(provider, triggers, collisionSystem);
        // Stage and area must be in place before InitFromSerializable, which builds the grids from
        // the area and collects the modifiers of both.
        level.SetStage(stage);
        level.SetArea(area);
        level.Difficulty = seri.difficulty;
        level.Option = LevelOption.Deserialize(seri.Option);
        level.InitFromSerializable(seri);
        return level;
    }

    /// <summary>
    /// Expects a freshly built level, since the lists of spawned lanes and enemies are added to,
    /// not replaced. The update of modified properties stays last because the buffs are loaded only
    /// with the level objects.
    /// </summary>
    public void InitFromSerializable(SerializableLevel seri)
    {
        ReadProgressFromSerializable(seri);
        ReadRandomFromSerializable(seri);
        ReadPropertiesFromSerializable(seri);
        ReadLevelObjectsFromSerializable(seri);
        ReadCollisionFromSerializable(seri);
        ReadEnergyFromSerializable(seri);
        UpdateAfterReadFromSerializable(seri);
    }

    /// <summary>The first pass of the components, once the host has attached them.</summary>
    public void InitComponentsFromSerializable(SerializableLevel seri)
    {
        foreach (var (component, saved) in MatchComponents(seri))
            component.InitFromSerializable(saved);
    }

    /// <summary>
    /// The second pass: every matched component has been through InitFromSerializable by now.
    /// </summary>
    public void LoadComponentsFromSerializable(SerializableLevel seri)
    {
        foreach (var (component, saved) in MatchComponents(seri))
            component.LoadFromSerializable(saved);
    }

    private void ReadLevelObjectsFromSerializable(SerializableLevel seri)
    {
        InitGrids(AreaDefinition);
        InitGridsFromSerializable(seri);
        CreateSeedPacksFromSerializable(seri);
        CreateConveyorFromSerializable(seri);
        CreateEntitiesFromSerializable(seri);
        InitBuffsFromSerializable(seri);
        // The calls above make the objects, those from here on fill and count them. A seed pack,
        // for one, already sits in its slot and is now loaded by its ID. Moving one of these up
        // would let it look for objects that are not made yet.
        ReadSeedPacksFromSerializable(seri);
        ReadConveyorFromSerializable(seri);
        ReadEntitiesFromSerializable(seri);
        ReadGridsFromSerializable(seri);
        LoadBuffsFromSerializable(seri);
    }

    /// <summary>
    /// Goes by the save, not by the level: a saved component that the host has not attached is
    /// skipped, and an attached one that was not saved is left as it is. IDs are compared as text,
    /// the form ToSerializable used for the keys.
    /// </summary>
    private IEnumerable<(ILevelComponent, ISerializableLevelComponent)> MatchComponents(SerializableLevel seri)
    {
        foreach (var (id, saved) in seri.components ?? [])
        {
            if (levelComponents.Find(component => component.GetID().ToString() == id) is { } found)
                yield return (found, saved);
        }
    }
}
