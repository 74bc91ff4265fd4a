using System.Text;
using Lumo.NBT;

namespace Lumo.Saves.Old;

/// <summary>Reads one player's files, each for itself.</summary>
public sealed class OldSaveDataLoader(string userFolder)
{
    public OldSaveData Load() => new(LoadMain(), LoadAchievements(), LoadEndless());

    public OldSaveDataMain? LoadMain() => Load("main.dat", OldSaveDataMain.FromNBT);
    public OldSaveDataAchievements? LoadAchievements() => Load("achievements.dat", OldSaveDataAchievements.FromNBT);
    public OldSaveDataEndless? LoadEndless() => Load("endless.dat", OldSaveDataEndless.FromNBT);

    public string GetGlobalSaveDataDirectory() => Path.Combine(userFolder, "global", "lumo");

    private T? Load<T>(string name, Func<NBTData, T> read) where T : class
    {
        var path = Path.Combine(GetGlobalSaveDataDirectory(), name);
        if (!File.Exists(path))
            return null;
        try
        {
            return read(NBTMapper.ToObject(File.ReadAllBytes(path), Encoding.UTF8) ?? throw new InvalidDataException("The file is empty."));
        }
        catch (Exception exception)
        {
            Log.LogError($"An error occured while importing {name} from the old version: {exception}");
            return null;
        }
    }
}
