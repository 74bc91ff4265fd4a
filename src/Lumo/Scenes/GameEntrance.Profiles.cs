namespace Lumo.Scenes;

// Nobody can play without a profile that can be read.
public sealed partial class GameEntrance
{
    private const string ERROR_SOME_USERS_CORRUPTED = "部分存档无法读取，将使用存档{0}开始游戏。\n无法读取的存档：\n{1}";
    private const string ERROR_ALL_USERS_CORRUPTED = "所有存档均无法读取，文件可能已损坏。\n必须新建存档以继续游戏。";
    private const string ERROR_FULL_USERS_CORRUPTED = "所有存档均无法读取，文件可能已损坏。\n必须删除一个存档，并新建存档以继续游戏。";

    public async Task CheckSaveDataStatus()
    {
        var saves = Main.SaveManager;
        var status = saves.GetSaveDataStatus();
        switch (status.State)
        {
            case SaveDataState.SomeCorrupted:
                await Warn(ERROR_SOME_USERS_CORRUPTED, saves.GetCurrentUserName(),
                    string.Join(", ", status.GetCorruptedUserIndexes().Select(saves.GetUserName)));
                break;
            case SaveDataState.AllCorrupted:
                await Warn(ERROR_ALL_USERS_CORRUPTED);
                await CreateUser();
                break;
            case SaveDataState.FullCorrupted:
                await Warn(ERROR_FULL_USERS_CORRUPTED);
                await Main.Scene.ShowDeleteUserDialogAsync(saves.GetAllUsers());
                await CreateUser();
                break;
        }
    }

    private static async Task CreateUser()
    {
        var name = await Main.Scene.ShowInputNameDialogAsync(InputNameType.Initialize);
        Main.SaveManager.SetCurrentUserIndex(Main.SaveManager.CreateNewUser(name));
        Main.SaveManager.TrySaveUserList();
    }

    private static Task Warn(string text, params object?[] args) =>
        Main.Scene.ShowDialogMessageAsync(Translate(LogicStrings.WARNING), Main.LanguageManager.GetText(text, args));
}
