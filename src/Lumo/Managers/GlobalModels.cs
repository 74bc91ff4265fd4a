namespace Lumo.Managers;

/// <summary>Tells the rules which models there are.</summary>
public sealed class GlobalModels(MainManager main) : IGlobalModels
{
    public bool ModelExists(NamespaceID id) => main.ResourceManager.GetModelMeta(id) is not null;
}
