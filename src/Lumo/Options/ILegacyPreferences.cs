namespace Lumo.Options;

/// <summary>Where the very first versions of the game kept their options: single values of the system under a name.</summary>
public interface ILegacyPreferences
{
    bool HasKey(string key);
    int GetInt(string key);
    float GetFloat(string key);
    string GetString(string key);
    void SetInt(string key, int value);
    void SetFloat(string key, float value);
    void SetString(string key, string value);
    void DeleteKey(string key);
}
