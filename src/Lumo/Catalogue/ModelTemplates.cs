/*
 * Lists the content's templates as scene object assets, each labelled after the folder its name
 * starts with; a name under none of the three folders gives no entry, and a template is looked up
 * only when its Load runs.
 */
using Lumo.Platform.Scenes;
using Lumo.Platform.Templates;

namespace Lumo.Catalogue;

/// <summary>The templates of models and of the scenery of levels.</summary>
public sealed class ModelTemplates(ContentLibrary content) : IAssetSource
{
    private static readonly (string Folder, string Label)[] kinds =
        [("models/", ResourceLabels.MODEL), ("areas/", ResourceLabels.AREA_MODEL), ("maps/", ResourceLabels.MAP_MODEL)];

    public IEnumerable<CatalogueEntry> FindAssets() =>
        from name in content.Templates.Names
        from kind in kinds
        where name.StartsWith(kind.Folder, StringComparison.Ordinal)
        select new CatalogueEntry(new ResourceLocation(name, typeof(SceneObject), name), [kind.Label],
            () => content.Templates.Find(name) ?? throw new InvalidDataException("the template cannot be read"));
}
