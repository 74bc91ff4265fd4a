using Lumo.NBT;

namespace Lumo.Saves.Old;

/// <summary>Reads values by name, with a default for what is missing.</summary>
public static class NBTHelper
{
    public static bool LoadBool(NBTData data, string key, bool defaultValue = false) => data.TryGetValue(key, out var value) ? (byte)value != 0 : defaultValue;
    public static byte LoadByte(NBTData data, string key, byte defaultValue = 0) => data.TryGetValue(key, out var value) ? (byte)value : defaultValue;
    public static short LoadShort(NBTData data, string key, short defaultValue = 0) => data.TryGetValue(key, out var value) ? (short)value : defaultValue;
    public static int LoadInt(NBTData data, string key, int defaultValue = 0) => data.TryGetValue(key, out var value) ? (int)value : defaultValue;
    public static long LoadLong(NBTData data, string key, long defaultValue = 0) => data.TryGetValue(key, out var value) ? (long)value : defaultValue;
    public static float LoadFloat(NBTData data, string key, float defaultValue = 0) => data.TryGetValue(key, out var value) ? (float)value : defaultValue;
    public static double LoadDouble(NBTData data, string key, double defaultValue = 0) => data.TryGetValue(key, out var value) ? (double)value : defaultValue;
    public static string? LoadString(NBTData data, string key, string? defaultValue = null) =>
        data.TryGetValue(key, out var value) ? (string?)value : defaultValue;
    public static byte[]? LoadByteArray(NBTData data, string key, byte[]? defaultValue = null) =>
        data.TryGetValue(key, out var value) ? (byte[]?)value : defaultValue;
}
