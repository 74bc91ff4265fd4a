using Lumo.Platform.Windows;

namespace Lumo.Scenes;

// Files that the player brings, or takes along.
public sealed partial class MainSceneController
{
    private const string ERROR_NO_FILE_DIALOG = "系统没有可以选择文件的窗口。";
    private const string ZIP = "zip";

    /// <summary>The path of a zip file, or nothing when the player chose none or cannot choose.</summary>
    public async Task<string?> ChooseFile()
    {
        string? path = null;
        try
        {
            await FileHelper.OpenExternalFile([ZIP], chosen => path = chosen);
        }
        catch (DisplayException exception)
        {
            Log.LogException(exception);
            await ShowDialogMessageAsync(Translate(LogicStrings.ERROR), Translate(ERROR_NO_FILE_DIALOG));
        }
        return path;
    }

    /// <summary>Has a zip file written, lets the player choose where it goes, and tells how that went.</summary>
    /// <param name="write">Writes to a path. False when there is nothing to write.</param>
    /// <param name="success">What the player is told then, with the file's name for {0}.</param>
    public async Task ExportFile(string name, Func<string, bool> write, string success, string failure)
    {
        var isWritten = false;
        try
        {
            var place = await FileHelper.SaveExternalFile(name, [ZIP], path => isWritten = write(path));
            if (!string.IsNullOrEmpty(place))
            {
                await ShowDialogMessageAsync(Translate(LogicStrings.HINT), Main.LanguageManager.GetText(success, place));
                return;
            }
        }
        catch (Exception exception)
        {
            Log.LogException(exception);
            (isWritten, failure) = (false, exception is DisplayException ? ERROR_NO_FILE_DIALOG : failure);
        }
        if (!isWritten)
            await ShowDialogMessageAsync(Translate(LogicStrings.ERROR), Translate(failure));
    }
}
