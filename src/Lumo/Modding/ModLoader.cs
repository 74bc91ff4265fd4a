/*
 * Runs the loading of one mod in three steps whose order matters. LoadAssemblies maps the
 * properties and adds the classes, LoadDefinitions adds what is made from metas, and
 * LoadDefinitionProperties then fills in definitions from both sources. The methods share no state
 * but the mod they are given and the resource manager, which must have its metas by the time Load
 * is called.
 */
using System.Reflection;

namespace Lumo.Modding;

/// <summary>Makes a mod's definitions, from its classes and from its documents.</summary>
public sealed partial class ModLoader(MainManager main)
{
    private ResourceManager res => main.ResourceManager;

    public void Load(Mod mod, params IReadOnlyList<Assembly> assemblies)
    {
        LoadAssemblies(mod, assemblies);
        LoadDefinitions(mod);
        LoadDefinitionProperties(mod);
    }

    private static void LoadAssemblies(Mod mod, IReadOnlyList<Assembly> assemblies)
    {
        // Classes copy the numbers of properties when they are made, those of other assemblies too.
        foreach (var assembly in assemblies)
            PropertyMapper.InitPropertyMaps(mod.Namespace, assembly.GetTypes());
        // The pattern matches a list with at least one entry. Checking between the two loops stops
        // the load before a class of these assemblies is added to the mod.
        if (PropertyMapper.DeclarationsWithoutRegion is [_, ..] lost)
            throw new InvalidOperationException($"These properties belong to no region, so nothing can be stored in them: {string.Join(", ", lost)}");
        foreach (var assembly in assemblies)
            mod.AddClasses(assembly);
    }

    /// <summary>What only documents describe.</summary>
    private void LoadDefinitions(Mod mod)
    {
        LoadEntityMetas(mod);
        LoadEntityCounterMetas(mod);
        LoadEntityShapes(mod);
        LoadArmorMetas(mod);
        LoadArmorSlotMetas(mod);
        LoadSpawnMetas(mod);
        LoadGridLayerMetas(mod);
        LoadGridErrorMetas(mod);
        LoadDifficultyMetas(mod);
        LoadStages(mod);
        LoadCustomEntityBlueprints(mod);
        LoadBlueprintErrorMetas(mod);
        LoadBuffMetas(mod);
        LoadMapElementMetas(mod);
    }

    /// <summary>What documents add to definitions that are classes.</summary>
    private void LoadDefinitionProperties(Mod mod)
    {
        LoadAreaProperties(mod);
        LoadArtifactProperties(mod);
        LoadSeedOptionProperties(mod);
        LoadSpawnProperties(mod);
        LoadStageProperties(mod);
        LoadCommandProperties(mod);
        LoadNoteProperties(mod);
        LoadGridProperties(mod);
        LoadOptionWidgetProperties(mod);
    }

    private static void SetProperties(Definition definition, IReadOnlyDictionary<string, object?> properties)
    {
        // Names from documents become property keys through PropertyMapper, so this relies on
        // LoadAssemblies having set up the maps. A null value is passed on like the others.
        foreach (var (name, value) in properties)
            definition.SetPropertyObject(PropertyMapper.ConvertFromName(name), value);
    }
}
