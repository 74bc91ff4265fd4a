namespace Lumo.Managers;

/// <summary>Tells the rules what the almanac lists.</summary>
public sealed class GlobalAlmanac(MainManager main) : IGlobalAlmanac
{
    public bool IsContraptionInAlmanac(NamespaceID id) => main.ResourceManager.IsContraptionInAlmanac(id);
    public bool IsEnemyInAlmanac(NamespaceID id) => main.ResourceManager.IsEnemyInAlmanac(id);
}
