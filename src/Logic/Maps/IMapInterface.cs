namespace Lumo.Logic.Maps;

/// <summary>The map that is being shown.</summary>
public interface IMapInterface
{
    void SetRaycastBlockerActive(bool active);
    void ChangeMap(NamespaceID mapID);
    NamespaceID GetMapID();
    void SetPreset(NamespaceID presetID);
    ITalkSystem GetTalkSystem();
}
