/*
 * Holds the context strings that go with a text when its translation is looked up, and builds
 * further ones at run time from an almanac category or a talk group. A context has to match the
 * one in the translation data exactly, so changing a value here cuts its texts off from their
 * translations. The texts themselves stand in the other part of this class.
 */
namespace Lumo.Logic.Identifiers;

// The contexts that tell equal texts apart for the translators.
public static partial class LogicStrings
{
    public const string CONTEXT_DIFFICULTY = "difficulty";
    public const string CONTEXT_ENTITY_NAME = "entity.name";
    public const string CONTEXT_ENTITY_COUNTER_NAME = "entity_counter.name";
    public const string CONTEXT_ENTITY_TOOLTIP = "entity.tooltip";
    public const string CONTEXT_BLUEPRINT_OPTION_NAME = "blueprint_option.name";
    public const string CONTEXT_BLUEPRINT_OPTION_TOOLTIP = "blueprint_option.tooltip";
    public const string CONTEXT_ARTIFACT_NAME = "artifact.name";
    public const string CONTEXT_ARTIFACT_TOOLTIP = "artifact.tooltip";
    public const string CONTEXT_DEATH_MESSAGE = "death_message";
    public const string CONTEXT_OPTION_NAME = "option.name";
    public const string CONTEXT_OPTION_CATEGORY = "option.category";
    public const string CONTEXT_OPTION_TOOLTIP = "option.tooltip";
    public const string CONTEXT_ALMANAC = "almanac";
    public const string CONTEXT_ALMANAC_TAG_NAME = "almanac_tag.name";
    public const string CONTEXT_ALMANAC_TAG_DESCRIPTION = "almanac_tag.description";
    public const string CONTEXT_ALMANAC_TAG_ENUM_NAME = "almanac_tag_enum.name";
    public const string CONTEXT_ALMANAC_TAG_ENUM_DESCRIPTION = "almanac_tag_enum.description";
    /// <summary>
    /// The spelling follows no single pattern: a dot comes after almanac here, but an underscore in
    /// almanac_tag.name. Take the value from the constant instead of deriving it from the
    /// constant's name.
    /// </summary>
    public const string CONTEXT_ALMANAC_GROUP_NAME = "almanac.group_name";
    public const string CONTEXT_ARCHIVE = "archive";
    public const string CONTEXT_ARCHIVE_TAG_NAME = "archive.tagname";
    public const string CONTEXT_LEVEL_NAME = "levelname";
    public const string CONTEXT_LANGUAGE_NAME = "language_name";
    public const string CONTEXT_RECHARGE_TIME = "recharge_time";
    public const string CONTEXT_COMMAND_OUTPUT = "command.output";
    public const string CONTEXT_COMMAND_DESCRIPTION = "command.description";
    public const string CONTEXT_COMMAND_VARIANT_DESCRIPTION = "command_variant.description";
    public const string CONTEXT_COMMAND_PARAMETER_DESCRIPTION = "command_parameter.description";
    public const string CONTEXT_COMMAND_PARAMETER_TYPE = "command_parameter.type";
    public const string CONTEXT_CHARACTER_NAME = "character.name";
    public const string CONTEXT_MUSIC_NAME = "music.name";
    public const string CONTEXT_MUSIC_ORIGIN = "music.origin";
    public const string CONTEXT_MUSIC_SOURCE = "music.source";
    public const string CONTEXT_MUSIC_AUTHOR = "music.author";
    public const string CONTEXT_MUSIC_DESCRIPTION = "music.description";
    public const string CONTEXT_HOTKEY_NAME = "hotkey.name";
    public const string CONTEXT_KEY_NAME = "key.name";
    public const string CONTEXT_ACHIEVEMENT = "achievement";
    public const string CONTEXT_CREDITS_CATEGORY = "credits_category";
    public const string CONTEXT_STAFF_NAME = "staff_name";
    public const string CONTEXT_ERROR = "error";
    public const string CONTEXT_NOTE = "note";
    public const string CONTEXT_STORE_TALK = "store_talk";
    public const string CONTEXT_TALK = "talk";
    public const string CONTEXT_BLUEPRINT_ERROR = "blueprint.error";
    public const string CONTEXT_ADVICE = "advice";
    public const string CONTEXT_STAT_CATEGORY = "stat_category";
    public const string CONTEXT_STAT_ENTRY = "stat_entry";
    /// <summary>
    /// This context and those after it are bound to one setting each, whereas option.name,
    /// option.category and option.tooltip are not tied to a particular one.
    /// </summary>
    public const string CONTEXT_COMMAND_BLOCK_MODE = "option.command_block_mode";
    public const string CONTEXT_FPS_MODE = "option.fps_mode";
    public const string CONTEXT_HP_BARS_AMOUNT_MODE = "options.hp_bars_amount_mode";
    public const string CONTEXT_TARGET_FRAMERATE = "option.target_framerate";
    public const string CONTEXT_SCREEN_LAYOUT = "option.screen_layout";

    /// <summary>
    /// The category entity gives entity.name, the same string as CONTEXT_ENTITY_NAME, so both lead
    /// to the same translations. A context built this way need not appear among the constants, so
    /// searching the code for the full string may find nothing.
    /// </summary>
    public static string GetAlmanacNameContext(string category) => category + ".name";
    /// <summary>
    /// The category entity gives entity.description, which is not CONTEXT_ENTITY_TOOLTIP
    /// (entity.tooltip), so an almanac description and a tooltip with equal text can be translated
    /// differently.
    /// </summary>
    public static string GetAlmanacDescriptionContext(string category) => category + ".description";
    /// <summary>
    /// Gives each talk group a context of its own, so the same line can be translated differently
    /// in two conversations. The group's text form becomes part of the context, so a change in how
    /// NamespaceID prints itself would change these contexts too. CONTEXT_TALK is plain talk and
    /// does not cover them.
    /// </summary>
    public static string GetTalkTextContext(NamespaceID groupID) => $"talk-{groupID}";
}
