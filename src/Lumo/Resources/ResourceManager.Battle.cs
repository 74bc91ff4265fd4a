/*
 * Gives typed access to the metadata of areas, armors, entities, models and other level content.
 * Methods that take a namespace read the list of that one namespace and return it whole or one of
 * its arrays. Methods that take an identifier search with Find, either through the metadata lists
 * or in a cache dictionary, except that GetModelMeta asks one namespace's list directly. Entity
 * and artifact texts come from Main.Game instead.
 */
namespace Lumo.Resources;

// What levels are made of.
public sealed partial class ResourceManager
{
    public AreaMetaList? GetAreaMetaList(string nsp) => GetList(nsp, mod => mod.AreaMetaList);
    /// <summary>
    /// A missing list or array becomes an empty array, so callers can loop over the result without
    /// a null check.
    /// </summary>
    public AreaMeta[] GetModAreaMetas(string nsp) => GetAreaMetaList(nsp)?.metas ?? [];
    /// <summary>
    /// The first lambda picks the array to search and may yield null for a mod without such a list;
    /// the second names the member that is compared with the identifier.
    /// </summary>
    public AreaMeta? GetAreaMeta(NamespaceID? id) => Find(id, mod => mod.AreaMetaList?.metas, area => area.ID);

    public ArmorMetaList? GetArmorMetaList(string nsp) => GetList(nsp, mod => mod.ArmorMetaList);
    public ArmorMeta[] GetModArmorMetas(string nsp) => GetArmorMetaList(nsp)?.metas ?? [];
    /// <summary>
    /// Slots are kept in the same list as the armors, beside metas.
    /// </summary>
    public ArmorSlotMeta[] GetModArmorSlotMetas(string nsp) => GetArmorMetaList(nsp)?.slots ?? [];
    /// <summary>
    /// Armors and their slots are looked up in cache dictionaries and not in the lists, so an entry
    /// is found only once its cache has been filled. A change to a list alone does not show here.
    /// </summary>
    public ArmorMeta? GetArmorMeta(NamespaceID? id) => Find(armorsCacheDict, id);
    public ArmorSlotMeta? GetArmorSlotMeta(NamespaceID? id) => Find(armorSlotsCacheDict, id);

    public ArtifactMetaList? GetArtifactMetaList(string nsp) => GetList(nsp, mod => mod.ArtifactMetaList);
    public ArtifactMeta[] GetModArtifactMetas(string nsp) => GetArtifactMetaList(nsp)?.metas ?? [];
    /// <summary>
    /// Takes no part of the metadata list above; Main.Game supplies the text.
    /// </summary>
    public string GetArtifactName(NamespaceID? id) => Main.Game.GetArtifactName(id);
    public string GetArtifactTooltip(NamespaceID? id) => Main.Game.GetArtifactTooltip(id);

    public BlueprintMetaList? GetBlueprintMetaList(string nsp) => GetList(nsp, mod => mod.BlueprintMetaList);
    /// <summary>
    /// One blueprint list holds options, entities, errors and styles side by side, and each of
    /// these methods reads one of them.
    /// </summary>
    public BlueprintOptionMeta[] GetModBlueprintOptionMetas(string nsp) => GetBlueprintMetaList(nsp)?.Options ?? [];
    public BlueprintEntityMeta[] GetModEntityBlueprintMetas(string nsp) => GetBlueprintMetaList(nsp)?.Entities ?? [];
    public BlueprintErrorMeta[] GetModBlueprintErrorMetas(string nsp) => GetBlueprintMetaList(nsp)?.Errors ?? [];
    public BlueprintStyleMeta? GetBlueprintStyleMeta(NamespaceID? id) => Find(id, mod => mod.BlueprintMetaList?.Styles, style => style.ID);

    public BuffMetaList? GetBuffMetaList(string nsp) => GetList(nsp, mod => mod.BuffMetaList);
    /// <summary>
    /// Null when the list is missing, unlike the methods that return an empty array, so callers
    /// have to check before looping.
    /// </summary>
    public BuffMeta[]? GetModBuffMetas(string nsp) => GetBuffMetaList(nsp)?.metas;
    public BuffMeta? GetBuffMeta(NamespaceID? id) => Find(id, mod => mod.BuffMetaList?.metas, buff => buff.ID);

    public DifficultyMeta[] GetModDifficultyMetas(string nsp) => GetList(nsp, mod => mod.DifficultyMetaList)?.metas ?? [];

    public EntityMetaList? GetEntityMetaList(string nsp) => GetList(nsp, mod => mod.EntityMetaList);
    public EntityMeta[] GetModEntityMetas(string nsp) => GetEntityMetaList(nsp)?.metas ?? [];
    /// <summary>
    /// Counters sit in the entity list beside metas, so they share its lookup by namespace.
    /// </summary>
    public EntityCounterMeta[] GetModEntityCounterMetas(string nsp) => GetEntityMetaList(nsp)?.counters ?? [];
    public string GetEntityName(NamespaceID? id) => Main.Game.GetEntityName(id);
    public string GetEntityTooltip(NamespaceID? id) => Main.Game.GetEntityTooltip(id);
    public string GetEntityDeathMessage(NamespaceID? id) => Main.Game.GetEntityDeathMessage(id);

    public FragmentMetaList? GetFragmentMetaList(string nsp) => GetList(nsp, mod => mod.FragmentMetaList);
    /// <summary>
    /// Null when no fragment has the identifier.
    /// </summary>
    public Gradient? GetFragmentGradient(NamespaceID? id) => Find(id, mod => mod.FragmentMetaList?.metas, fragment => fragment.ID)?.Gradient;

    public GridMeta? GetGridMeta(NamespaceID? id) => Find(id, mod => mod.GridMetaList?.metas, grid => grid.ID);
    /// <summary>
    /// Layers and errors come from the same list that GetGridMeta searches for grids.
    /// </summary>
    public GridLayerMeta[] GetModGridLayerMetas(string nsp) => GetList(nsp, mod => mod.GridMetaList)?.layers ?? [];
    public GridErrorMeta[] GetModGridErrorMetas(string nsp) => GetList(nsp, mod => mod.GridMetaList)?.errors ?? [];

    public ModelMetaList? GetModelMetaList(string nsp) => GetList(nsp, mod => mod.ModelMetaList);
    public ModelMeta[] GetModModelMetas(string nsp) => GetModelMetaList(nsp)?.metas ?? [];
    /// <summary>
    /// Asks the list of the identifier's namespace for the path alone: with space name a and path
    /// b, the list of a is asked for b. The validity check comes first because SpaceName cannot be
    /// read from a null identifier.
    /// </summary>
    public ModelMeta? GetModelMeta(NamespaceID? id) => NamespaceID.IsValid(id) ? GetModelMetaList(id.SpaceName)?.Find(id.Path) : null;
    /// <summary>
    /// Armor configs are matched by their whole identifier through Find, not by path as models are.
    /// </summary>
    public ModelArmorConfigMeta? GetModelArmorConfigMeta(NamespaceID? id) => Find(id, mod => mod.ModelMetaList?.armorConfigs, config => config.ID);

    public ProgressBarMetaList? GetProgressBarMetaList(string nsp) => GetList(nsp, mod => mod.ProgressBarMetaList);
    /// <summary>
    /// Null when the list is missing, as with GetModBuffMetas.
    /// </summary>
    public ProgressBarMeta[]? GetModProgressBarMetas(string nsp) => GetProgressBarMetaList(nsp)?.metas;
    public ProgressBarMeta? GetProgressBarMeta(NamespaceID? id) => Find(id, mod => mod.ProgressBarMetaList?.metas, bar => bar.ID);

    public ShapeMetaList? GetShapeMetaList(string nsp) => GetList(nsp, mod => mod.ShapeMetaList);
    public ShapeMeta[] GetModShapeMetas(string nsp) => GetShapeMetaList(nsp)?.metas ?? [];
    public ShapeMeta? GetShapeMeta(NamespaceID? id) => Find(id, mod => mod.ShapeMetaList?.metas, shape => shape.ID);

    /// <summary>
    /// Spawns and stages have no method here that returns the whole list; a missing one shows only
    /// as an empty array.
    /// </summary>
    public SpawnMeta[] GetModSpawnMetas(string nsp) => GetList(nsp, mod => mod.SpawnMetaList)?.Metas ?? [];
    public SpawnMeta? GetSpawnMeta(NamespaceID? id) => Find(id, mod => mod.SpawnMetaList?.Metas, spawn => spawn.ID);
    public StageMeta[] GetModStageMetas(string nsp) => GetList(nsp, mod => mod.StageMetaList)?.metas ?? [];
}
