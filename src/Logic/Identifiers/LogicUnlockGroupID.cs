/*
 * Builds the identifiers of unlock groups in the built-in namespace. They share the type
 * NamespaceID with the single unlocks from LogicUnlockID, so the compiler does not notice when one
 * is passed in place of the other.
 */
namespace Lumo.Logic.Identifiers;

/// <summary>The groups of unlocks that open parts of the game.</summary>
public static class LogicUnlockGroupID
{
    public static readonly NamespaceID starshard = Get("starshard");
    public static readonly NamespaceID almanac = Get("almanac");
    public static readonly NamespaceID trigger = Get("trigger");
    /// <summary>
    /// The dot belongs to the path; Get passes the name on whole.
    /// </summary>
    public static readonly NamespaceID chapter_Dream = Get("chapter.dream");
    public static readonly NamespaceID store = Get("store");
    public static readonly NamespaceID ombrevale = Get("ombrevale");
    public static readonly NamespaceID musicRoom = Get("music_room");
    public static readonly NamespaceID arcade = Get("arcade");
    public static readonly NamespaceID commandBlock = Get("command_block");
    public static readonly NamespaceID hpBar = Get("hp_bar");

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
