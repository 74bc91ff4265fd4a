namespace Lumo.Logic.Services;

public interface IGlobalModels
{
    bool ModelExists(NamespaceID id);
}
