using MongoDB.Bson.Serialization.Attributes;

namespace Lumo.Options;

/// <summary>The second line of the options file: the values by type, under the identifiers of their options.</summary>
[BsonIgnoreExtraElements]
public class SerializableOptionsV1
{
    public SerializableKeyBindingOptions? keyBindings;
    public Dictionary<string, bool>? boolOptions;
    public Dictionary<string, int>? intOptions;
    public Dictionary<string, float>? floatOptions;
    public Dictionary<string, string?>? stringOptions;
    public Dictionary<string, string?>? idOptions;
}
