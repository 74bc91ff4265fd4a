namespace Lumo.Addons;

// Packs that come from elsewhere, and go there.
public sealed partial class LanguagePacksController
{
    private const string WARNING_OVERRIDE_LANGUAGE_PACK = "已经存在同名语言包“{0}”，是否覆盖？";
    private const string WARNING_DELETE_LANGUAGE_PACK = "是否删除语言包“{0}”？";
    private const string ERROR_NOT_SAVED = "导出语言包失败。";
    private const string ERROR_FAILED_TO_IMPORT = "导入语言包失败。";
    private const string ERROR_NOT_DELETED = "删除语言包失败。也许有别的程序正在使用它。";
    private const string HINT_SAVED = "语言包已导出至{0}。";

    private static string Translate(string text, params object?[] args) => Main.LanguageManager.GetText(text, args);

    private async Task Import()
    {
        if (await Main.Scene.ChooseFile() is not { } path)
            return;
        addons.SetLoadingVisible(true);
        try
        {
            await Import(path);
        }
        catch (Exception exception)
        {
            Log.LogError($"导入语言包时出现错误：{exception}");
            await ShowImportFailure();
        }
        finally
        {
            addons.SetLoadingVisible(false);
        }
    }

    private async Task Import(string path)
    {
        if (Main.LanguageManager.GetImportKey(path) is not { Length: > 0 } key)
            return;
        var isThere = Main.LanguageManager.HasLanguagePackFile(key);
        var old = Main.LanguageManager.GetLanguagePackMetadata(references.Find(pack => pack.GetKey() == key));
        if (isThere && !await Main.Scene.ShowDialogSelectAsync(
            Translate(LogicStrings.WARNING), Translate(WARNING_OVERRIDE_LANGUAGE_PACK, old?.name ?? key)))
            return;
        if (!await Main.LanguageManager.ValidateLanguagePack(path))
        {
            await ShowImportFailure();
            return;
        }
        Main.LanguageManager.ImportLanguagePack(path, isThere);
        overridedFile |= isThere;
        await RefreshLanguagePacks();
    }

    private static Task ShowImportFailure() => Main.Scene.ShowDialogMessageAsync(Translate(LogicStrings.ERROR), Translate(ERROR_FAILED_TO_IMPORT));

    // Written before the player is asked for a place, and only the game's own pack is waited for.
    private Task Export() => selectedLanguagePack is not { } pack ? Task.CompletedTask : Main.Scene.ExportFile(
        Path.GetFileNameWithoutExtension(pack.GetFileName()),
        path => references.Contains(pack) && Task.Run(() => Main.LanguageManager.ExportLanguagePack(pack, path)).GetAwaiter().GetResult(),
        HINT_SAVED, ERROR_NOT_SAVED);

    private void AskToDelete()
    {
        if (selectedLanguagePack is not { } pack)
            return;
        Main.Scene.ShowDialogSelect(Translate(LogicStrings.WARNING), Translate(WARNING_DELETE_LANGUAGE_PACK, GetName(pack)), isSure =>
        {
            if (isSure)
                Delete(pack);
        });
    }

    private void Delete(LanguagePackReference pack)
    {
        try
        {
            if (Main.LanguageManager.DeleteLanguagePack(pack))
                Unawaited.Do(RefreshLanguagePacks);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.LogException(exception);
            Main.Scene.ShowDialogMessage(Translate(LogicStrings.ERROR), Translate(ERROR_NOT_DELETED));
        }
    }
}
