/*
 * LoadOptionsFromFile reads a file whose version is missing or 0 into this class and passes it to
 * LoadFromSerializableV0; elements without a matching field are ignored rather than failing the
 * read.
 */
using MongoDB.Bson.Serialization.Attributes;

namespace Lumo.Options;

/// <summary>The options file of the first versions of the game.</summary>
[BsonIgnoreExtraElements]
public class SerializableOptions
{
    public SerializableKeyBindingOptions? keyBindings;
    public bool skipAllTalks;
    public bool showSponsorNames;
    public bool blueprintWarningsDisabled;
    public int commandBlockMode;
    public int fpsMode;
    public bool showHotkeyIndicators;
    public bool hdrLightingDisabled;
    public bool heightIndicatorEnabled;
    public SerializableHPBarOptions? hpBar;
}
