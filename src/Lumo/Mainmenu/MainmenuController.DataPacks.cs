using System.Text.RegularExpressions;

namespace Lumo.Mainmenu;

// Profiles that come from elsewhere, and go there.
public sealed partial class MainmenuController
{
    private const string ERROR_NOT_EXPORTED = "导出存档失败。";
    private const string ERROR_CORRUPT_USER_DATA_PACK = "导入存档失败，文件可能已损坏。";
    private const string ERROR_DUPLICATE_IMPORTING_USER_NAME_AND_CANNOT_RENAME = "导入存档失败，游戏中存在同名用户，但正在导入的存档不可重命名。";
    private const string HINT_EXPORTED = "存档已导出至{0}。";

    // Windows makes no files of these names, whatever ending they have.
    [GeneratedRegex(@"^(con|prn|aux|nul|com\d|lpt\d)\s*(\.|$)", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex DeviceName { get; }

    private static async Task Export(int slot)
    {
        if (slot < 0)
            return;
        Main.SaveManager.SaveToFile();
        Main.SaveManager.WriteFirstSaves(slot);
        var name = Main.SaveManager.GetUserName(slot) is { Length: > 0 } userName ? userName : $"user{slot}";
        name = string.Concat(name.Select(letter => Path.GetInvalidFileNameChars().Contains(letter) ? '_' : letter));
        if (DeviceName.IsMatch(name))
            name = $"_{name}";
        await Main.Scene.ExportFile(name, path => Main.SaveManager.ExportUserDataPack(slot, path), HINT_EXPORTED, ERROR_NOT_EXPORTED);
    }

    private async Task Import()
    {
        if (!IsUserFull && await Main.Scene.ChooseFile() is { } path)
            await OnImportPathSelected(path);
    }

    private async Task OnImportPathSelected(string path)
    {
        var slot = Main.SaveManager.FindFreeUserIndex();
        if (slot < 0 || !File.Exists(path))
            return;
        try
        {
            if (ReadMetadata(path) is { } metadata && await ChooseName(metadata.username) is { } name)
            {
                Main.SaveManager.ImportUserDataPack(name, slot, path);
                RefreshUserManageDialog(slot);
            }
        }
        catch (Exception exception)
        {
            Log.LogError($"导入用户存档时出现错误：{exception}");
            ShowError(ERROR_CORRUPT_USER_DATA_PACK);
        }
    }

    private static UserDataPackMetadata? ReadMetadata(string path)
    {
        try
        {
            return Main.SaveManager.ImportUserDataPackMetadata(path)
                ?? throw new InvalidDataException($"Cannot import user data pack metadata from path {path}");
        }
        catch (Exception exception)
        {
            Log.LogError($"导入用户存档时出现错误：{exception}");
            ShowError(ERROR_CORRUPT_USER_DATA_PACK);
            return null;
        }
    }

    // Nothing when it cannot be, or the player thought better of it.
    private static async Task<string?> ChooseName(string name)
    {
        if (!Main.SaveManager.HasDuplicateUserName(name, -1))
            return name;
        if (Main.SaveManager.CanRenameUser(name))
            return await Main.Scene.ShowInputNameDialogTakenAsync(name) is { Length: > 0 } other ? other : null;
        ShowError(ERROR_DUPLICATE_IMPORTING_USER_NAME_AND_CANNOT_RENAME);
        return null;
    }
}
