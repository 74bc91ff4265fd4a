namespace Lumo.Logic.Services;

public interface IGlobalAlmanac
{
    bool IsContraptionInAlmanac(NamespaceID id);
    bool IsEnemyInAlmanac(NamespaceID id);
}
