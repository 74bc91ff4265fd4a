using MongoDB.Bson;

namespace Lumo.Options;

// The options file: a line that says how to read it, and a line with the values.
public sealed partial class OptionsManager
{
    private const int VERSION_1 = 1;
    private const int CURRENT_OPTION_VERSION = VERSION_1;

    // What is in the way when the options are saved the next time.
    private bool isFileUnreadable;
    private bool isSavingBroken;

    /// <summary>The options are not on disk. Raised once until saving works again, with what went wrong.</summary>
    public event Action<string>? OnSavingFailed;

    public string GetOptionsFilePath() => Path.Combine(dataFolder, "options.json");

    private void LoadOptionsFromFile()
    {
        if (options is null || !File.Exists(GetOptionsFilePath()))
            return;
        try
        {
            switch (ReadVersion())
            {
                case VERSION_1:
                    using (var reader = OpenFile())
                    {
                        SerializeHelper.ReadBson<SerializableOptionsHeader>(reader);
                        options.LoadFromSerializableV1(SerializeHelper.ReadBson<SerializableOptionsV1>(reader));
                    }
                    break;
                case 0:
                    using (var reader = OpenFile())
                        options.LoadFromSerializableV0(SerializeHelper.ReadBson<SerializableOptions>(reader));
                    TakeLegacyPreferences();
                    break;
                case var version:
                    throw new InvalidDataException($"The file is of version {version}, this game knows {CURRENT_OPTION_VERSION}.");
            }
        }
        catch (Exception exception)
        {
            isFileUnreadable = true;
            Log.LogError($"读取设置文件失败：{exception}");
        }
    }

    /// <summary>False when it failed; then the file is still what it was.</summary>
    private bool SaveOptionsToFile()
    {
        if (options is null)
            return false;
        try
        {
            var path = GetOptionsFilePath();
            FileHelper.ValidateDirectory(path, files.Disk);
            if (isFileUnreadable && File.Exists(path))
                Log.LogWarning($"The options that could not be read are kept as {DataFolder.KeepAside(dataFolder, path, files.Disk)}.");
            using var file = files.OpenFileWrite(path);
            using (var writer = new StreamWriter(file, leaveOpen: true) { NewLine = "\n" })
            {
                writer.WriteLine(SerializeHelper.ToBson(new SerializableOptionsHeader { version = CURRENT_OPTION_VERSION }));
                writer.WriteLine(SerializeHelper.ToBson(options.ToSerializable()));
            }
            file.Commit();
            isFileUnreadable = isSavingBroken = false;
            return true;
        }
        catch (Exception exception)
        {
            Log.LogError($"保存设置文件失败：{exception}");
            if (!isSavingBroken)
                OnSavingFailed?.Invoke(exception.Message);
            isSavingBroken = true;
            return false;
        }
    }

    // As a bare document, since the first versions had no line for it.
    private int ReadVersion()
    {
        using var reader = OpenFile();
        return SerializeHelper.ReadBson<BsonDocument>(reader).GetValue("version", 0).ToInt32();
    }

    private StreamReader OpenFile() => new(files.OpenFileRead(GetOptionsFilePath()));
}
