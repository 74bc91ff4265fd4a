namespace Lumo.Logic.Services;

/// <summary>The player's options. Getters fall back to the option's default, the Try forms do not.</summary>
public interface IGlobalOptions
{
    bool GetOptionBool(NamespaceID id);
    int GetOptionInt(NamespaceID id);
    float GetOptionFloat(NamespaceID id);
    string? GetOptionString(NamespaceID id);
    NamespaceID? GetOptionID(NamespaceID id);

    bool TryGetOptionBool(NamespaceID id, out bool value);
    bool TryGetOptionInt(NamespaceID id, out int value);
    bool TryGetOptionFloat(NamespaceID id, out float value);
    bool TryGetOptionString(NamespaceID id, out string? value);
    bool TryGetOptionID(NamespaceID id, out NamespaceID? value);

    void SetOptionBool(NamespaceID id, bool value);
    void SetOptionInt(NamespaceID id, int value);
    void SetOptionFloat(NamespaceID id, float value);
    void SetOptionString(NamespaceID id, string? value);
    void SetOptionID(NamespaceID id, NamespaceID? value);

    void SaveOptions();
}
