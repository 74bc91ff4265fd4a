/*
 * Holds the bare note names as constants, from which VanillaNoteID builds its identifiers; a
 * changed string changes both.
 */
namespace Lumo.Vanilla.Identifiers;

public static class VanillaNoteNames
{
    public const string help = "help";
    public const string prologue = "prologue";
    public const string halloween = "halloween";
    public const string dream = "dream";
    public const string castle = "castle";
    public const string mausoleum = "mausoleum";
    public const string ship = "ship";
    public const string palace = "palace";
}
