using Lumo.Platform.Windows;

namespace Lumo.Files;

/// <summary>The dialogs of the desktop.</summary>
public sealed class SystemFilePicker : IFilePicker
{
    public Task<string?> PickFile(string[] extensions) => FileDialog.OpenAsync(null, GetKind(extensions));

    public async Task<string?> ExportFile(string path)
    {
        // A Mac starts programs in its topmost folder, where nobody may write, and would show that one.
        var place = OperatingSystem.IsMacOS() ? Environment.GetFolderPath(Environment.SpecialFolder.MyDocuments) : "";
        if (await FileDialog.SaveAsync(Path.Combine(place, Path.GetFileName(path)), GetKind([Path.GetExtension(path).TrimStart('.')])) is not { } target)
            return null;
        // Without its ending nobody could choose it again. Only what the player has agreed to is overwritten.
        var ending = Path.GetExtension(path);
        if (!target.EndsWith(ending, StringComparison.OrdinalIgnoreCase) && !File.Exists(target + ending))
            target += ending;
        File.Copy(path, target, true);
        return Path.GetFileName(target);
    }

    private static FileKind GetKind(string[] extensions) =>
        extensions is [{ Length: > 0 }, ..] ? new(string.Join(", ", extensions), string.Join(';', extensions)) : new("*", "*");
}
