namespace Lumo.Logic.Callbacks;

/// <summary>What the application asks of the content outside a battle.</summary>
public static partial class LogicCallbacks
{
    /// <summary>Filtered by the phase.</summary>
    public static readonly CallbackType<PostPointerActionParams> POST_POINTER_ACTION = new();
    /// <summary>A dialogue does something. Filtered by the name of the action.</summary>
    public static readonly CallbackType<TalkActionParams> TALK_ACTION = new();
    /// <summary>Add tags to the list. Filtered by the category.</summary>
    public static readonly CallbackType<GetAlmanacEntryTagsParams> GET_ALMANAC_ENTRY_TAGS = new();
    /// <summary>Add blueprints to the list.</summary>
    public static readonly CallbackType<GetInnateBlueprintsParams> GET_INNATE_BLUEPRINTS = new();
    /// <summary>Add artifacts to the list.</summary>
    public static readonly CallbackType<GetInnateArtifactsParams> GET_INNATE_ARTIFACTS = new();
    /// <summary>The result starts as the number of slots that the player owns.</summary>
    public static readonly CallbackType<EmptyCallbackParams> GET_BLUEPRINT_SLOT_COUNT = new();
    /// <summary>The result is the look of the blueprint's card. Filtered by the blueprint's definition.</summary>
    public static readonly CallbackType<GetBlueprintStyleParams> GET_BLUEPRINT_STYLE = new();
    /// <summary>True for a name that switches on a special mode.</summary>
    public static readonly CallbackType<StringCallbackParams> IS_SPECIAL_USER_NAME = new();
    public static readonly CallbackType<PostUserLoadParams> POST_USER_LOAD = new();
}
