namespace Lumo.Host.Services;

/// <summary>Options that a test has set; all others are off, 0 or nothing.</summary>
public class TestOptions : IGlobalOptions
{
    private readonly Dictionary<NamespaceID, object?> values = [];

    public bool GetOptionBool(NamespaceID id) => Get<bool>(id);
    public int GetOptionInt(NamespaceID id) => Get<int>(id);
    public float GetOptionFloat(NamespaceID id) => Get<float>(id);
    public string? GetOptionString(NamespaceID id) => Get<string>(id);
    public NamespaceID? GetOptionID(NamespaceID id) => Get<NamespaceID>(id);

    public bool TryGetOptionBool(NamespaceID id, out bool value) => TryGet(id, out value);
    public bool TryGetOptionInt(NamespaceID id, out int value) => TryGet(id, out value);
    public bool TryGetOptionFloat(NamespaceID id, out float value) => TryGet(id, out value);
    public bool TryGetOptionString(NamespaceID id, out string? value) => TryGet(id, out value);
    public bool TryGetOptionID(NamespaceID id, out NamespaceID? value) => TryGet(id, out value);

    public void SetOptionBool(NamespaceID id, bool value) => values[id] = value;
    public void SetOptionInt(NamespaceID id, int value) => values[id] = value;
    public void SetOptionFloat(NamespaceID id, float value) => values[id] = value;
    public void SetOptionString(NamespaceID id, string? value) => values[id] = value;
    public void SetOptionID(NamespaceID id, NamespaceID? value) => values[id] = value;

    public void SaveOptions()
    {
    }

    internal void CopyFrom(TestOptions other)
    {
        foreach (var (id, value) in other.values)
            values[id] = value;
    }

    private T? Get<T>(NamespaceID id) => TryGet<T>(id, out var value) ? value : default;

    private bool TryGet<T>(NamespaceID id, out T? value)
    {
        var found = values.TryGetValue(id, out var stored);
        value = found ? (T?)stored : default;
        return found;
    }
}
