/*
 * Names the properties of artifacts and gives typed access to them. Icon, name, tooltip and unlock
 * conditions are read from the definition and so are common to a kind. The others are read through
 * an artifact, which takes its own value first and its definition's otherwise. Setters on an
 * artifact write only to its own properties, which are saved with it.
 */
namespace Lumo.Logic.Artifacts;

/// <summary>What is known of artifacts.</summary>
[PropertyRegistryRegion("artifact")]
public static class LogicArtifactProps
{
    /// <summary>Icon.</summary>
    public static readonly PropertyMeta<SpriteReference> SPRITE_REFERENCE = new("spriteReference");
    /// <summary>Number on the icon; below 0 shows nothing.</summary>
    public static readonly PropertyMeta<int> NUMBER = new("number");
    /// <summary>Text shown instead of the number when not empty.</summary>
    public static readonly PropertyMeta<string> DISPLAY_TEXT = new("display_text");
    /// <summary>Icon shown grey.</summary>
    public static readonly PropertyMeta<bool> INACTIVE = new("inactive");
    /// <summary>Icon glows.</summary>
    public static readonly PropertyMeta<bool> GLOWING = new("glowing");
    /// <summary>The artifact this one was transformed from.</summary>
    public static readonly PropertyMeta<NamespaceID> TRANSFORM_SOURCE = new("transformSource");
    /// <summary>Message identifier of the name.</summary>
    public static readonly PropertyMeta<string> NAME = new("name");
    /// <summary>Message identifier of the tooltip.</summary>
    public static readonly PropertyMeta<string> TOOLTIP = new("tooltip");
    /// <summary>Conditions under which the artifact is unlocked.</summary>
    public static readonly PropertyMeta<IConditionList> UNLOCK = new("unlock");
    /// <summary>A timer the artifact's code may keep.</summary>
    public static readonly PropertyMeta<FrameTimer> SECOND_TIMER = new("second_timer");

    /// <summary>
    /// Takes the definition, so an icon set on a single artifact would not be seen here.
    /// </summary>
    public static SpriteReference? GetSpriteReference(this ArtifactDefinition definition) => definition.GetProperty(SPRITE_REFERENCE);
    public static void SetSpriteReference(this ArtifactDefinition definition, SpriteReference? value) =>
        definition.SetProperty(SPRITE_REFERENCE, value);

    /// <summary>
    /// Reads -1 on a new artifact unless its definition sets another number, because the
    /// ArtifactDefinition constructor puts -1 there.
    /// </summary>
    public static int GetNumber(this Artifact artifact) => artifact.GetProperty(NUMBER);
    /// <summary>
    /// Changes this artifact only, as with a counter that differs between two artifacts of one
    /// kind.
    /// </summary>
    public static void SetNumber(this Artifact artifact, int value) => artifact.SetProperty(NUMBER, value);

    /// <summary>
    /// Returns the text alone; the choice between text and number is left to the caller.
    /// </summary>
    public static string? GetDisplayText(this Artifact artifact) => artifact.GetProperty(DISPLAY_TEXT);
    public static void SetDisplayText(this Artifact artifact, string? value) => artifact.SetProperty(DISPLAY_TEXT, value);

    /// <summary>
    /// Only reads the flag. Artifact.Update does not look at it, so an inactive artifact still gets
    /// its updates.
    /// </summary>
    public static bool IsInactive(this Artifact artifact) => artifact.GetProperty(INACTIVE);
    public static void SetInactive(this Artifact artifact, bool value) => artifact.SetProperty(INACTIVE, value);

    /// <summary>
    /// Stays until it is set again, unlike Artifact.Highlight, which raises an event once.
    /// </summary>
    public static bool GetGlowing(this Artifact artifact) => artifact.GetProperty(GLOWING);
    public static void SetGlowing(this Artifact artifact, bool value) => artifact.SetProperty(GLOWING, value);

    /// <summary>
    /// Holds an identifier, not an artifact, so the source need not exist any more.
    /// </summary>
    public static NamespaceID? GetTransformSource(this Artifact artifact) => artifact.GetProperty(TRANSFORM_SOURCE);
    public static void SetTransformSource(this Artifact artifact, NamespaceID? value) => artifact.SetProperty(TRANSFORM_SOURCE, value);

    /// <summary>
    /// Gives the message identifier, which still has to be turned into text before it is shown.
    /// </summary>
    public static string? GetArtifactName(this ArtifactDefinition definition) => definition.GetProperty(NAME);
    public static void SetArtifactName(this ArtifactDefinition definition, string? value) => definition.SetProperty(NAME, value);

    public static string? GetArtifactTooltip(this ArtifactDefinition definition) => definition.GetProperty(TOOLTIP);
    public static void SetArtifactTooltip(this ArtifactDefinition definition, string? value) => definition.SetProperty(TOOLTIP, value);

    /// <summary>
    /// Returns the conditions without testing them.
    /// </summary>
    public static IConditionList? GetUnlockConditions(this ArtifactDefinition definition) => definition.GetProperty(UNLOCK);
    public static void SetUnlockConditions(this ArtifactDefinition definition, IConditionList? value) =>
        definition.SetProperty(UNLOCK, value);

    /// <summary>
    /// Nothing in Artifact advances this timer; the definition's PostUpdate is a place to do it.
    /// </summary>
    public static FrameTimer? GetSecondTimer(this Artifact artifact) => artifact.GetProperty(SECOND_TIMER);
    /// <summary>
    /// The timer goes into the artifact's own properties, so each artifact can have one of its own.
    /// </summary>
    public static void SetSecondTimer(this Artifact artifact, FrameTimer? value) => artifact.SetProperty(SECOND_TIMER, value);
}
