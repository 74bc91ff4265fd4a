using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>The models of a mod, and where they wear armor.</summary>
public sealed class ModelMetaList(ModelMeta[] metas, ModelArmorConfigMeta[] armorConfigs)
{
    private readonly Dictionary<string, ModelMeta> byName = metas.DistinctBy(m => m.GetPath()).ToDictionary(m => m.GetPath());

    public ModelMeta[] metas { get; } = metas;
    public ModelArmorConfigMeta[] armorConfigs { get; } = armorConfigs;

    public static ModelMetaList FromXmlNode(XElement node, string defaultNsp) => new(
        [.. node.GetChildren("model").Select(n => ModelMeta.FromXmlNode(n, defaultNsp))],
        node.GetChildren("armorconfig").ReadEach(n => ModelArmorConfigMeta.FromXmlNode(n, defaultNsp)));

    /// <summary>By the path of the model's identifier. Asked for with every entity that appears.</summary>
    public ModelMeta? Find(string path) => byName.GetValueOrDefault(path);
}
