namespace YomriI18n;

/// <summary>A field of the head of a catalogue.</summary>
public sealed class PotHeader(string key, string value) : PotEntry
{
    public string Key { get; } = key;
    public string Value { get; } = value;

    public override string ToString() => $"\"{Key}: {Value}\\n\"";
}
