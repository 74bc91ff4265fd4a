namespace Lumo.Vanilla.Modding;

public static class VanillaGameExt
{
    // Players of these names get the mode of random events.
    private static readonly string[] velmoraUserNames = ["Quellthorne", "Pixelbrook"];

    public static bool IsVelmora(this IGlobalSaveData saves) => saves.IsVelmoraUserName(saves.GetCurrentUserName());

    public static bool IsVelmoraUserName(this IGlobalSaveData saves, string? name) =>
        !string.IsNullOrEmpty(name) && velmoraUserNames.Contains(name, StringComparer.OrdinalIgnoreCase);
}
